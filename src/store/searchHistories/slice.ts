import { createAction, createReducer, nanoid } from '@reduxjs/toolkit';

/** A spot or playlist search that the user may repeat. One that was only a text has no other condition. */
interface SearchHistoryEntry {
  key: string | number;
  freeText?: string;
  regionId?: number;
  genreIds?: number[];
  areaIds?: number[];
  googleMapRating?: number;
}

interface SearchHistoriesState {
  /** Newest first. */
  histories: SearchHistoryEntry[];
}

/** The screens' texts name this number. */
const MAX_LENGTH = 10;

const initialState = (): SearchHistoriesState => ({ histories: [] });

export const actions = {
  setHistories: createAction<SearchHistoryEntry[]>('searchHistories/setHistories'),
  addHistory: createAction('searchHistories/addHistory', (entry: Omit<SearchHistoryEntry, 'key'>) => ({
    payload: { ...entry, key: nanoid() },
  })),
  removeHistory: createAction<SearchHistoryEntry['key']>('searchHistories/removeHistory'),
  removeAllHistory: createAction('searchHistories/removeAllHistory'),
};

const conditionOf = ({ freeText, regionId, genreIds, areaIds, googleMapRating }: SearchHistoryEntry) =>
  JSON.stringify([freeText, regionId, genreIds, areaIds, googleMapRating]);

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setHistories, (state, { payload }) => {
      state.histories = payload.slice(0, MAX_LENGTH);
    })
    .addCase(actions.addHistory, (state, { payload }) => {
      // Searching the same again moves the entry to the top.
      const others = state.histories.filter((entry) => conditionOf(entry) !== conditionOf(payload));
      state.histories = [payload, ...others].slice(0, MAX_LENGTH);
    })
    .addCase(actions.removeHistory, (state, { payload }) => {
      state.histories = state.histories.filter(({ key }) => key !== payload);
    })
    .addCase(actions.removeAllHistory, initialState),
);
