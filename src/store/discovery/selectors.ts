import { DiscoverySearchType } from '@/api/enums';
import type { DiscoveryFeedResult } from '@/store/discovery/slice';
import type { RootState } from '@/store/rootReducer';

/** The state's name of each feed. */
export const feedNames = {
  [DiscoverySearchType.Geometry]: 'geometry',
  [DiscoverySearchType.Recommend]: 'recommend',
  [DiscoverySearchType.CurrentRegion]: 'currentRegion',
} as const;
export type FeedName = (typeof feedNames)[DiscoverySearchType];

export const selectSearchType = ({ discovery }: RootState) => discovery.basic.searchType;

/** The cards of the feed that the user looks at. */
export const selectActiveResult = (state: RootState): DiscoveryFeedResult =>
  state.discovery[feedNames[selectSearchType(state)] ?? 'currentRegion'].result;
