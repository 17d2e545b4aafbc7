import { post, unrepeatable } from '@/api/operation';

interface ReviewReport {
  /** The reviewer's evaluation, which is the id of the review. */
  evaluate_id: number;
  /** The reason, 1 to 6. */
  report_type: number;
}

export const reportOperations = {
  createReviewReport: unrepeatable(
    post<(createReviewReportRequest: ReviewReport) => unknown>(
      '/api/private/reports',
      'body:createReviewReportRequest',
    ),
  ),
};
