import { actions } from '@/store/appParam/slice';
import { resetAllStates } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/** Says who is signed in, if anybody. What the store and the device hold of somebody else goes. */
export const claimUserState =
  (identity?: string): AppThunk =>
  (dispatch, getState) => {
    const { userStateOwner } = getState().appParam;
    if (!identity || (userStateOwner && userStateOwner !== identity)) dispatch(resetAllStates());
    dispatch(actions.setUserStateOwner(identity));
  };
