import { signInToDocuments } from '@/platform/documents/session';
import { sleep } from '@/utils/sleep';

const ATTEMPTS = 4;
const PAUSE = 1000;

/** Signs in to the chat and the counters, and keeps trying for as long as that is wanted. */
export async function firebaseAuthenticate(token: string, isWanted: () => boolean): Promise<void> {
  for (let attempt = 1; isWanted(); attempt++) {
    try {
      return await signInToDocuments(token);
    } catch (error) {
      if (attempt === ATTEMPTS) throw error;
      await sleep(PAUSE);
    }
  }
}
