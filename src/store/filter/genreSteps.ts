import type { ActionReducerMapBuilder, PayloadActionCreator } from '@reduxjs/toolkit';
import { toggleKeyFromArray } from '@/utils/lists';

/** Lowest rating on the map service; without one, any will do. */
export type GoogleMapRating = 3.5 | 4 | undefined;

/** What every filter has, the deck's too: requests use the plain fields, screens edit the `temp` ones. */
export interface GenreCondition {
  /** Empty for every genre. */
  genreIds: number[];
  tempGenreIds: number[];
  googleMapRating: GoogleMapRating;
  tempGoogleMapRating: GoogleMapRating;
}

export const initialGenreCondition = (): GenreCondition => ({
  genreIds: [],
  tempGenreIds: [],
  googleMapRating: undefined,
  tempGoogleMapRating: undefined,
});

/** Without a function `sort` compares the ids as texts: 12 stands before 3. */
export const withGenres = (ids: number[], added: number[]) => [...new Set([...ids, ...added])].sort();

interface GenreActions {
  setGenre: PayloadActionCreator<number>;
  setAllGenre: PayloadActionCreator;
  setGenres: PayloadActionCreator<number[]>;
  deleteGenres: PayloadActionCreator<number[]>;
  setGoogleMapRating: PayloadActionCreator<GoogleMapRating>;
  confirm: PayloadActionCreator;
  undo: PayloadActionCreator;
  clear: PayloadActionCreator;
}

/** What a filter's actions do to its genres and its rating. */
export const addGenreSteps = (builder: ActionReducerMapBuilder<GenreCondition>, actions: GenreActions) =>
  builder
    .addCase(actions.setGenre, (state, { payload }) => {
      state.tempGenreIds = toggleKeyFromArray(state.tempGenreIds, payload);
    })
    .addCase(actions.setAllGenre, (state) => {
      state.tempGenreIds = [];
    })
    .addCase(actions.setGenres, (state, { payload }) => {
      state.tempGenreIds = withGenres(state.tempGenreIds, payload);
    })
    .addCase(actions.deleteGenres, (state, { payload }) => {
      state.tempGenreIds = state.tempGenreIds.filter((id) => !payload.includes(id));
    })
    .addCase(actions.setGoogleMapRating, (state, { payload }) => {
      state.tempGoogleMapRating = payload;
    })
    .addCase(actions.confirm, (state) => {
      state.genreIds = state.tempGenreIds;
      state.googleMapRating = state.tempGoogleMapRating;
    })
    .addCase(actions.undo, (state) => {
      state.tempGenreIds = state.genreIds;
      state.tempGoogleMapRating = state.googleMapRating;
    })
    .addCase(actions.clear, (state) => {
      state.tempGenreIds = [];
      state.tempGoogleMapRating = undefined;
    });
