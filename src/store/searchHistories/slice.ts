import { createAction, createReducer, nanoid } from '@reduxjs/toolkit';
import { isRecord } from '@/api/replies';

/** A spot or playlist search that the user may repeat. One that was only a text has no other condition. */
export interface SearchHistoryEntry {
  key: string | number;
  freeText?: string;
  regionId?: number;
  genreIds?: number[];
  areaIds?: number[];
  googleMapRating?: number;
}

/** Whether the lists of earlier searches can show what the device has stored. */
export function isHistoryEntry(value: unknown) {
  if (!isRecord(value)) return false;
  const lists = [value.genreIds ?? [], value.areaIds ?? []];
  const numbers = [value.regionId ?? 0, value.googleMapRating ?? 0, ...lists.flat()];
  return typeof (value.freeText ?? '') === 'string' && lists.every(Array.isArray) && numbers.every(Number.isFinite);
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

/** Searching the same again moves the entry to the top. */
const add = (histories: SearchHistoryEntry[], entry: SearchHistoryEntry) =>
  [entry, ...histories.filter((other) => conditionOf(other) !== conditionOf(entry))].slice(0, MAX_LENGTH);

/** The list as it is `stored`, with what has been added and removed in `mine` since `before`. */
export function joinHistories(before: SearchHistoryEntry[], mine: SearchHistoryEntry[], stored: SearchHistoryEntry[]) {
  const isIn = (histories: SearchHistoryEntry[]) => {
    const keys = new Set(histories.map(({ key }) => key));
    return ({ key }: SearchHistoryEntry) => keys.has(key);
  };
  const [wasThere, isMine] = [isIn(before), isIn(mine)];
  const kept = stored.filter((entry) => isMine(entry) || !wasThere(entry));
  return mine.filter((entry) => !wasThere(entry)).reduceRight(add, kept);
}

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setHistories, (state, { payload }) => {
      state.histories = payload.slice(0, MAX_LENGTH);
    })
    .addCase(actions.addHistory, (state, { payload }) => {
      state.histories = add(state.histories, payload);
    })
    .addCase(actions.removeHistory, (state, { payload }) => {
      state.histories = state.histories.filter(({ key }) => key !== payload);
    })
    .addCase(actions.removeAllHistory, initialState),
);
