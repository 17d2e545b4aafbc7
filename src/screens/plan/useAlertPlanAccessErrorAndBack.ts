import type { Failure } from '@/api/failure';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { actions as myPlans } from '@/store/plan/mypilvo/slice';
import { fetchMyPlans } from '@/store/plan/mypilvo/thunks';
import { AlertHelper } from '@/utils/AlertHelper';

/** For a request that failed without saying anything about the plan. */
export const showPlanRequestError = () => AlertHelper.show('error', Translator.t('alert.accurredError'));

const alertAccessError = (onPress: () => void) =>
  alert(Translator.t('plan.common.accessErrorTitle'), Translator.t('plan.common.accessErrorMessage'), [
    { text: 'OK', onPress },
  ]);

/**
 * What a plan screen does once the server says that the plan is gone or closed to the user. A screen with a form hands
 * in the `leave` of its discard question.
 */
export function useAlertPlanAccessErrorAndBack(planId: number, leave = (move: () => void) => move()) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  /** Leads to the user's plan list. */
  function alertPlanAccessErrorAndBack() {
    // A late answer must not pull the user away from where they have gone since.
    if (!navigation.isFocused()) return;
    logEvent('plan_access_denied', { plan_id: planId });
    alertAccessError(() => {
      dispatch(fetchMyPlans(1));
      leave(() => navigation.navigate('app/mypilvo', { screen: 'app/mypilvo/main', params: {} }));
    });
  }

  return {
    alertPlanAccessErrorAndBack,
    /** Leads back by one screen. */
    alertPlanAccessErrorAndClose() {
      if (!navigation.isFocused()) return;
      dispatch(myPlans.removeRecord(planId));
      alertAccessError(() => leave(navigation.goBackIfHere));
    },
    /** A refusal leads out of the plan; after any other failure the screen stays. */
    tellFailure: (failure: Failure) => (failure === 'refused' ? alertPlanAccessErrorAndBack() : showPlanRequestError()),
  };
}
