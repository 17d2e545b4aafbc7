import { create } from '@/api/client';
import { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import type { IgSpotEvaluation, ReviewFlags, SpotEvaluationReply } from '@/api/operations/shared';
import type { VisitImage, VisitSpotEvaluateParams } from '@/api/operations/spot';
import { recordOf } from '@/api/replies';
import { uploadImage } from '@/api/upload';
import { convertSpotEvaluate, convertSpotEvaluates, type SpotEvaluation } from '@/store/evaluates/records';
import { requestsOf } from '@/store/evaluates/slice';
import { actions as myspot, igRequestsOf } from '@/store/myspot/slice';
import { actions as navigation } from '@/store/navigation/slice';
import { asChange, beginRequest, joinRequests, sendInTurn, succeeds } from '@/store/requests';
import { convertSpot } from '@/store/spots/records';
import type { AppDispatch, AppThunk } from '@/store/store';
import { orTell } from '@/store/tell';
import {
  actions,
  initialState,
  isFormOf,
  type ReviewedPlace,
  type ReviewImage,
  type VisitedReviewFormState,
} from '@/store/visitedReviewForm/slice';
import { dateFormat, today } from '@/utils/dates';

/** As the calendar names days; a stored month may have one digit. */
const dayOf = (date: string) => dateFormat('ja', date, 'yyyy-mm-dd');

/** The form for a place that the user has evaluated before, else an empty one. */
function formOf(place: ReviewedPlace, evaluation?: SpotEvaluation, initialRate?: number): VisitedReviewFormState {
  const empty = { ...initialState(), ...place, isOpenCal: true, visitedDate: today(), lastUpdatedAt: undefined };
  if (!evaluation) return { ...empty, reviewRate: initialRate || empty.reviewRate };
  const { visited, visitedDate } = evaluation;
  return {
    isEdited: false,
    isOpenCal: !visited,
    ...place,
    visited,
    reviewRate: initialRate || evaluation.reviewRate || empty.reviewRate,
    reviewText: evaluation.reviewText ?? '',
    reviewSlowly: evaluation.reviewSlowly,
    reviewNearTheStation: evaluation.reviewNearTheStation,
    reviewPhoto: evaluation.reviewPhoto,
    reviewFashionable: evaluation.reviewFashionable,
    reviewWifi: evaluation.reviewWifi,
    reviewLowCost: evaluation.reviewLowCost,
    publish: evaluation.publish,
    visitedDate: (visitedDate && dayOf(visitedDate)) || (visited ? undefined : today()),
    images: evaluation.images,
    lastUpdatedAt: evaluation.lastUpdatedAt ?? undefined,
  };
}

/**
 * Loads the form for one place. After a failure it still stands for the one
 * before, and a load that a newer one has overtaken changes nothing.
 */
const load =
  (
    place: ReviewedPlace,
    fetchEvaluation: (dispatch: AppDispatch, isCurrent: () => boolean) => Promise<SpotEvaluation | undefined>,
    initialRate?: number,
  ): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    const isCurrent = beginRequest('visitedReviewForm');
    return succeeds(async () => {
      const evaluation = await fetchEvaluation(dispatch, isCurrent);
      if (isCurrent()) dispatch(actions.setFormState(formOf(place, evaluation, initialRate)));
    });
  };

export const initForSpot = (id: number, initialRate?: number) =>
  load(
    { type: VisitSpotEvaluateParamsTypeEnum.Spot, id },
    async (dispatch, isCurrent) => {
      const spot = await create().Spot.fetchSpot(String(id));
      dispatch(actions.setSpotRecords([convertSpot(spot.data)]));
      const isUnchanged = joinRequests(requestsOf(id));
      const data = recordOf((await create().Spot.fetchSpotEvaluate(id)).data);
      const [evaluation] = convertSpotEvaluates(data.evaluate ? [data.evaluate] : []);
      if (evaluation && isCurrent() && isUnchanged()) dispatch(actions.setSpotEvaluateRecords([evaluation]));
      return evaluation;
    },
    initialRate,
  );

export const initForIgSpot = (id: number) =>
  load({ type: VisitSpotEvaluateParamsTypeEnum.IgSpot, id }, async (dispatch, isCurrent) => {
    const spot = await create().IgSpot.getIgSpot(id);
    if (spot.data) dispatch(actions.setIgspotRecords([spot.data]));
    const isUnchanged = joinRequests(igRequestsOf(id));
    const { data: evaluation } = await create().MySpot.getEvaluate(id);
    if (isCurrent() && isUnchanged()) {
      dispatch(evaluation?.id ? actions.setIgspotEvaluateRecords([evaluation]) : myspot.clearRecord(id));
    }
    if (!evaluation?.id) return undefined;
    // Both kinds have the same fields; the table keeps this one as it came.
    return convertSpotEvaluate({ ...evaluation, ig_spot_id: undefined, spot_id: id });
  });

/** Sends a review, stores what the backend makes of it, and has the user's lists load again. */
const send = (params: VisitSpotEvaluateParams) =>
  orTell(async (dispatch) => {
    const isSpot = params.type === VisitSpotEvaluateParamsTypeEnum.Spot;
    const requests = (isSpot ? requestsOf : igRequestsOf)(params.spot_id);
    const data = recordOf((await sendInTurn(requests, () => create().Spot.visitEvaluateSpot(params))).data);
    const outcome = isOfIgSpot(data)
      ? actions.setIgspotEvaluateRecords([data])
      : actions.setSpotEvaluateRecords([convertSpotEvaluate(data)]);
    dispatch(asChange(requests, outcome));
    dispatch(navigation.setIsChangedMypilvoSpots(true));
  });

const isOfIgSpot = (evaluation: SpotEvaluationReply | IgSpotEvaluation): evaluation is IgSpotEvaluation =>
  Boolean(evaluation.ig_spot_id);

const flagsOf = (form: VisitedReviewFormState): ReviewFlags => ({
  review_slowly: form.reviewSlowly,
  review_near_the_station: form.reviewNearTheStation,
  review_photo: form.reviewPhoto,
  review_fashionable: form.reviewFashionable,
  review_wifi: form.reviewWifi,
  review_low_cost: form.reviewLowCost,
});

const sentImage = (image: ReviewImage): VisitImage[] => {
  const display_order = image.displayOrder;
  if (image.isNew) return [{ temp_img_id: image.tempImgId, display_order }];
  return image.delete ? [] : [{ id: image.id, display_order }];
};

/** Saves the form as the review of a visit, but never one place's review for another. */
export const updateEvaluate =
  (type: VisitSpotEvaluateParamsTypeEnum, id: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const form = getState().visitedReviewForm;
    if (!isFormOf(form, { type, id })) return false;
    return dispatch(
      send({
        type,
        spot_id: id,
        visited: true,
        review_rate: form.reviewRate,
        review_text: form.reviewText,
        ...flagsOf(form),
        publish: form.publish,
        visited_date: form.visitedDate?.replaceAll('-', '/') ?? null,
        images: form.images.flatMap(sentImage),
      }),
    );
  };

/** Takes a visit back, and its review with it. */
export const unvisitEvaluate = (type: VisitSpotEvaluateParamsTypeEnum, id: number) =>
  send({
    type,
    spot_id: id,
    visited: false,
    review_rate: 0,
    review_text: '',
    ...flagsOf(initialState()),
    images: [],
  });

/** The running discard. Uploads wait for it, since it would delete a photo that arrived before it. */
let discards: Promise<unknown> = Promise.resolve();

/** The backend discards the uploaded photos that no saved review uses. */
export const deleteAllEvaluateImages = (): AppThunk<Promise<boolean>> => () => {
  const discard = succeeds(() => create().Spot.deleteAllEvaluateImages());
  discards = Promise.all([discards, discard]);
  return discard;
};

type UploadedImage = { uri: string; temp_img_id: number };

const UPLOAD_PATH = '/api/private/spots/evaluates/upload_evaluate_image';

/** Uploads a photo ahead of the save. */
export const uploadEvaluateImage =
  (name: string, uri: string, type: string): AppThunk<Promise<UploadedImage | false>> =>
  () =>
    discards.then(() => uploadImage<UploadedImage>(UPLOAD_PATH, { uri, name, type })).catch(() => false);
