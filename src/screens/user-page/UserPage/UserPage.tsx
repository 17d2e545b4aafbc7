import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { FullPage } from '@/screens/user-page/UserPage/FullPage';
import { OnlyFriend, Private } from '@/screens/user-page/UserPage/restrictedViews';
import { useFetchUser } from '@/screens/user-page/UserPage/useFetchUser';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ShareType } from '@/store/user/records';
import { fetchUser } from '@/store/user/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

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
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { isFetched, error } = useFetchUser(userId);
  useRefetchOnReturn(userId);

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

/** While the page is out of view the other may accept a request or follow back. */
function useRefetchOnReturn(userId: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const wasAway = useRef(false);

  const refetch = () => void dispatch(fetchUser(userId));
  useReturnToForeground(() => isFocused && refetch());
  const onReturn = useEffectEvent(refetch);
  useEffect(() => {
    if (isFocused && wasAway.current) onReturn();
    wasAway.current = !isFocused;
  }, [isFocused]);
}
