/*
 * English texts for a new region badge; with Osaka as region, gotBadge reads "Got Osaka badge!".
 */
import type { Messages } from '@/i18n/messages';

export const visitedBadgeModal: Messages['visitedBadgeModal'] = {
  gotBadge: 'Got %{region} badge!',
  viewMyPage: 'View my page',
  yourVisitedListHasGrown: 'Your visited list has grown with a new spot',
};
