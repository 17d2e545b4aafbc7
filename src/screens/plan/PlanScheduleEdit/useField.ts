import { useAppSelector } from '@/store/hooks';
import type { ScheduleForm } from '@/store/plan/scheduleForm/records';

/** One field of the item in the editor. */
export const useField = <Name extends keyof ScheduleForm>(name: Name) =>
  useAppSelector(({ plan }) => plan.scheduleForm[name]);
