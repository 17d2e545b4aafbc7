import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { ListFollowButton } from '@/screens/share/parts/ListFollowButton';
import { MenuButton } from '@/screens/share/parts/MenuButton';
import { useConfirmUnfollow } from '@/screens/share/parts/useConfirmUnfollow';
import { useOpenUser } from '@/screens/share/parts/useOpenUser';
import type { UserItem } from '@/screens/share/parts/UserCards';
import { useBlockAndReport } from '@/screens/share/shared/useBlockAndReport';
import { UserRow } from '@/screens/share/shared/UserRow';
import { useAppDispatch } from '@/store/hooks';
import type { FollowerUser } from '@/store/share/records';
import { removeFollower } from '@/store/share/thunks';
import { ShareType } from '@/store/user/records';
import { createStyle } from '@/theme/theme';

export const FollowerCard = ({ item }: { item: UserItem<FollowerUser> }) => {
  const { card, onPressDots } = useInjection(item);
  return (
    <UserRow
      user={item}
      right={
        <>
          {item.shareType === ShareType.private ? (
            <Text color="GREY_500" style={styles.private}>
              {Translator.t('spot.addReview.private')}
            </Text>
          ) : (
            <ListFollowButton tab="follower" user={item} />
          )}
          <MenuButton user={item} onPress={onPressDots} />
        </>
      }
      {...card}
    />
  );
};

const useInjection = (item: UserItem<FollowerUser>) => {
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const confirmUnfollow = useConfirmUnfollow();
  const { blockEntry, reportEntry } = useBlockAndReport();

  const remove = () => {
    logEvent('remove_follower', { tab: 'follower' });
    dispatch(removeFollower(item.id));
  };

  return {
    card: useOpenUser('follower', item),
    onPressDots: () =>
      askForAction([
        blockEntry(item.id),
        reportEntry(item.id),
        {
          text: Translator.t('share.text.removeFollower'),
          destructive: true,
          onPress: () => confirmUnfollow(false, item.userName, remove),
        },
      ]),
  };
};

const styles = createStyle({ private: { fontSize: 10, fontWeight: 'bold' } });
