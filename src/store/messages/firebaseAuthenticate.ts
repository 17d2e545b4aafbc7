import { afterStart } from '@/platform/afterStart';
import { openDocuments } from '@/store/messages/documents';
import { sameSession } from '@/store/requests';
import { sleep } from '@/utils/sleep';

const ATTEMPTS = 4;
const PAUSE = 1000;

/** Signs in to the chat and the counters. Fails after the last attempt, and gives up once its user has signed out. */
export async function firebaseAuthenticate(): Promise<void> {
  const isSameSession = sameSession();
  await afterStart;
  for (let attempt = 1; isSameSession(); attempt++) {
    try {
      await openDocuments();
      return;
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await sleep(PAUSE);
    }
  }
}
