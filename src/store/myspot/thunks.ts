/*
 * Creates, changes and reads spots and the user's evaluations of them through one wrapper, `told`,
 * which turns a thrown error into a banner and undefined. Evaluations share one request name per
 * spot: a read asks before storing whether it is still current, and changes go through `choose`,
 * in turn. A creation or a changed evaluation also sets the flag for changed spots, once the
 * backend has answered.
 */
import { create } from '@/api/client';
import type { MySpotCreateParams, MySpotUpdateParams } from '@/api/operations/mySpot';
import { withId } from '@/api/replies';
import { actions, igRequestsOf } from '@/store/myspot/slice';
import { actions as navigation } from '@/store/navigation/slice';
import { asChange, joinRequests, sendInTurn } from '@/store/requests';
import type { AppDispatch, AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';

/** A failure shows the error banner, and gives nothing. */
const told =
  <Result>(run: (dispatch: AppDispatch) => Promise<Result>): AppThunk<Promise<Result | undefined>> =>
  async (dispatch) => {
    try {
      // Without `await` here the `try` would be left before the request fails, and no banner would
      // show.
      return await run(dispatch);
    } catch (error) {
      dispatch(tellError(error));
      return undefined;
    }
  };

export const createMySpot = (body: MySpotCreateParams) =>
  told(async (dispatch) => {
    const { data } = await create().MySpot.createMySpot(body);
    dispatch(navigation.setIsChangedMypilvoSpots(true));
    // An empty reply still gives an object, so that undefined means failure.
    return data ?? {};
  });

export const updateMySpot = (id: number, body: MySpotUpdateParams) =>
  told(async () => withId((await create().MySpot.updateMySpot(id, body)).data));

/** Only gives the record. `fetchIgspot` of `store/igspots` also stores it. */
export const fetchIgspot = (id: number) => told(async () => withId((await create().IgSpot.getIgSpot(id)).data));

export const getEvaluate = (id: number) =>
  told(async (dispatch) => {
    // Taken before the request goes out, so that a change made meanwhile can make this reply
    // obsolete.
    const isCurrent = joinRequests(igRequestsOf(id));
    const { data } = await create().MySpot.getEvaluate(id);
    if (isCurrent()) dispatch(data?.ig_spot_id ? actions.setRecords([data]) : actions.clearRecord(id));
  });

/** `send` gives the action that stores its outcome. */
const choose = (id: number, send: () => Promise<ReturnType<(typeof actions)[keyof typeof actions]>>) =>
  told(async (dispatch) => {
    dispatch(asChange(igRequestsOf(id), await sendInTurn(igRequestsOf(id), send)));
    dispatch(navigation.setIsChangedMypilvoSpots(true));
    return true;
  });

export const likeIgSpot = (id: number) =>
  choose(id, async () => {
    const { data } = await create().General.likeOfficialIgSpot(id);
    // A reply without a spot id hands over no record, yet `choose` still gives true.
    return actions.setRecords(data?.ig_spot_id ? [data] : []);
  });

/** The backend deletes the evaluation, and a review with it. */
export const nopeIgSpot = (id: number) =>
  choose(id, async () => {
    await create().General.nothingOfficialIgSpot(id);
    return actions.clearRecord(id);
  });
