import { createAction, createReducer } from '@reduxjs/toolkit';

/** A spot that the user suggests to the editors. Fields that were never typed in are not sent. */
export interface SpotIdeaFormState {
  spotName?: string;
  googlemapUrl: string;
  instagramUrl?: string;
  urlHomepage?: string;
  message?: string;
  genreId?: number;
}

const initialState = (): SpotIdeaFormState => ({ googlemapUrl: '' });

export const actions = {
  clear: createAction('spotIdeaForm/clear'),
  setFormData: createAction<Partial<SpotIdeaFormState>>('spotIdeaForm/setFormData'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.clear, initialState)
    .addCase(actions.setFormData, (state, { payload }) => ({ ...state, ...payload })),
);
