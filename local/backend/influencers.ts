/*
 * Answers the app's calls about creators and their playlists from fixed tables, changing no state.
 * Creators are turned into replies by `creatorReply`, and both playlist calls go through `listed`
 * with a test of their own.
 */
import { influencerOperations, type InfluencerReply } from '@/api/operations/influencer';
import { type Creator, findCreator, INFLUENCERS } from '../data/creators';
import { type Playlist, PLAYLISTS } from '../data/playlists';
import { type Caller, found, group, pageOf } from './handlers';
import { outside, playlistPage } from './playlists';
import { userOf } from './state';

/**
 * The picture comes from the creator's account, the names from the person's entry. A missing bio
 * or channel is passed on as it is, without a translation or a link.
 */
const creatorReply = (caller: Caller, { person, tag, bio, youtube, followers }: Creator): InfluencerReply => ({
  id: person.id,
  display_name: person.name,
  bio: bio && caller.say(bio),
  hero_image: caller.picture(userOf(person.id).image_uri),
  tag: caller.say(tag),
  youtube_account_name: youtube,
  youtube_account_url: youtube && outside(caller, `video/channel/${person.id}`),
  youtube_follower_count: followers.youtube,
  ig_account_name: person.instagram,
  ig_follower_count: followers.instagram,
  twitter_account_name: person.twitter,
  twitter_follower_count: followers.twitter,
  tiktok_account_name: person.tiktok,
  tiktok_follower_count: followers.tiktok,
});

/**
 * The test may return anything, as `filter` looks only at whether it is truthy. That lets a found
 * creator stand for yes.
 */
function listed(caller: Caller, page: number, fits: (playlist: Playlist) => unknown) {
  const { playlists, meta } = playlistPage(caller, PLAYLISTS.filter(fits), page);
  return { items: playlists, meta };
}

export const influencers = group(influencerOperations, {
  fetchInfluencer: (caller, id) => ({ data: creatorReply(caller, found(findCreator(id), 'Creator')) }),

  fetchInfluencers(caller, page, perPage) {
    // Without `perPage`, the default size of 20 in `pageOf` applies.
    const { items, meta } = pageOf(INFLUENCERS, page, perPage);
    return { items: items.map((creator) => creatorReply(caller, creator)), meta };
  },

  fetchInfluencerPlaylists: (caller, id, page) => listed(caller, page, ({ author }) => author?.id === id),

  fetchInfluencersPlaylists: (caller, page) => listed(caller, page, ({ author }) => findCreator(author?.id)),
});
