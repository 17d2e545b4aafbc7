import { inTurn } from '@/utils/inTurn';

/** Of two requests at once Android answers neither, and from then on none until the app is started again. */
const oneAtATime = inTurn();

/** Tells whether something is allowed, and first asks the user if it isn't. Android pauses the app even for a needless request. */
export const askPermission = async (isAllowed: () => Promise<boolean>, ask: () => Promise<unknown>): Promise<boolean> =>
  (await isAllowed()) ||
  oneAtATime(async () => {
    await ask();
    return isAllowed();
  });
