/*
 * Gives each partner page a slice with a single action, which merges a converted document into the
 * state. The thunks are handed the slice and dispatch its `setData`.
 */
import { createAction, type Reducer } from '@reduxjs/toolkit';
import type {
  CorvithPageData,
  DravelCityPageData,
  FrulanPageData,
  GoshuinMerovaPageData,
  HanabiPageData,
  TessalyPageData,
  VantrelJorvePageData,
  VeloraPageData,
} from '@/store/partnerPages/records';

/** The slice of one document that says which plans, playlists, spots and videos a partner's page shows. */
export function pageData<Data extends object>(prefix: string, initialState: Data) {
  const setData = createAction(`${prefix}/setData`, (payload: Partial<Data>) => ({ payload }));
  // The merge is shallow: a key present with undefined clears the old value, and a key left out
  // keeps it. Other actions give back the same object.
  const reducer: Reducer<Data> = (state = initialState, action) =>
    setData.match(action) ? { ...state, ...action.payload } : state;
  return { setData, reducer };
}

export type PageDataSlice<Data extends object> = ReturnType<typeof pageData<Data>>;

/**
 * The prefixes must differ: each makes an action type, which is also the key under which
 * `loadNewest` tells requests apart.
 */
export const partnerPages = {
  velora: pageData<VeloraPageData>('velora/main', { matomeGourmet: [], matomeActivity: [] }),
  goshuinMerova: pageData<GoshuinMerovaPageData>('goshuin-merova', {}),
  hanabi: pageData<HanabiPageData>('hanabi', { plans: [], matomes: [] }),
  tessaly: pageData<TessalyPageData>('tessaly', {}),
  frulan: pageData<FrulanPageData>('frulan', { youtubeId: '' }),
  corvith: pageData<CorvithPageData>('corvith', { youtubeIds: [] }),
  dravelCity: pageData<DravelCityPageData>('dravel-city', { youtubeId: '', plans: [] }),
  vantrelJorve: pageData<VantrelJorvePageData>('vantrelJorve', {}),
};
