/*
 * Sends the deletion request with the user's comment and returns the outcome from `succeeds`.
 */
import { create } from '@/api/client';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

export const deleteAccount =
  (comment: string): AppThunk<Promise<boolean>> =>
  () =>
    succeeds(() => create().User.deleteAccount({ comment }));
