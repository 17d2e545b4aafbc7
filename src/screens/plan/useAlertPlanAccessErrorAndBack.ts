import { useRoute } from '@react-navigation/native';
import type { Failure } from '@/api/failure';
import { dropFormsOfPlan } from '@/components/navigation/typedForms';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { actions as myPlans } from '@/store/plan/mypilvo/slice';
import { reloadMyPlans } from '@/store/plan/mypilvo/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';

/** The keys of the routes whose alert is open: a screen's requests are all refused at once, and one alert is enough. */
const alerted = new Set<string>();

const leaveAtOnce = (move: () => void) => move();

/**
 * What a plan screen does once the server says that the plan is gone or closed to the user. A screen with a form hands
 * in the `leave` of its discard question.
 */
export function useAlertPlanAccessErrorAndBack(planId: number, leave = leaveAtOnce) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { key } = useRoute();

  /** Says whether it was shown. A late answer must not pull the user away from where they have gone since. */
  function alertAccessError(onPress: () => void) {
    if (!navigation.isFocused() || alerted.has(key)) return false;
    alerted.add(key);
    const close = () => {
      alerted.delete(key);
      onPress();
    };
    alert(Translator.t('plan.common.accessErrorTitle'), Translator.t('plan.common.accessErrorMessage'), [
      { text: 'OK', onPress: close },
    ]);
    return true;
  }

  function openPlanList() {
    if (!navigation.isFocused()) return;
    // Its settings may lie beneath.
    dropFormsOfPlan(planId);
    leave(() => navigation.navigate('app/mypilvo', { screen: 'app/mypilvo/main', params: {} }));
  }

  /** Leads to the user's plan list. */
  function alertPlanAccessErrorAndBack() {
    const isShown = alertAccessError(() => {
      dispatch(reloadMyPlans());
      openPlanList();
    });
    if (isShown) logEvent('plan_access_denied', { plan_id: planId });
  }

  return {
    openPlanList,
    alertAccessError,
    alertPlanAccessErrorAndBack,
    /** Leads back by one screen. */
    alertPlanAccessErrorAndClose() {
      dispatch(myPlans.removeRecord(planId));
      alertAccessError(() => leave(navigation.goBackIfHere));
    },
    /** A refusal leads out of the plan; after any other failure the screen stays. */
    tellFailure: (failure: Failure) => (failure === 'refused' ? alertPlanAccessErrorAndBack() : showErrorBanner()),
  };
}
