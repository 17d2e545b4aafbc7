/**
 * Japanese labels for influencers, their collections and their want-to-go and visited lists.
 */
export const influencers = {
  creator: 'クリエイター',
  featuredInfluencers: '注目のインフルエンサー',
  influencer: 'インフルエンサー',
  influencersAndAmbassadors: 'インフルエンサー・アンバサダー',
  picksOfInfluencers: 'インフルエンサーのまとめ',
  viewWantToGoOrVisited: '「行きたい」「行った」を見る',
};
