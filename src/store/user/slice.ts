import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NoticeItem } from '@/api/operations/notice';
import { recordsAction } from '@/store/entities/tables';
import { ShareType, type MyUser } from '@/store/user/records';

interface UserState {
  /** The signed-in user has been loaded. */
  initialized: boolean;
  user: MyUser;
  /** A spot that the user saved from Instagram has become an official one, and the user doesn't know yet. */
  new_officialized: boolean;
  new_officialized_item: NoticeItem | null;
  /** A special personal notice waits. */
  sp_notification: boolean;
}

export const initialState = (): UserState => ({
  initialized: false,
  user: {
    id: 0,
    auth_id: '',
    external_id: '',
    web_id: '',
    display_name: '',
    ig_account_name: '',
    twitter_account_name: '',
    tiktok_account_name: '',
    image_uri: '',
    sex: 1,
    segment: 0,
    current_region_id: null,
    registerd_property: false,
    is_profile_edited: false,
    share_type: ShareType.unselected,
    pilvo_officer: false,
    pilvo_counseler: false,
  },
  new_officialized: false,
  new_officialized_item: null,
  sp_notification: false,
});

type OfficialNews = Pick<UserState, 'new_officialized'> & Partial<Pick<UserState, 'new_officialized_item'>>;

export const actions = {
  setMyUser: createAction<MyUser>('User/setMyUser'),
  setNewOfficialized: createAction<OfficialNews>('User/setNewOfficialized'),
  setSpecialNotification: createAction<boolean>('User/setSpecialNotification'),
  /** Other users go to the table of users; this slice keeps nothing of them. */
  setUserRecords: recordsAction('User/setUserRecords', 'users'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setMyUser, (state, { payload }) => {
      state.user = payload;
      state.initialized = true;
    })
    .addCase(actions.setNewOfficialized, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(actions.setSpecialNotification, (state, { payload }) => {
      state.sp_notification = payload;
    }),
);
