import { useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { PlanMemberJoinedModal } from '@/screens/plan/PlanMain/notices';
import { PlanScheduleList } from '@/screens/plan/PlanMain/PlanScheduleList';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPlanDetail } from '@/store/plan/detail/thunks';
import { reloadMyPlans } from '@/store/plan/mypilvo/thunks';
import { selectPlan } from '@/store/plan/selectors';
import { showErrorBanner } from '@/utils/AlertHelper';

/** The open route can be given another plan: nothing of the former one stays then. */
export const PlanMain = () => <Plan key={useAppRoute<'plan/main'>().params.planId} />;

const Plan = () => {
  const { plan, isOpenJoined, onCloseJoinedModal } = useInjection();
  return (
    <Page safe="none">
      {plan && (
        <>
          <PlanMemberJoinedModal visible={isOpenJoined} onClose={onCloseJoinedModal} />
          <PlanScheduleList plan={plan} />
        </>
      )}
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId, joined = false } = useAppRoute<'plan/main'>().params;
  const stored = useAppSelector((state) => selectPlan(state, planId));
  // A plan that only the plan list has brought has no tabs yet.
  const plan = stored?.dateItems.length ? stored : undefined;
  const [isOpenJoined, setOpenJoined] = useState(joined);
  const { alertPlanAccessErrorAndClose } = useAlertPlanAccessErrorAndBack(planId);

  useFirstLoad(
    planId,
    () => dispatch(fetchPlanDetail(planId)),
    (outcome) => {
      if (outcome === 'refused') alertPlanAccessErrorAndClose();
      if (outcome !== 'failed') return;
      showErrorBanner();
      if (!plan) navigation.goBackIfHere();
    },
  );
  const onOpen = useEffectEvent(() => {
    if (joined) dispatch(reloadMyPlans());
  });
  useEffect(() => onOpen(), []);

  return { plan, isOpenJoined, onCloseJoinedModal: () => setOpenJoined(false) };
};
