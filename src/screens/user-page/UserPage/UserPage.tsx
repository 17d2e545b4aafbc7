import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { useReturnToView } from '@/components/navigation/useReturnToView';
import { Page } from '@/components/page/Page';
import { FullPage } from '@/screens/user-page/UserPage/FullPage';
import { OnlyFriend, Private } from '@/screens/user-page/UserPage/restrictedViews';
import { useFetchUser } from '@/screens/user-page/UserPage/useFetchUser';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ShareType } from '@/store/user/records';
import { fetchUser } from '@/store/user/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';

/** Somebody's page, or as much of it as they share with the signed-in user. */
export const UserPage = () => {
  const { userId, initialTab, searchParams } = useAppRoute<'user-page'>().params;
  const { loading, user } = useUserPageGate(userId);
  const isMe = useAppSelector((state) => state.user.user.id === userId);
  if (loading || !user) return <Page />;

  const isForFriends = user.shareType === ShareType.onlyFriend;
  if (user.shareType === ShareType.everyone || (isForFriends && (user.isFollowing || isMe))) {
    // The open route may be given other parameters: that is another page.
    const key = [userId, initialTab, searchParams].join();
    return <FullPage key={key} user={user} initialTab={initialTab} searchParams={searchParams} />;
  }
  return isForFriends ? <OnlyFriend user={user} /> : <Private user={user} />;
};

/** A stored record may hold an old sharing setting, so the gate waits for a fresh one. */
function useUserPageGate(userId: number) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { isFetched, error } = useFetchUser(userId);
  // The other may have accepted a request or followed back.
  useReturnToView(() => void dispatch(fetchUser(userId)));

  // Who has gone to another tab meanwhile stays there, and is told on coming back.
  const giveUp = useEffectEvent(() => {
    showErrorBanner();
    navigation.goBackIfHere();
  });
  useEffect(() => {
    if (error && isFocused) giveUp();
  }, [error, isFocused]);

  return { loading: !isFetched, user: useAppSelector(({ entities }) => entities.users[userId]) };
}
