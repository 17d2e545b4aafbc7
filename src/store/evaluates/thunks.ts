/*
 * Sends the user's likes and nopes to the backend, reads evaluations back and brings the store
 * into line. Reads and changes of a spot share the name from `requestsOf`: by it, changes go out
 * in turn and a read learns whether its answer still counts. The store changes only after the
 * backend has answered, so a failed call leaves it as it was.
 */
import { create } from '@/api/client';
import type { SpotEvaluateParams } from '@/api/operations/spot';
import { recordOf } from '@/api/replies';
import { convertSpotEvaluates } from '@/store/evaluates/records';
import { actions, requestsOf } from '@/store/evaluates/slice';
import { actions as navigation } from '@/store/navigation/slice';
import { asChange, entriesChanged, joinRequests, sendInTurn, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/** Likes or nopes a spot. Rejects on failure. */
export const evaluateSpot =
  (spotId: number, options: Omit<SpotEvaluateParams, 'spot_id'>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await sendInTurn(requestsOf(spotId), () =>
      create().Spot.evaluateSpot({ spot_id: spotId, ...options }),
    );
    // `asChange` makes reads of this spot that are still under way outdated, so that they can't
    // put the old opinion back.
    dispatch(asChange(requestsOf(spotId), actions.setRecords(convertSpotEvaluates([data]))));
    dispatch(navigation.setIsChangedMypilvoSpots(true));
  };

/** Tells the backend that the deck has shown a card. Rejects on failure. */
export const evaluatedSpot = (spotId: number) => () =>
  sendInTurn(requestsOf(spotId), () => create().Spot.evaluatedSpot({ spot_id: spotId }));

/** Answers false also when the user has not evaluated the spot. */
export const getEvaluate =
  (spotId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Has to come before the request, so that a change made while it runs is noticed.
    const isCurrent = joinRequests(requestsOf(spotId));
    try {
      const { evaluate } = recordOf((await create().Spot.fetchSpotEvaluate(spotId)).data);
      const evaluations = convertSpotEvaluates(evaluate ? [evaluate] : []);
      if (isCurrent()) {
        if (evaluations.length > 0) dispatch(actions.setRecords(evaluations));
        else if (getState().entities.evaluates[spotId]) dispatch(actions.clearRecord(spotId));
      }
      // Tells what the backend said, even where the answer was too old to be stored.
      return evaluations.length > 0;
    } catch {
      return false;
    }
  };

/** Takes back every like and nope; visits and reviews stay. */
export const resetEvaluates = (): AppThunk<Promise<boolean>> => (dispatch, getState) => {
  return succeeds(async () => {
    await create().User.resetSpotEvaluates('me');
    // Taken after the answer, so that evaluations stored during the wait are covered too.
    const stored = Object.values(getState().entities.evaluates);
    const requests = stored.map(({ spotId }) => requestsOf(spotId));
    dispatch(asChange(requests, actions.clearLikes()));
    dispatch(entriesChanged('lightSpots'));
    dispatch(navigation.setIsChangedMypilvoSpots(true));
  });
};
