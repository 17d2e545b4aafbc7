import { createAction, createReducer, type Action } from '@reduxjs/toolkit';
import { resetAction } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';

/** What one press of "add a photo" brings: from the picker's opening until it is in the form. */
export interface Delivery {
  id: number;
  /**
   * The form's name in `store/requests`: an action that voids its requests also drops its photos. Forms that aren't kept
   * there go by their route's key.
   */
  form: string;
}

const initialState: Delivery[] = [];

export const actions = {
  begin: createAction<Delivery>('incomingPhotos/begin'),
  /** Its photos are chosen: an earlier choice that is still on its way has been overtaken. */
  handOver: createAction<Delivery>('incomingPhotos/handOver'),
  end: createAction<Delivery>('incomingPhotos/end'),
  /** The user has settled on something else. */
  drop: resetAction<string>('incomingPhotos/drop', (form) => form),
};

const voidsOf = (action: Action) => (action as { meta?: { voids?: string[] } }).meta?.voids ?? [];

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.begin, (state, { payload }) => void state.push(payload))
    .addCase(actions.handOver, (state, { payload }) =>
      state.filter(({ id, form }) => form !== payload.form || id >= payload.id),
    )
    .addCase(actions.end, (state, { payload }) => state.filter(({ id }) => id !== payload.id))
    .addMatcher(
      (action) => voidsOf(action).length > 0,
      (state, action) => state.filter(({ form }) => !voidsOf(action).includes(form)),
    ),
);

export const selectArePhotosComing = ({ incomingPhotos }: RootState, form: string) =>
  incomingPhotos.some((delivery) => delivery.form === form);
