import { createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';

/** The playlists last fetched outside a list. Screens read the records from their table. */
const initialState = () => ({ recordIds: [] as RecordKey[] });

export const actions = { setRecords: recordsAction('Playlist/setRecords', 'playlists') };

export const reducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setRecords, (_, { payload }) => ({ recordIds: payload.result })),
);
