import type { InfluencerReply } from '@/api/operations/influencer';
import { numberOf, textOf, withId } from '@/api/replies';
import { profileUrls, type SocialNetwork } from '@/utils/urls';

export interface InfluencerService {
  type: SocialNetwork | 'youtube';
  accountName: string;
  url: string;
  followerCount?: number;
}

/** The accounts that have a name, the most followed first. */
function servicesOf(creator: InfluencerReply): InfluencerService[] {
  const accounts = [
    ['youtube', creator.youtube_account_name, creator.youtube_follower_count],
    ['instagram', creator.ig_account_name, creator.ig_follower_count],
    ['twitter', creator.twitter_account_name, creator.twitter_follower_count],
    ['tiktok', creator.tiktok_account_name, creator.tiktok_follower_count],
  ] as const;
  return accounts
    .flatMap(([type, accountName, count]) => {
      if (!accountName) return [];
      const url = type === 'youtube' ? textOf(creator.youtube_account_url) : profileUrls[type](accountName);
      return { type, accountName, url, followerCount: numberOf(count) };
    })
    .sort((a, b) => (b.followerCount ?? 0) - (a.followerCount ?? 0));
}

export type InfluencerRecord = ReturnType<typeof convertInfluencer>;

export const convertInfluencer = (creator: InfluencerReply) => ({
  userId: withId(creator).id,
  displayName: textOf(creator.display_name),
  title: textOf(creator.title),
  bio: textOf(creator.bio),
  heroImage: creator.hero_image as string | undefined,
  services: servicesOf(creator),
  tag: creator.tag,
});
