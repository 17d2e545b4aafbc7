import { setting } from '@/platform/config';
import { INSTAGRAM } from '@/utils/urls';

/** The real site in its "www" form, which is what a post's link begins with. */
const REAL_SITE = setting('INSTAGRAM_SITE') ?? '';

const hasStandIn = !!INSTAGRAM && INSTAGRAM.replace('//www.', '//') !== REAL_SITE.replace('//www.', '//');

/** Where embedded posts come from. */
export const POST_SITE = hasStandIn ? INSTAGRAM : REAL_SITE;

/** What follows the site in one of its addresses, be that the real site's or its stand-in's. */
export function instagramPath(address: string): string | undefined {
  const site = [REAL_SITE, POST_SITE].find((one) => one && address.startsWith(one));
  return site && address.slice(site.length);
}

/** A post or a reel, also below an account's name. */
export const isPostPath = (path: string) => /^(\/.+)?\/(p|reel)\//.test(path);
