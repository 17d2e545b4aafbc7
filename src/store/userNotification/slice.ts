import { createAction, createReducer } from '@reduxjs/toolkit';

/** The numbers on the friends tab. */
interface UserNotificationState {
  dmUnreadCount: number;
  followRequestCount: number;
}

const initialState = (): UserNotificationState => ({ dmUnreadCount: 0, followRequestCount: 0 });

export const actions = {
  setUserNotification: createAction<Partial<UserNotificationState>>('UserNotification/setUserNotification'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setUserNotification, (state, { payload }) => {
    Object.assign(state, payload);
  }),
);

export const selectDmUnreadCount = (state: UserNotificationState) => state.dmUnreadCount;
