import { reportOperations } from '@/api/operations/report';
import { group } from './handlers';
import { state } from './state';

export const reports = group(reportOperations, {
  createReviewReport: ({ user }, report) => void state.reports.push({ user_id: user.id, ...report }),
});
