import type { Reducer } from '@reduxjs/toolkit';

/** The place of a state whose screens are still to come. */
export const reserved =
  <S extends object = object>(initialState = {} as S): Reducer<S> =>
  (state = initialState) =>
    state;
