import { recordsAction } from '@/store/entities/tables';

/** An item's page and its editor keep their records in the tables alone. */
export const actions = {
  setRecords: recordsAction('Plan/scheduleDetail/setRecords', 'schedules'),
  setPlanRecords: recordsAction('Plan/scheduleDetail/setPlanRecords', 'plans'),
};
