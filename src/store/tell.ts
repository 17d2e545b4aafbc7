import type { AppThunk } from '@/store/store';
import { AlertHelper, type Alert } from '@/utils/AlertHelper';

/** The banner of a thunk. Being dispatched, it stays away once its user has signed out. */
export const tell =
  (type: Alert['type'], message: string): AppThunk =>
  () =>
    AlertHelper.show(type, message);

export const tellError =
  (error: unknown): AppThunk =>
  () =>
    AlertHelper.showError(error);
