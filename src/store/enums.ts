// The constants that state and screens share.

type ValueOf<T> = T[keyof T];

export const CouponCampaign = { dunmere: 2, belmor2023: 3 } as const;
export type CouponCampaign = ValueOf<typeof CouponCampaign>;

export const SwipeDirection = { left: 'left', right: 'right' } as const;
export type SwipeDirection = ValueOf<typeof SwipeDirection>;

export const DisplayOrderTypes = { new: 1, random: 2, currentLocation: 4 } as const;
export type DisplayOrderTypes = ValueOf<typeof DisplayOrderTypes>;

/** The filter chips of the map tab. */
export const MapFilterTypes = { visited: 'visited', pilvo: 'pilvo', premium: 'premium' } as const;
export type MapFilterTypes = ValueOf<typeof MapFilterTypes>;

/** Age brackets. */
export const SegmentTypes = {
  unselected: 0,
  age10: 1,
  age20: 2,
  age30: 3,
  age40: 4,
  age50: 5,
  age60: 6,
  age70: 7,
} as const;
export type SegmentTypes = ValueOf<typeof SegmentTypes>;

/** Why a review or a user is reported. */
export const EReport = {
  malicious: 1,
  defamation: 2,
  wrong: 3,
  harassment: 4,
  irrelevant: 5,
  spoofing: 6,
} as const;
export type EReport = ValueOf<typeof EReport>;

/** Area ids within Okinawa. */
export const OkinawaAreaTypes = {
  naha_kokusaitori: 155,
  honto_chubu: 156,
  ritou: 157,
  nago_hokubu: 158,
  toyomi_nanbu: 159,
} as const;
export type OkinawaAreaTypes = ValueOf<typeof OkinawaAreaTypes>;

/** Who posted the picture behind an Instagram spot. */
export const IGPostedByType = { unselect: 0, myselfd: 1, someone: 2 } as const;
export type IGPostedByType = ValueOf<typeof IGPostedByType>;

/** A user's lists of spots; the backend's texts for them are `ESearchFilterType`. */
export const FilterType = { visited: 0, pilvo: 1, matched: 2 } as const;
export type FilterType = ValueOf<typeof FilterType>;

/** A swipe to the right, or a nope. */
export const LikeType = { like: 1, bad: 2 } as const;
export type LikeType = ValueOf<typeof LikeType>;

/** What the user thinks of a spot, as markers and cards show it. */
export const SummaryStatusType = { default: 0, skipped: 1, like: 2, visited: 3 } as const;
export type SummaryStatusType = ValueOf<typeof SummaryStatusType>;

/** The icon of a plan's entry. */
export const ScheduleIconValue = {
  unselected: 0,
  eat: 1,
  cafe: 2,
  leisure: 3,
  shopping: 4,
  experience: 5,
  nature: 6,
  historic_site: 7,
  stay: 8,
  flight: 9,
  walking: 10,
  train: 11,
  car: 12,
  bus: 13,
  ship: 14,
  famous_place: 15,
} as const;
export type ScheduleIconType = keyof typeof ScheduleIconValue;
