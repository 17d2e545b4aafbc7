/*
 * Labels the influencer and creator sections in English; note that the key influencer holds the
 * plural "Influencers", while creator holds a singular.
 */
import type { Messages } from '@/i18n/messages';

export const influencers: Messages['influencers'] = {
  creator: 'Creator',
  featuredInfluencers: 'Featured influencers',
  influencer: 'Influencers',
  influencersAndAmbassadors: 'Influencers & ambassadors',
  picksOfInfluencers: 'Top Picks by influencers',
  viewWantToGoOrVisited: 'See where they want to go and have been',
};
