import { convertInfluencer } from '@/store/influencers/records';

it('orders accounts by their followers, a missing count last, and keeps a name from changing its address', () => {
  const { services } = convertInfluencer({
    id: 1,
    hero_image: '',
    youtube_account_name: 'channel',
    ig_account_name: '../login?next=x',
    ig_follower_count: 1200,
    twitter_account_name: 'aki',
    twitter_follower_count: 1200,
    tiktok_account_name: '',
    tiktok_follower_count: 9000,
  });
  expect(services).toMatchObject([
    { type: 'instagram', url: expect.stringMatching(/\/\.\.%2Flogin%3Fnext%3Dx\/$/) },
    { type: 'twitter' },
    { type: 'youtube', url: '', followerCount: undefined },
  ]);
});
