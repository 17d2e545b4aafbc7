import { createAction, createReducer } from '@reduxjs/toolkit';
import { Translator } from '@/i18n/Translator';
import { fieldActions } from '@/store/fieldActions';
import { chainReducers } from '@/store/paginatedList';

/** What this device remembers of its user, whoever is signed in. Dates are texts like "2024-01-31". */
export interface AppParamState {
  appReviewed: boolean;
  shownRegisterIgByMap: boolean;
  shownSwipeBackGuideModal: boolean;
  shownAutoMatchingModal: boolean;
  swipped: boolean;
  /** The last days on which the home screen was opened, newest first. */
  loginHistories: string[];
  soundEffectEnabled: boolean;
  locale: string;
  quickGuideEnabled: boolean;
  isDisplayPlanRoute: boolean;
  /** The location step after sign-up is done. */
  isCompleteAllowLocation: boolean;
  isShownTutorial: boolean;
  /** The app restarts in another language: the link that opened it is not to be followed again. */
  revokeItalLink: boolean;
  appReviewLastShowDate?: string;
  /** The identity to whom the user's slices belong, in the store and on the device. */
  userStateOwner?: string;
}

const LOGIN_HISTORY_LENGTH = 10;

export const initialState = (): AppParamState => ({
  appReviewed: false,
  shownRegisterIgByMap: false,
  shownSwipeBackGuideModal: false,
  shownAutoMatchingModal: false,
  swipped: false,
  loginHistories: [],
  soundEffectEnabled: false,
  locale: Translator.locale,
  quickGuideEnabled: true,
  isDisplayPlanRoute: true,
  isCompleteAllowLocation: false,
  isShownTutorial: false,
  revokeItalLink: false,
});

const fields = fieldActions(initialState, {
  setAppReviewed: ['appParams/setAppReviewed', 'appReviewed', true],
  setShownRegisterIgByMap: ['appParams/setShownRegisterIgByMap', 'shownRegisterIgByMap', true],
  setShownDiscoverSwipeBackGuide: ['appParams/setShownDiscoverSwipeBackGuide', 'shownSwipeBackGuideModal', true],
  setShownAutoMatching: ['appParams/setShownAutoMatching', 'shownAutoMatchingModal', true],
  setSwipped: ['appParams/setSwipped', 'swipped', true],
  _setAppReviewLastShowDate: ['appParams/_setAppReviewLastShowDate', 'appReviewLastShowDate'],
  setUserStateOwner: ['appParams/setUserStateOwner', 'userStateOwner'],
  setSoundEffectEnable: ['appParams/setSoundEffectEnable', 'soundEffectEnabled'],
  setLocale: ['appParams/setLocale', 'locale'],
  setRevokeItalLink: ['appParams/setRevokeItalLink', 'revokeItalLink'],
  setQuickGuideEnable: ['appParams/setQuickGuideEnable', 'quickGuideEnabled'],
  setIsDisplayPlanRoute: ['appParams/setIsDisplayPlanRoute', 'isDisplayPlanRoute'],
  setIsCompleteAllowLocation: ['appParams/setIsCompleteAllowLocation', 'isCompleteAllowLocation'],
  setIsShownTutorial: ['appTmpParams/setIsShownTutorial', 'isShownTutorial'],
});

export const actions = {
  ...fields.actions,
  _setLoginHistories: createAction<string>('appParams/_setLoginHistories'),
};

const loginHistories = createReducer(initialState, (builder) =>
  builder.addCase(actions._setLoginHistories, (state, { payload }) => {
    state.loginHistories = [...new Set([payload, ...state.loginHistories])].slice(0, LOGIN_HISTORY_LENGTH);
  }),
);

export const reducer = chainReducers(fields.reducer, loginHistories);
