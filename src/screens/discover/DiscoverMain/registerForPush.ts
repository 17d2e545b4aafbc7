import { captureException } from '@/platform/crashReports';
import { getPushToken, requestPushPermission, subscribeToPushTopic } from '@/platform/push';
import { registerDeviceToken } from '@/store/user/thunks';
import type { AppThunk } from '@/store/store';
import { sleep } from '@/utils/sleep';

const ATTEMPTS = 4;
const PAUSE = 3000;

/** The push service is often not ready yet right after a start. */
async function insist<Result>(task: () => Promise<Result>, attempts = ATTEMPTS): Promise<Result> {
  try {
    return await task();
  } catch (error) {
    if (attempts <= 1) throw error;
    await sleep(PAUSE);
    return insist(task, attempts - 1);
  }
}

export const registerForPush = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    if (!(await requestPushPermission())) return;
    const token = await insist(getPushToken);
    if (!token) return;
    dispatch(registerDeviceToken(token));
    await insist(() => subscribeToPushTopic('global'));
  } catch (error) {
    captureException(error);
  }
};
