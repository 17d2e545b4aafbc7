import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/rootReducer';

/** What a room shows, newest first. */
export const roomMessages = createSelector(
  ({ entities }: RootState, roomId: string) => entities.directMessageRooms[roomId]?.messages,
  ({ entities }: RootState) => entities.messages,
  (ids, messages) => (ids ?? []).flatMap((id) => messages[id] ?? []).filter(({ deleted }) => !deleted),
);
