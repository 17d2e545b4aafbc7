import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { PlanScheduleHeader } from '@/screens/plan/PlanSchedule/PlanScheduleHeader';
import { ScheduleReadOnlyForm } from '@/screens/plan/PlanSchedule/ScheduleReadOnlyForm';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchSchedule } from '@/store/plan/scheduleDetail/thunks';
import { selectSchedule } from '@/store/plan/selectors';
import { showErrorBanner } from '@/utils/AlertHelper';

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

  useFirstLoad(
    schedId,
    () => dispatch(fetchSchedule(planId, schedId)),
    (outcome) => {
      // An item that has just been deleted can still be read; editing or deleting it tells what has happened.
      if (outcome === 'ok' || (outcome === 'refused' && schedule)) return;
      showErrorBanner();
      if (!schedule) navigation.goBackIfHere();
    },
  );

  return { planId, schedule };
};
