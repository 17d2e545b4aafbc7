/*
 * Fetches an Instagram post's author, thumbnail and embed markup by the post's address.
 */
import { get } from '@/api/operation';

interface InstagramOembed {
  author_name: string;
  /** Embed markup. */
  html: string;
  thumbnail_url: string;
}

export const instagramOperations = {
  getInstagramOembed: get<(url: string) => InstagramOembed>('/api/private/instagram/oembed', 'url'),
};
