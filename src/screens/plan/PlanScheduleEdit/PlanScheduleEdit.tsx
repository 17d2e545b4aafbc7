import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { PlanScheduleCreatePage } from '@/screens/plan/PlanScheduleEdit/PlanScheduleCreatePage';
import { PlanScheduleUpdatePage } from '@/screens/plan/PlanScheduleEdit/PlanScheduleUpdatePage';

/** The editor of one item of a plan. */
export const PlanScheduleEdit = () => {
  const { params } = useAppRoute<'plan/schedule/edit'>();
  return params.type === 'edit' ? (
    <PlanScheduleUpdatePage key={params.schedId} {...params} />
  ) : (
    <PlanScheduleCreatePage key={params.planId} {...params} />
  );
};
