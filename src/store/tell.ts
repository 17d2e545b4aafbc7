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

/** For a change that the user has asked for: says whether it worked. If it rejects, a banner tells why. */
export const orTell =
  (change: AppThunk<Promise<unknown>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(change);
      return true;
    } catch (error) {
      dispatch(tellError(error));
      return false;
    }
  };
