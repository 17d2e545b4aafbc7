import { useEffect } from 'react';
import { listenUnreadCount } from '@/store/dmRoomInfos/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** How many messages of this partner are unread, now and as that changes. */
export function useUnreadCount(id: number, authId: string) {
  const dispatch = useAppDispatch();
  useEffect(() => dispatch(listenUnreadCount(id, authId)), [dispatch, id, authId]);
  return useAppSelector(({ entities }) => entities.dmUnreadCount[id]?.unreadCount ?? 0);
}
