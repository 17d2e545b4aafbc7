import { mayClose } from '@/components/navigation/typedForms';

/**
 * The app has one review form, and a link can open a spot's page above it: whoever has written a review there is asked
 * before another one is loaded. `own` is the route key of the screen that loads it.
 */
export const mayReplaceReview = (own?: string) =>
  mayClose(({ key, screen }) => (screen === 'spot/review' || screen === 'igspot/review') && key !== own);
