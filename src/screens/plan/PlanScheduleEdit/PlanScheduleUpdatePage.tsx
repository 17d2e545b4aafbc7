import { FormPage } from '@/screens/plan/FormPage';
import { PlanScheduleEditForm } from '@/screens/plan/PlanScheduleEdit/form/PlanScheduleEditForm';
import { useScheduleUpdate, type UpdateParams } from '@/screens/plan/PlanScheduleEdit/useScheduleUpdate';

export const PlanScheduleUpdatePage = (params: UpdateParams) => {
  const { onPressDelete, ...page } = useScheduleUpdate(params);
  return (
    <FormPage title="plan.editSched.editSched" {...page}>
      <PlanScheduleEditForm onPressDelete={onPressDelete} />
    </FormPage>
  );
};
