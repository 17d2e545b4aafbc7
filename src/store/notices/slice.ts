/*
 * Keeps the loaded notices with their unread counts, and derives from the counts whether there is
 * something new. A loaded page replaces the former one; marking as read sets `checked` on stored
 * notices and takes over or clears the counts. A matcher then works out `hasNewMessage`, so no
 * case has to set it, and an action added to `actions` is covered too.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { NoticeItem } from '@/api/operations/notice';

export type { NoticeItem } from '@/api/operations/notice';

/** The first page of both kinds of notices, and what of them is unread by the backend's count. */
interface NoticesState {
  allUserNotices: NoticeItem[];
  allUserUnreadCountNotices: number;
  personalNotices: NoticeItem[];
  personalUnreadCountNotices: number;
  hasNewMessage: boolean;
}

export const initialState = (): NoticesState => ({
  allUserNotices: [],
  allUserUnreadCountNotices: 0,
  personalNotices: [],
  personalUnreadCountNotices: 0,
  hasNewMessage: false,
});

/**
 * `NoticeAction` also uses the two fetch types as names of requests.
 */
export const ActionTypes = {
  FETCH_EVERYONE_NOTICES: 'notice/fetch_everyone_notices',
  FETCH_PERSONAL_NOTICES: 'notice/fetch_personal_notices',
  READ_NOTICE: 'notice/read_notice',
  READ_ALL_EVERYONE_NOTICES: 'notice/read_all_everyone_notices',
  READ_ALL_PERSONAL_NOTICES: 'notice/read_all_personal_notices',
} as const;

interface LoadedNotices {
  notices: NoticeItem[];
  unread_count: number;
}

interface ReadNotice {
  noticeId: number;
  everyoneNoticesUnreadCount: number;
  personalNoticesUnreadCount: number;
}

export const actions = {
  fetchEveryoneNotices: createAction<LoadedNotices>(ActionTypes.FETCH_EVERYONE_NOTICES),
  fetchPersonalNotices: createAction<LoadedNotices>(ActionTypes.FETCH_PERSONAL_NOTICES),
  readNotice: createAction<ReadNotice>(ActionTypes.READ_NOTICE),
  readAllEveryoneNotices: createAction(ActionTypes.READ_ALL_EVERYONE_NOTICES),
  readAllPersonalNotices: createAction(ActionTypes.READ_ALL_PERSONAL_NOTICES),
};

/**
 * Changes the notices in place, which works because the reducer passes Immer drafts.
 */
const check = (notices: NoticeItem[]) => {
  for (const notice of notices) notice.checked = true;
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.fetchEveryoneNotices, (state, { payload }) => {
      state.allUserNotices = payload.notices;
      state.allUserUnreadCountNotices = payload.unread_count;
    })
    .addCase(actions.fetchPersonalNotices, (state, { payload }) => {
      state.personalNotices = payload.notices;
      state.personalUnreadCountNotices = payload.unread_count;
    })
    .addCase(actions.readNotice, (state, { payload }) => {
      // An id found in both lists is checked in both; one that isn't loaded changes nothing but
      // the counts.
      check([...state.allUserNotices, ...state.personalNotices].filter(({ id }) => id === payload.noticeId));
      // Taken from the backend, not counted down here: the lists hold one page, while unread
      // notices may lie beyond it.
      state.allUserUnreadCountNotices = payload.everyoneNoticesUnreadCount;
      state.personalUnreadCountNotices = payload.personalNoticesUnreadCount;
    })
    .addCase(actions.readAllEveryoneNotices, (state) => {
      check(state.allUserNotices);
      state.allUserUnreadCountNotices = 0;
    })
    .addCase(actions.readAllPersonalNotices, (state) => {
      check(state.personalNotices);
      state.personalUnreadCountNotices = 0;
    })
    // Redux Toolkit runs a matcher after the cases, so this sees the new counts.
    .addMatcher(isAnyOf(...Object.values(actions)), (state) => {
      // With 0 for everyone and 1 personal the sum is 1 and the flag stays on; two zeros turn it
      // off.
      state.hasNewMessage = state.allUserUnreadCountNotices + state.personalUnreadCountNotices > 0;
    }),
);
