import { signInToDocuments } from '@/platform/documents/session';
import { sleep } from '@/utils/sleep';

const ATTEMPTS = 4;
const PAUSE = 1000;

/** Signs in to the chat and the counters, patiently. Once the signal is aborted nothing is tried any more. */
export async function firebaseAuthenticate(token: string, signal?: AbortSignal): Promise<void> {
  for (let attempt = 1; !signal?.aborted; attempt++) {
    try {
      return await signInToDocuments(token);
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await sleep(PAUSE);
    }
  }
}
