import { createAction, createReducer } from '@reduxjs/toolkit';
import type { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import { recordsAction } from '@/store/entities/tables';
import type { EvaluationImage } from '@/store/evaluates/records';

/** A photo of the review: a saved one, or one that the user has picked in this form. */
export type ReviewImage = EvaluationImage | NewReviewImage;

export interface NewReviewImage {
  isNew: true;
  pickedUri: string;
  /** On the device until it is uploaded. */
  uri: string;
  mimeType: string;
  displayOrder: number;
  fileName: string;
  isUploading: boolean;
  isUploaded: boolean;
  /** The id by which a save names the photo; -1 until it is uploaded. */
  tempImgId: number;
}

/** The review of one visit. There is one form at a time. */
export interface VisitedReviewFormState {
  isEdited: boolean;
  /** The calendar is unfolded. */
  isOpenCal: boolean;
  /** The place was already marked as visited when the form was loaded. */
  visited: boolean;
  reviewRate: number;
  reviewText: string;
  reviewSlowly: boolean;
  reviewNearTheStation: boolean;
  reviewPhoto: boolean;
  reviewFashionable: boolean;
  reviewWifi: boolean;
  reviewLowCost: boolean;
  publish: boolean;
  images: ReviewImage[];
  /** The place that the form was loaded for. A spot and an Instagram spot can have the same id. */
  type?: VisitSpotEvaluateParamsTypeEnum;
  id?: number;
  /** "yyyy-mm-dd" */
  visitedDate?: string;
  lastUpdatedAt?: string;
}

export const initialState = (): VisitedReviewFormState => ({
  isEdited: false,
  isOpenCal: false,
  visited: false,
  reviewRate: 4,
  reviewText: '',
  reviewSlowly: false,
  reviewNearTheStation: false,
  reviewPhoto: false,
  reviewFashionable: false,
  reviewWifi: false,
  reviewLowCost: false,
  publish: true,
  images: [],
});

export interface ReviewedPlace {
  type: VisitSpotEvaluateParamsTypeEnum;
  id: number;
}

export const isFormOf = (form: VisitedReviewFormState, { type, id }: ReviewedPlace) =>
  form.type === type && form.id === id;

export const actions = {
  setSpotRecords: recordsAction('visitedReviewForm/setSpotRecords', 'spots'),
  setIgspotRecords: recordsAction('visitedReviewForm/setIgspotRecords', 'igspots'),
  setSpotEvaluateRecords: recordsAction('visitedReviewForm/setSpotEvaluateRecords', 'evaluates'),
  setIgspotEvaluateRecords: recordsAction('visitedReviewForm/setIgspotEvaluateRecords', 'igEvaluates'),
  clear: createAction('visitedReviewForm/clear'),
  setFormState: createAction<Partial<VisitedReviewFormState>>('visitedReviewForm/setFormState'),
  deleteImage: createAction<Pick<ReviewImage, 'uri'>>('visitedReviewForm/deleteImage'),
};

/** A saved photo stays in the list, marked: the save leaves it out. The others close the gap. */
function withoutImage(images: ReviewImage[], uri: string): ReviewImage[] {
  let displayOrder = 0;
  return images.flatMap((image): ReviewImage[] => {
    if (image.uri === uri) return image.isNew ? [] : [{ ...image, delete: true }];
    displayOrder += 1;
    return [{ ...image, displayOrder }];
  });
}

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.clear, initialState)
    .addCase(actions.setFormState, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(actions.deleteImage, (state, { payload }) => {
      state.images = withoutImage(state.images, payload.uri);
      state.isEdited = true;
    }),
);
