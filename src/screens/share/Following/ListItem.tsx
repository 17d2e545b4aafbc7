import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { Counters } from '@/screens/share/parts/Counters';
import { MenuButton } from '@/screens/share/parts/MenuButton';
import { SpotStrip } from '@/screens/share/parts/SpotStrip';
import { useConfirmUnfollow } from '@/screens/share/parts/useConfirmUnfollow';
import { useOpenUser } from '@/screens/share/parts/useOpenUser';
import type { UserItem } from '@/screens/share/parts/UserCards';
import { ShareUserIcon } from '@/screens/share/shared/ShareUserIcon';
import { UserRow } from '@/screens/share/shared/UserRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FollowingUser } from '@/store/share/records';
import { updatePinUser } from '@/store/share/thunks';
import { unfollow } from '@/store/user/thunks';
import { createStyle, useTheme } from '@/theme/theme';

type FollowingListItem = UserItem<FollowingUser>;

export const ListItem = ({ item }: { item: FollowingListItem }) => {
  const styles = useStyles();
  const { isUpdatedLike, isUpdatedVisited, card, onPressEdit } = useInjection(item);
  const { likeCount, visitedCount } = item;
  return (
    <UserRow
      user={item}
      picture={
        <View>
          <ShareUserIcon userThumbnail={item.userThumbnail} />
          {item.pinned && (
            <View style={styles.pinMark}>
              <Picture
                label={Translator.t('share.label.pinned')}
                source={require('@/assets/images/pinned.svg')}
                style={styles.pin}
              />
            </View>
          )}
        </View>
      }
      right={
        <>
          <Counters {...{ likeCount, visitedCount, isUpdatedLike, isUpdatedVisited }} />
          <MenuButton user={item} onPress={onPressEdit} />
        </>
      }
      {...card}
    >
      <SpotStrip spotThumbnails={item.spotHeroImages} />
    </UserRow>
  );
};

const tab = 'following';

const useInjection = (item: FollowingListItem) => {
  const dispatch = useAppDispatch();
  const askForAction = useActionSheet();
  const confirmUnfollow = useConfirmUnfollow();
  const seen = useAppSelector(({ share }) => share.countCache[item.id]);

  const togglePin = () => {
    logEvent(item.pinned ? 'remove_pin' : 'add_pin', { tab });
    dispatch(updatePinUser(item.id, !item.pinned));
  };
  const unfollowNow = () => {
    logEvent('unfollow', { tab });
    dispatch(unfollow(item.id));
  };
  const askFirst = () => {
    logEvent('unfollow_confirm', { tab });
    confirmUnfollow(true, item.userName, unfollowNow);
  };

  return {
    isUpdatedLike: seen?.isUpdatedLike,
    isUpdatedVisited: seen?.isUpdatedVisited,
    card: useOpenUser(tab, item),
    onPressEdit: () =>
      askForAction([
        { text: Translator.t(item.pinned ? 'general.text.unpin' : 'share.action.pin'), onPress: togglePin },
        {
          text: Translator.t('share.action.unfollow'),
          destructive: true,
          onPress: item.isFollower ? askFirst : unfollowNow,
        },
      ]),
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    pinMark: {
      position: 'absolute',
      right: -3,
      bottom: -3,
      padding: 2,
      borderRadius: 10,
      borderWidth: 1.5,
      borderColor: color.GREY_50,
      backgroundColor: color.CORAL_400,
    },
    pin: { width: 11, height: 11 },
  });
};
