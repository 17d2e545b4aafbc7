import { FollowButton } from '@/components/buttons/FollowButton';
import { Touchable } from '@/components/buttons/Touchable';
import { logEvent } from '@/platform/analytics';
import { useConfirmUnfollow } from '@/screens/share/parts/useConfirmUnfollow';
import type { ListName } from '@/screens/share/parts/useOpenUser';
import { useAppDispatch } from '@/store/hooks';
import type { ListedUser } from '@/store/share/records';
import { follow, unfollow } from '@/store/user/thunks';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = { tab: Exclude<ListName, 'following'>; user: ListedUser & { isFollower?: boolean } };

const changes = { follow, unfollow };

/** Follows and unfollows somebody from a card of one of the lists. */
export const ListFollowButton = (props: Props) => {
  const { shareType, isFollowing, isRequesting } = props.user;
  const button = useInjection(props);
  return (
    // A disabled button takes no touches, and the card behind it would get them.
    <Touchable role="none" dim={1} onPress={() => {}}>
      <FollowButton shareType={shareType} isFollowing={isFollowing} isRequesting={isRequesting} {...button} />
    </Touchable>
  );
};

const useInjection = ({ tab, user }: Props) => {
  const dispatch = useAppDispatch();
  const confirmUnfollow = useConfirmUnfollow();
  const [oneAtATime, busy] = useOneAtATime();

  const send = (change: keyof typeof changes) =>
    oneAtATime(() => {
      logEvent(change, { tab });
      return dispatch(changes[change](user.id));
    });

  const onPressFollow = () => send('follow');
  function onPressUnfollow() {
    // A request's card only offers to follow back.
    if (tab !== 'request') confirmUnfollow(!!user.isFollower, user.displayName, () => send('unfollow'));
  }

  return { busy, onPress: user.isFollowing ? onPressUnfollow : onPressFollow };
};
