/*
 * Korean labels for influencers, their collections and their want-to-go and visited lists.
 */
import type { Messages } from '@/i18n/messages';

export const influencers: Messages['influencers'] = {
  creator: '크리에이터',
  featuredInfluencers: '주목받는 인플루언서',
  influencer: '인플루언서',
  influencersAndAmbassadors: '인플루언서·앰배서더',
  picksOfInfluencers: '인플루언서의 추천 모음',
  viewWantToGoOrVisited: '가고 싶은 곳·다녀온 곳 보기',
};
