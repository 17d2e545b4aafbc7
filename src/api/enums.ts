/** The backend's own enumerations, member names and values to the letter: mixed cases and "myspot" included. */

type ValueOf<T> = T[keyof T];

export const BaseSpotTypeEnum = { Standard: 'standard' } as const;
export type BaseSpotTypeEnum = ValueOf<typeof BaseSpotTypeEnum>;

export const CreatorCategoryEnum = { ambassador: 0, youtuber: 1, instagrammer: 2, others: 3 } as const;
export type CreatorCategoryEnum = ValueOf<typeof CreatorCategoryEnum>;

/** The feeds of the swipe deck. */
export const DiscoverySearchType = {
  CurrentRegion: 'current_region',
  Geometry: 'geometry',
  Recommend: 'recommend',
} as const;
export type DiscoverySearchType = ValueOf<typeof DiscoverySearchType>;

/** `request`: the account takes followers only on request, and one was sent. */
export const EFollowResult = { success: 0, request: 1, denied: 2 } as const;
export type EFollowResult = ValueOf<typeof EFollowResult>;

export const EMatchingResult = { Success: 'success', Processing: 'processing' } as const;
export type EMatchingResult = ValueOf<typeof EMatchingResult>;

/** Lists and list maps of the user's spots; "pilvo" is the want-to-go list. */
export const ESearchFilterType = { Pilvo: 'pilvo', Visited: 'visited', All: 'all' } as const;
export type ESearchFilterType = ValueOf<typeof ESearchFilterType>;

export const ESearchOrderType = { New: 'new', HighReviewRating: 'high_review_rating' } as const;
export type ESearchOrderType = ValueOf<typeof ESearchOrderType>;

export const ESearchOrderWithRandomType = { New: 'new', Near: 'near', Popular: 'popular' } as const;
export type ESearchOrderWithRandomType = ValueOf<typeof ESearchOrderWithRandomType>;

export const LightSpotModelTypeEnum = { Spot: 'spot', Myspot: 'myspot' } as const;
export type LightSpotModelTypeEnum = ValueOf<typeof LightSpotModelTypeEnum>;

export const PlaylistItemTypeEnum = { Spot: 'spot', Igspot: 'igspot' } as const;
export type PlaylistItemTypeEnum = ValueOf<typeof PlaylistItemTypeEnum>;

export const PlaylistItemDataTypeEnum = { Spot: 'spot', Igspot: 'igspot' } as const;
export type PlaylistItemDataTypeEnum = ValueOf<typeof PlaylistItemDataTypeEnum>;

/** The backend wants these digits as texts. */
export const SendSpotRequestRequestStatusEnum = { add: '1', fix: '2' } as const;
export type SendSpotRequestRequestStatusEnum = ValueOf<typeof SendSpotRequestRequestStatusEnum>;

/** A spot of the catalogue, or one taken from an Instagram post. */
export const SpotType = { Standard: 'standard', Instagram: 'instagram' } as const;
export type SpotType = ValueOf<typeof SpotType>;

export const StandardSpotTypeEnum = { Standard: 'standard' } as const;
export type StandardSpotTypeEnum = ValueOf<typeof StandardSpotTypeEnum>;

/** Capitalised, unlike the values of `SpotType`. */
export const VisitSpotEvaluateParamsTypeEnum = { Spot: 'Spot', IgSpot: 'IgSpot' } as const;
export type VisitSpotEvaluateParamsTypeEnum = ValueOf<typeof VisitSpotEvaluateParamsTypeEnum>;
