import type { Messages } from '@/i18n/messages';

export const influencers: Messages['influencers'] = {
  creator: '创作者',
  featuredInfluencers: '热门达人',
  influencer: '达人',
  influencersAndAmbassadors: '达人和推广大使',
  picksOfInfluencers: '达人的精选合集',
  viewWantToGoOrVisited: '查看“想去”和“去过”',
};
