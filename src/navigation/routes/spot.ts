/*
 * Defines the screens about a single spot: its details, pictures, reviews, correction form and
 * memo, and a read-only view of a friend's review. Most take the spot's id, while the read-only
 * review gets complete records and so needs its opener to have them loaded.
 */
import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { UserEvaluation, UserPageStatus } from '@/api/operations/user';
import type { Routes } from '@/navigation/routes/route';
import { forFade } from '@/navigation/transitions';

export type SpotParams = {
  'spot/main': {
    spotId: number;
    /** Fades in instead of sliding. */
    isFade?: boolean;
    /** The picture shown first. */
    imageIndex?: number;
    /** Opened from a map: showing the spot on the app's map goes back to that one. */
    mapPressBehavior?: 'back';
    nealySpotsDisabled?: boolean;
  };
  'spot/images': { spotId: number; spotName: string };
  'spot/reviews': { spotId: number };
  'spot/fix': { spotId: number };
  'spot/memo': { spotId: number };
  'igspot/readonly-review': { friend: UserPageStatus; igspot: IgSpotRecord; evaluate: UserEvaluation };
};

export const spotRoutes: Routes<SpotParams> = {
  'spot/main': {
    load: async () => (await import('@/screens/spot/SpotDetail/SpotDetailScreen')).SpotDetailScreen,
    // A function, because the transition depends on the call. With `isFade` missing or false the
    // empty object changes nothing, and the default slide stays. This route's parameters are
    // required, so `params` needs no check for undefined.
    options: (params) => (params.isFade ? forFade : {}),
  },
  'spot/images': { load: async () => (await import('@/screens/spot/SpotImages/SpotImagesScreen')).SpotImagesScreen },
  'spot/reviews': { load: async () => (await import('@/screens/spot/SpotReviews/Reviews')).Reviews },
  'spot/fix': { load: async () => (await import('@/screens/spot/SpotFix/FixInformation')).FixInformation },
  'spot/memo': {
    load: async () => (await import('@/screens/spot/SpotMemo/SpotMemo')).SpotMemo,
    // Keeps memos apart by spot: 12 and 15 become '12' and '15', so opening the second doesn't
    // replace the parameters of the first.
    getId: ({ spotId }) => String(spotId),
  },
  'igspot/readonly-review': {
    load: async () => (await import('@/screens/spot/ReadOnlyReview/ReadOnlyReview')).ReadOnlyReview,
  },
};
