import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { UserInfoCard } from '@/screens/user-page/parts/UserInfoCard';
import { UserPageHeader } from '@/screens/user-page/parts/UserPageHeader';
import { useAppDispatch } from '@/store/hooks';
import type { UserRecord } from '@/store/user/records';
import { follow } from '@/store/user/thunks';
import { createStyle } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = { user: UserRecord };

export const Private = ({ user }: Props) => <Restricted user={user} text="web.users.privateAccount" />;

export const OnlyFriend = ({ user }: Props) => {
  const dispatch = useAppDispatch();
  const [oneAtATime, busy] = useOneAtATime();
  const onPressFollowRequest = () => oneAtATime(() => dispatch(follow(user.id)));

  if (user.isRequesting) return <Restricted user={user} text="share.followRequest.followRequesting" />;
  // Who is blocked can't be asked: the card above has the way to undo that.
  if (user.isBlocking) return <Restricted user={user} text="web.users.onlyFriends" />;
  return (
    <Restricted user={user} text="web.users.onlyFriends">
      <Button
        type="primary"
        text={Translator.t('share.followRequest.doFollowRequest')}
        busy={busy}
        containerStyle={styles.button}
        onClick={onPressFollowRequest}
      />
    </Restricted>
  );
};

/** In place of the lists, a blurred picture of some and the reason. */
const Restricted = ({ user, text, children }: PropsWithChildren<Props & { text: MessageKey }>) => (
  <Page header={<UserPageHeader user={user} />}>
    <UserInfoCard user={user} />
    <View style={styles.lists}>
      <Picture decorative source={require('@/assets/images/userpage-dummy-3n.svg')} style={StyleSheet.absoluteFill} />
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t(text)}
      </Text>
      {children}
    </View>
  </Page>
);

const styles = createStyle({
  lists: { aspectRatio: 195 / 178, alignItems: 'center', justifyContent: 'center', gap: 16 },
  button: { width: 'auto', paddingHorizontal: 24 },
});
