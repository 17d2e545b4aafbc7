import { createAction, createReducer } from '@reduxjs/toolkit';
import { IGPostedByType } from '@/store/enums';

/** The spot that is being made from an Instagram post, filled step by step. Changes of a stored spot stay out of it. */
export interface IgspotFormState {
  name: string;
  igTitle: string;
  igAuthorId: string;
  igAuthorName: string;
  igAuthorUrl: string;
  igMediaId: string;
  igHtml: string;
  igThumbnail: string;
  igOriginUrl: string;
  igPostedBy: IGPostedByType;
  gmPlaceId: string;
  gmPlaceName: string;
  gmOriginUrl: string;
  latitude?: number;
  longitude?: number;
  genreId?: number | null;
  regionId?: number;
}

export const initialState = (): IgspotFormState => ({
  name: '',
  igTitle: '',
  igAuthorId: '',
  igAuthorName: '',
  igAuthorUrl: '',
  igMediaId: '',
  igHtml: '',
  igThumbnail: '',
  igOriginUrl: '',
  igPostedBy: IGPostedByType.unselect,
  gmPlaceId: '',
  gmPlaceName: '',
  gmOriginUrl: '',
});

export const actions = {
  clear: createAction('igspotForm/clear'),
  setFormState: createAction<Partial<IgspotFormState>>('igspotForm/setFormState'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.clear, initialState)
    .addCase(actions.setFormState, (state, { payload }) => ({ ...state, ...payload })),
);
