import { fieldActions } from '@/store/fieldActions';

/** Flags of this run of the app; a logout leaves them. */
interface AppTmpParamState {
  isShowQuickGuide: boolean;
  /** A link has opened a screen: the home screen doesn't put its quick guide over it. */
  hideQuickGuide: boolean;
  /** The home screen is through with its own start-up sheets, others may open. */
  isReadyHalfModal: boolean;
}

const initialState = (): AppTmpParamState => ({
  isShowQuickGuide: false,
  hideQuickGuide: false,
  isReadyHalfModal: false,
});

export const { actions, reducer } = fieldActions(initialState, {
  setIsQuickGuide: ['appTmpParams/setIsQuickGuide', 'isShowQuickGuide'],
  setHideQuickGuide: ['appTmpParams/setHideQuickGuide', 'hideQuickGuide'],
  setIsReadyHalfModal: ['appTmpParams/setIsReadyHalfModal', 'isReadyHalfModal'],
});
