import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';

interface DmRoomsState {
  directMessageRoomIds: RecordKey[];
  /** There is somebody to write to. */
  hasRooms: boolean;
  hasMessages: boolean;
  /** What is typed and not sent, by room. */
  drafts: Record<string, string>;
}

const initialState = (): DmRoomsState => ({
  directMessageRoomIds: [],
  hasRooms: false,
  hasMessages: false,
  drafts: {},
});

export const actions = {
  setMessageRooms: recordsAction('DirectMessageRooms/setMessages', 'directMessageRooms'),
  setExists: createAction<Pick<DmRoomsState, 'hasRooms' | 'hasMessages'>>('DirectMessageRooms/setExists'),
  setDraft: createAction<{ roomId: string; text: string }>('DirectMessageRooms/setDraft'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setMessageRooms, (state, { payload }) => {
      state.directMessageRoomIds = payload.result;
    })
    .addCase(actions.setExists, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.setDraft, ({ drafts }, { payload }) => {
      drafts[payload.roomId] = payload.text;
    }),
);
