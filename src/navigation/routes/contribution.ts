import type { Routes } from '@/navigation/routes/route';
import { noSwipeBack, verticalAnimation } from '@/navigation/transitions';

/** The next step of adding a spot, or the change of that one field. */
type IgSpotStepParams = { type: 'new' } | { type: 'edit'; id: number };

export type ContributionParams = {
  'igspot/main': {
    igspotId: number;
    /** The user on whose page it was opened: their review is shown. */
    displayUserId?: number;
    isCommonStack?: boolean;
    mapPressBehavior?: 'back';
  };
  'spot/review': {
    spotId: number;
    isFromCommonStack?: boolean;
    /** Called once the review was saved, before the form closes. */
    savedCallback?: () => void;
    initialRate?: number;
  };
  'igspot/review': { igspotId: number };
  'app/add-igspot/main': undefined;
  'app/add-igspot/confirm': undefined;
  'app/add-igspot/genre': IgSpotStepParams;
  'app/add-igspot/location': IgSpotStepParams;
  'app/add-igspot/name': IgSpotStepParams;
  'app/add-igspot/region': IgSpotStepParams;
  'spot-idea': { from: 'add-instagram' | 'setting' };
  'spot-idea/select-genre': undefined;
  'playlist-idea': undefined;
};

export const contributionRoutes: Routes<ContributionParams> = {
  'igspot/main': {},
  'spot/review': { options: { ...verticalAnimation, ...noSwipeBack } },
  'igspot/review': { options: { ...verticalAnimation, ...noSwipeBack } },
  'app/add-igspot/main': {},
  'app/add-igspot/confirm': {},
  'app/add-igspot/genre': {},
  'app/add-igspot/location': {},
  'app/add-igspot/name': {},
  'app/add-igspot/region': {},
  'spot-idea': {},
  'spot-idea/select-genre': {},
  'playlist-idea': {},
};
