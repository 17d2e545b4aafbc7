import { create } from '@/api/client';
import type { AppThunk } from '@/store/store';

export const deleteAccount =
  (comment: string): AppThunk<Promise<boolean>> =>
  async () => {
    try {
      await create().User.deleteAccount({ comment });
      return true;
    } catch {
      return false;
    }
  };
