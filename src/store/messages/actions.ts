import { createAction } from '@reduxjs/toolkit';
import { normalise } from '@/store/entities/tables';
import type { DmMessageRecord } from '@/store/messages/records';

const listAction = (type: string) =>
  createAction(type, (roomId: string, messages: readonly DmMessageRecord[]) => {
    const { entities, result } = normalise('messages', messages);
    return { payload: { roomId, entities, messages: result } };
  });

/** A room's message list is part of its record, so `entitiesReducer` handles these actions and no slice does. */
export const actions = {
  setMessages: listAction('DirectMessageRooms/Messages/setMessages'),
  prependMessages: listAction('DirectMessageRooms/Messages/prependMessages'),
  appendMessages: listAction('DirectMessageRooms/Messages/appendMessages'),
  removeMessages: createAction<{ roomId: string; ids: string[] }>('DirectMessageRooms/Messages/removeMessages'),
};
