/*
 * Traditional Chinese labels for creators, influencers and ambassadors, and for their matome
 * picks.
 */
import type { Messages } from '@/i18n/messages';

export const influencers: Messages['influencers'] = {
  creator: '創作者',
  featuredInfluencers: '熱門達人',
  influencer: '達人',
  influencersAndAmbassadors: '達人與推廣大使',
  picksOfInfluencers: '達人的精選合輯',
  viewWantToGoOrVisited: '查看「想去」和「去過」',
};
