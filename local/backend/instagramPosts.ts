import { findSpot, type Spot } from '../data/spots';
import type { Router } from '../http';
import { html } from '../page';
import { found } from './handlers';

/** Posts of the spots that people take pictures of. The id names the spot and the picture. */
export const postIds = (spot: Spot) =>
  spot.isInstagrammable ? [1, 2, 3].map((picture) => `post-${spot.id}-${picture}`) : [];

/** The page that the app embeds for a post. */
export function registerInstagramPosts(router: Router) {
  router.on('GET', '/instagram_oembed/{post}', (_request, { post = '' }) => {
    const [, spotId, picture] = post.split('-');
    const spot = found(findSpot(Number(spotId)), 'Spot');
    const body = html`<!doctype html>
      <html>
        <meta charset="utf-8" />
        <title>${spot.name.ja}</title>
        <style>
          body {
            margin: 0;
            border: 1px solid #ddd;
            border-radius: 8px;
            font:
              14px/1.5 system-ui,
              sans-serif;
          }
          img {
            display: block;
            width: 100%;
          }
          p {
            margin: 0;
            padding: 12px;
          }
        </style>
        <img src="/pictures/spots/${spot.id}/${picture}.svg" />
        <p>${spot.name.ja} #${spot.station.name.ja}</p>
      </html>`;
    return new Response(body, { headers: { 'content-type': 'text/html; charset=utf-8' } });
  });
}
