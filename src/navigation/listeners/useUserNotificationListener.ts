/*
 * Watches two document collections of the signed-in user and writes the sum of each to the store,
 * where the tab bar reads them. A failed chat sign-in is made up for at the start and on each
 * return to the foreground.
 */
import { useEffect } from 'react';
import { collections } from '@/platform/documents/collections';
import { listen } from '@/platform/documents/firestore';
import { tryAgain } from '@/platform/tryAgain';
import { useAppDispatch } from '@/store/hooks';
import { openDocuments } from '@/store/messages/documents';
import { actions } from '@/store/userNotification/slice';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/**
 * Applies to each query: documents beyond the hundredth aren't added to the sum.
 */
const MAX_DOCUMENTS = 100;

/** The chat's sign-in at the start may have failed, and without it nothing is counted. */
const makeUpForSignIn = () => void openDocuments().catch(() => undefined);

/** Keeps the numbers on the friends tab current. */
export function useUserNotificationListener(authId: string) {
  const dispatch = useAppDispatch();
  useReturnToForeground(() => authId && makeUpForSignIn());

  useEffect(() => {
    if (!authId) {
      // Without a user the previous one's numbers must not remain.
      dispatch(actions.setUserNotification({ dmUnreadCount: 0, followRequestCount: 0 }));
      return;
    }
    const { dmUnread, followRequest } = collections.userNotifications(authId);
    const watch = (path: string, field: 'dmUnreadCount' | 'followRequestCount') =>
      listen(
        ({ firestore, collection, query, where, limit }) =>
          query(collection(firestore, path), where('count', '>', 0), limit(MAX_DOCUMENTS)),
        ({ docs }) => {
          // Summed anew from the whole result, not added to the old number: counts of 2 and 3 give
          // 5.
          const sum = docs.reduce((total, document) => total + document.get('count'), 0);
          dispatch(actions.setUserNotification({ [field]: sum }));
        },
      );
    const ends = [watch(dmUnread(), 'dmUnreadCount'), watch(followRequest(), 'followRequestCount')];
    ends.push(tryAgain(makeUpForSignIn));
    // Runs on unmount and before another user's watches start, so two users' numbers never mix.
    return () => ends.forEach((end) => end());
  }, [authId, dispatch]);
}
