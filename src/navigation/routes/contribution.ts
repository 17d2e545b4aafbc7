/*
 * Defines the screens through which users contribute content: spot details, reviews, the steps for
 * adding a spot, and idea forms. The parameter type fixes what an opener passes, and the table
 * under it adds the lazy import, the transition and, for the reviews, an id. The field steps of
 * adding a spot share one parameter type, so the same screen serves a new spot and a later change
 * of one field. The steps take no draft as a parameter, so what was entered so far has to be kept
 * outside the navigation parameters.
 */
import type { Routes } from '@/navigation/routes/route';
import { noSwipeBack, verticalAnimation } from '@/navigation/transitions';

/** The next step of adding a spot, or the change of that one field. */
type IgSpotStepParams = { type: 'new' } | { type: 'edit'; id: number };

export type ContributionParams = {
  'igspot/main': {
    igspotId: number;
    /** The user on whose page it was opened: their review is shown. */
    displayUserId?: number;
    /**
     * A single literal instead of a boolean: leaving it out is the other case, so the screen
     * compares with 'back' or checks for undefined.
     */
    mapPressBehavior?: 'back';
  };
  'spot/review': {
    spotId: number;
    isFromCommonStack?: boolean;
    /** Called once the review was saved, before the form closes. */
    savedCallback?: () => void;
    /**
     * Not part of the screen's id. Opening spot 7 with a rate of 3 and then with 5 gives the id
     * '7' both times.
     */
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
  'igspot/main': { load: async () => (await import('@/screens/contribution/IgSpotDetail/IgSpotDetail')).IgSpotDetail },
  'spot/review': {
    load: async () => (await import('@/screens/contribution/SpotReview/SpotReview')).SpotReview,
    // The id is a string, hence the conversion. Reviews of spots 7 and 8 get '7' and '8' and are
    // separate screens, so a form begun for one spot isn't handed the parameters of another.
    getId: ({ spotId }) => String(spotId),
    options: { ...verticalAnimation, ...noSwipeBack },
  },
  'igspot/review': {
    // Comes from the same module as the form for ordinary spots, so a change in that module can
    // affect both routes.
    load: async () => (await import('@/screens/contribution/SpotReview/SpotReview')).IgSpotReview,
    getId: ({ igspotId }) => String(igspotId),
    options: { ...verticalAnimation, ...noSwipeBack },
  },
  'app/add-igspot/main': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgspotMain')).AddIgspotMain,
  },
  'app/add-igspot/confirm': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgspotConfirm')).AddIgspotConfirm,
  },
  'app/add-igspot/genre': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgSpotGenre')).AddIgSpotGenre,
  },
  'app/add-igspot/location': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgspotLocation')).AddIgspotLocation,
  },
  'app/add-igspot/name': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgspotName')).AddIgspotName,
  },
  'app/add-igspot/region': {
    load: async () => (await import('@/screens/contribution/AddIgspot/AddIgSpotRegion')).AddIgSpotRegion,
  },
  'spot-idea': { load: async () => (await import('@/screens/contribution/SpotIdea/SpotIdea')).SpotIdea },
  'spot-idea/select-genre': {
    load: async () => (await import('@/screens/contribution/SpotIdea/SpotIdeaSelectGenre')).SpotIdeaSelectGenre,
  },
  'playlist-idea': {
    load: async () => (await import('@/screens/contribution/PlaylistIdea/PlaylistIdea')).PlaylistIdea,
  },
};
