/*
 * Declares the read of prefecture options and one PUT that pins or unpins, depending on the
 * boolean in its body.
 */
import { get, put } from '@/api/operation';

export const prefectureOperations = {
  fetchPrefectureOptions: get<() => unknown>('/api/private/prefectures/options'),
  pinnedPrefecture: put<(id: number, pinnedPrefectureRequest: { pinned: boolean }) => unknown>(
    '/api/private/prefectures/{id}/pinned',
    'id',
    'body:pinnedPrefectureRequest',
  ),
};
