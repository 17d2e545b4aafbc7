/*
 * Shows a user's avatar, name and social accounts and, for anybody but the signed-in user, a row
 * of buttons to follow or unblock and to write a message. `UserInfoCard` only lays things out and
 * picks which button stands in the row; `useInjection` reads the store and builds the handlers.
 * Follow, unfollow and unblock all pass through one `useOneAtATime` guard, and its `busy` flag
 * comes back to the card to mark the button shown. The row appears just for the share types
 * `everyone` and `onlyFriend`.
 */
import { View } from 'react-native';
import { BusyIcon } from '@/components/BusyIcon';
import { FollowButton, unfollowMessage } from '@/components/buttons/FollowButton';
import { Avatar } from '@/components/pictures/Avatar';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useOpenRoom } from '@/screens/message/shared/useOpenRoom';
import { SocialButton } from '@/screens/playlist/shared/SocialButton';
import { profilesOf, useSocialAccounts } from '@/screens/playlist/shared/useSocialAccounts';
import { DirectMessageButton } from '@/screens/user-page/parts/DirectMessageButton';
import { Pill } from '@/screens/user-page/parts/Pill';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ShareType, type UserRecord } from '@/store/user/records';
import { follow, unblock, unfollow } from '@/store/user/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = { user: UserRecord; isEditting?: boolean };

/** Only its buttons take touches: a finger on the rest scrolls the list behind it. */
export const UserInfoCard = ({ user, isEditting }: Props) => {
  const { shareType, isFollowing, isRequesting } = user;
  const { isMe, busy, social, onPressFollow, onPressUnblock, onPressMessage } = useInjection(user);
  return (
    <View pointerEvents="box-none" style={styles.card}>
      <View pointerEvents="none">
        <Avatar source={resizeImagePath(user.thumbnail, 200)} size={68} />
      </View>
      <View pointerEvents="box-none" style={styles.lines}>
        <View pointerEvents="box-none" style={styles.row}>
          <Text role="heading" type="Sys/Title4" color="GREY_900" numberOfLines={1} style={styles.name}>
            {/* A browser gives a plain blank no height. */}
            {user.displayName || '\u00a0'}
          </Text>
          <SocialButton {...social} />
        </View>
        {!isMe && (shareType === ShareType.everyone || shareType === ShareType.onlyFriend) && (
          <View pointerEvents="box-none" style={styles.row}>
            {user.isBlocking ? (
              <Pill
                Icon={busy ? BusyIcon : undefined}
                text={Translator.t('share.block.unblock')}
                disabled={isEditting}
                onPress={onPressUnblock}
              />
            ) : (
              <FollowButton
                shareType={shareType}
                isFollowing={isFollowing}
                isRequesting={isRequesting}
                disabled={isEditting}
                busy={busy}
                style={styles.follow}
                onPress={onPressFollow}
              />
            )}
            <DirectMessageButton user={user} disabled={isEditting} onPress={onPressMessage} />
          </View>
        )}
      </View>
    </View>
  );
};

function useInjection(user: UserRecord) {
  const { id } = user;
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const openRoom = useOpenRoom();
  const [oneAtATime, busy] = useOneAtATime();
  // One's own link leads here too.
  const isMe = useAppSelector((state) => state.user.user.id === id);

  // The event is logged inside the guarded callback, so it is recorded only when the guard really
  // runs the change, and before the request goes out. The dispatched result is returned to the
  // guard, which would otherwise have nothing to wait for. `typeof follow` lets through just those
  // thunks that are called like `follow`, with the user's id.
  const send = (change: typeof follow, ...event: Parameters<typeof logEvent>) =>
    oneAtATime(() => {
      logEvent(...event);
      return dispatch(change(id));
    });
  // Opening the sheet changes nothing yet: `send` is called from the entry's `onPress`, so a sheet
  // that is closed without a choice leaves the user followed.
  const askToUnfollow = () => {
    const onPress = () => send(unfollow, 'unfollow', { tab: 'userpage' });
    askForAction([{ text: Translator.t('share.action.unfollow'), destructive: true, onPress }], {
      title: unfollowMessage(user.isFollower, user.displayName),
    });
  };

  return {
    isMe,
    busy,
    social: useSocialAccounts(
      profilesOf({ instagram: user.igAccountName, twitter: user.twitterAccountName, tiktok: user.tiktokAccountName }),
    ),
    // Three outcomes: a user not yet followed is followed at once; one already followed leads to
    // the confirming sheet; and while another change is under way, a press on a followed user does
    // nothing, so no sheet opens on a state that is about to change.
    onPressFollow() {
      if (!user.isFollowing) void send(follow, 'follow', { tab: 'userpage' });
      else if (!busy) askToUnfollow();
    },
    onPressUnblock: () => send(unblock, 'click_unblock', { user_id: id }),
    // Opening the room doesn't go through the guard, so it neither waits for a follow in progress
    // nor sets `busy`.
    onPressMessage: () => openRoom({ userId: id, userAuthId: user.authId }),
  };
}

const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    paddingTop: 8,
    backgroundColor: Color.GREY_50,
  },
  lines: { flex: 1, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  follow: { flex: 1 },
});
