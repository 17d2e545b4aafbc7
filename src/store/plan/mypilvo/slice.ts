import { recordsAction } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';

/** The plans that the user owns or has joined. */
export const myPlans = pagedList('Plan/mypilvo', 'plans', { plainTypes: true, removal: 'removeRecords' });

export const actions = { ...myPlans.actions, replaceRecord: recordsAction('Plan/mypilvo/replaceRecord', 'plans') };

export const { reducer } = myPlans;
