/** What a review can tick off, by its names in a review's card, in our records and in the backend's replies. */
export const checkItems = [
  ['itemRelax', 'isSlowly', 'reviewSlowly', 'review_slowly'],
  ['itemNearStation', 'isNearTheStation', 'reviewNearTheStation', 'review_near_the_station'],
  ['itemInstagrammable', 'isPhotogenic', 'reviewPhoto', 'review_photo'],
  ['itemStylish', 'isFashionable', 'reviewFashionable', 'review_fashionable'],
  ['itemWifi', 'isWifi', 'reviewWifi', 'review_wifi'],
  ['itemAffordable', 'isLowCost', 'reviewLowCost', 'review_low_cost'],
] as const;

type Flag = Exclude<(typeof checkItems)[number][number], `item${string}`>;
export type Checks = Partial<Record<Flag, boolean>>;

export const checkedItems = (review: Checks) =>
  checkItems.filter(([, ...flags]) => flags.some((flag) => review[flag])).map(([label]) => label);
