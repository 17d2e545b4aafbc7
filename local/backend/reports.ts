import { reportOperations } from '@/api/operations/report';
import { section } from '../store';
import { group } from './handlers';
import type { Account } from './state';

/** What users tell the staff. It outlasts their accounts. */
const inbox = section('reports', () => ({ reports: [] as object[] }));

export const tellStaff = ({ id }: Account, report: object) => void inbox.reports.push({ user_id: id, ...report });

export const reports = group(reportOperations, {
  createReviewReport: ({ user }, report) => tellStaff(user, report),
});
