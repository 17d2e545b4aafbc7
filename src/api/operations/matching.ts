import type { EMatchingResult } from '@/api/enums';
import { get } from '@/api/operation';
import type { UserSummary } from '@/api/operations/follow';

export interface MatchingUserReply extends UserSummary {
  is_requesting: boolean;
  /** Shared taste, 0 to 1. */
  match_ratio: number;
}

interface MatchingPage {
  result: EMatchingResult;
  /** Missing while the backend is still matching. An empty page ends the list. */
  items?: MatchingUserReply[];
}

export const matchingOperations = {
  fetchMatchingUsers: get<(page: number) => MatchingPage>('/api/private/auto_matchings', 'page'),
};
