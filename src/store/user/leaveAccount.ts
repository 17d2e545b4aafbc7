import { captureException } from '@/platform/crashReports';
import { signOut } from '@/platform/identity/client';
import type { AppThunk } from '@/store/store';
import { claimUserState } from '@/store/user/claimUserState';

/** The way out, by logout or deletion. The user's data goes at once, however long the identity service takes. */
export const leaveAccount = (): AppThunk => (dispatch) => {
  signOut().catch(captureException);
  dispatch(claimUserState());
};
