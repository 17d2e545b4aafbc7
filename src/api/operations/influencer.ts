/*
 * Reads creators and their playlists; nothing here changes data. Lists come in pages, while a
 * single creator comes wrapped under `data`.
 */
import { get } from '@/api/operation';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { Paged } from '@/api/operations/shared';

/** A creator; an account is shown only when its name is there. */
export interface InfluencerReply {
  /** The creator's user id. */
  id: number;
  display_name?: string | null;
  title?: string | null;
  bio?: string | null;
  hero_image: string;
  /** Short caption under the name. */
  tag?: string | null;
  youtube_account_name?: string | null;
  /**
   * Only YouTube has an address of its own in the reply; the other accounts give just a name and a
   * follower count.
   */
  youtube_account_url?: string | null;
  youtube_follower_count?: number | null;
  ig_account_name?: string | null;
  ig_follower_count?: number | null;
  twitter_account_name?: string | null;
  twitter_follower_count?: number | null;
  tiktok_account_name?: string | null;
  tiktok_follower_count?: number | null;
}

/**
 * The "?" in `per_page?` makes the argument optional and is cut off before sending: the query name
 * is `per_page`, with `required` false.
 */
export const influencerOperations = {
  fetchInfluencer: get<(id: number) => { data: InfluencerReply }>('/api/private/influencers/{id}', 'id'),
  fetchInfluencerPlaylists: get<(id: number, page: number) => Paged<PlaylistRecord>>(
    '/api/private/influencers/{id}/playlists',
    'id',
    'page',
  ),
  fetchInfluencers: get<(page: number, perPage?: number) => Paged<InfluencerReply>>(
    '/api/private/influencers',
    'page',
    'per_page?',
  ),
  /** The playlists of all creators. */
  fetchInfluencersPlaylists: get<(page: number) => Paged<PlaylistRecord>>(
    '/api/private/influencers/all_playlists',
    'page',
  ),
};
