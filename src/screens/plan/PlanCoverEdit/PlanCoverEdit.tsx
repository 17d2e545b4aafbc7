import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { usePlanFormSave } from '@/screens/plan/cover/usePlanFormSave';
import { FormPage } from '@/screens/plan/FormPage';
import { PlanControls } from '@/screens/plan/PlanCoverEdit/PlanControls';
import { PlanCoverFields } from '@/screens/plan/PlanCoverEdit/PlanCoverFields';
import { RouteSetting } from '@/screens/plan/PlanCoverEdit/RouteSetting';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { selectIsChangedEdit } from '@/store/plan/planForm/selectors';
import { actions, PLAN_FORM } from '@/store/plan/planForm/slice';
import { fetchPlanCover } from '@/store/plan/planForm/thunks';
import { selectPlan } from '@/store/plan/selectors';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** A plan's settings. Only title, overview and cover wait for "save"; everything else takes effect at once. */
export const PlanCoverEdit = () => {
  const { plan, leave, oneAtATime, ...page } = useInjection();
  return (
    <FormPage title="plan.common.editPlan.editPlan" {...page}>
      {plan && (
        <>
          <PlanCoverFields plan={plan} />
          <RouteSetting />
          <PlanControls plan={plan} leave={leave} oneAtATime={oneAtATime} />
        </>
      )}
    </FormPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId } = useAppRoute<'plan/cover/edit'>().params;
  const plan = useAppSelector((state) => selectPlan(state, planId));
  const [loadedId, setLoadedId] = useState<number>();
  const [oneAtATime, busy] = useOneAtATime();
  const [leave] = useDiscardQuestion(useAppSelector(selectIsChangedEdit), busy);
  const { tellFailure } = useAlertPlanAccessErrorAndBack(planId, leave);
  const { savePlanForm, step } = usePlanFormSave(planId, tellFailure);
  const isPhotoComing = useAppSelector((state) => selectArePhotosComing(state, PLAN_FORM));

  function load() {
    // The form may still hold what was typed for another plan.
    dispatch(actions.clear());
    return dispatch(fetchPlanCover(planId));
  }
  useFirstLoad(planId, load, (outcome) => {
    if (outcome === 'ok') return setLoadedId(planId);
    tellFailure(outcome);
    if (outcome === 'failed') leave();
  });

  return {
    plan,
    leave,
    oneAtATime,
    initialized: loadedId === planId,
    // An earlier change of the plan may still be without an answer, and is waited for.
    busy,
    saving: step === 'updating' || (busy && isPhotoComing),
    onPressSave: () =>
      oneAtATime(async () => {
        if (navigation.isFocused() && (await savePlanForm())) leave();
      }),
  };
};
