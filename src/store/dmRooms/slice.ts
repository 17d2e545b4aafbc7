import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';

interface DmRoomsState {
  directMessageRoomIds: RecordKey[];
  /** There is somebody to write to. */
  hasRooms: boolean;
  hasMessages: boolean;
}

const initialState = (): DmRoomsState => ({ directMessageRoomIds: [], hasRooms: false, hasMessages: false });

export const actions = {
  setMessageRooms: recordsAction('DirectMessageRooms/setMessages', 'directMessageRooms'),
  setExists: createAction<Pick<DmRoomsState, 'hasRooms' | 'hasMessages'>>('DirectMessageRooms/setExists'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setMessageRooms, (state, { payload }) => {
      state.directMessageRoomIds = payload.result;
    })
    .addCase(actions.setExists, (state, { payload }) => ({ ...state, ...payload })),
);
