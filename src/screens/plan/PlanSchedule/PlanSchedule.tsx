import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { PlanScheduleHeader } from '@/screens/plan/PlanSchedule/PlanScheduleHeader';
import { ScheduleReadOnlyForm } from '@/screens/plan/PlanSchedule/ScheduleReadOnlyForm';
import { showPlanRequestError } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Outcome } from '@/store/plan/requests';
import { fetchSchedule } from '@/store/plan/scheduleDetail/thunks';
import { selectSchedule } from '@/store/plan/selectors';

/** One item of a plan, to read. */
export const PlanSchedule = () => {
  const { planId, schedule } = useInjection();
  return (
    <Page header={<PlanScheduleHeader />}>
      <ScheduleReadOnlyForm planId={planId} schedule={schedule} />
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId, schedId } = useAppRoute<'plan/schedule'>().params;
  const schedule = useAppSelector((state) => selectSchedule(state, schedId));

  // An item that has just been deleted can still be read; editing or deleting it tells what has happened.
  const onLoaded = useEffectEvent((outcome: Outcome) => {
    if (outcome === 'ok' || (outcome === 'refused' && schedule)) return;
    showPlanRequestError();
    if (!schedule) navigation.goBackIfHere();
  });
  useEffect(() => {
    let isOpen = true;
    dispatch(fetchSchedule(planId, schedId)).then((outcome) => isOpen && onLoaded(outcome));
    return () => {
      isOpen = false;
    };
  }, [dispatch, planId, schedId]);

  return { planId, schedule };
};
