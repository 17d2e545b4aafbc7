import { APP_INFO_ANDROID, ENVIRONMENT, LOCAL_SERVICES_URL, PILVO_WEB_DOMAIN, setting } from '@/platform/config';

/** One of our own sites. On the local services they all stand at one address. */
const site = (host: string) => LOCAL_SERVICES_URL ?? `https://${host}`;

const MAKER_SITE = site('www.didoreva.example');

/** A browser on the local services is on that site itself, so links that it shares open in it. */
const ownPage = LOCAL_SERVICES_URL && globalThis.location?.origin;

/** Base of every page of the product that the app shares or opens. No closing slash: paths are appended. */
export const PILVO_WEB = ownPage || site(PILVO_WEB_DOMAIN || 'www.pilvo.example');

const formerDomain = setting('PILVO_WEB_FORMER_DOMAIN');
const FORMER_PILVO_WEB = formerDomain && `https://${formerDomain}`;

/**
 * The path of an address on the product's own site ("" for the site itself), undefined for any other address. A host
 * that merely begins like ours is another one.
 */
export function pilvoWebPath(address: string): string | undefined {
  const base = [PILVO_WEB, FORMER_PILVO_WEB].find(
    (site) => site && address.toLowerCase().startsWith(site.toLowerCase()),
  );
  if (!base) return undefined;
  const rest = address.slice(base.length);
  return /^([/?#]|$)/.test(rest) ? rest : undefined;
}

export const PILVO_LP = `${MAKER_SITE}/pilvo`;
export const PILVO_TRIP = `${site('trip.pilvo.example')}/?appBannerDisabled=true`;
export const TERMS = `${MAKER_SITE}/terms`;
export const PRIVACY_POLICY = `${MAKER_SITE}/privacy-policy`;
export const ABOUT_DATA = `${MAKER_SITE}/about-data`;

// Accounts and pages with other services. Their real ids go in here.
const INTRODUCTION_VIDEO = 'XXXXXXXXXXX';
export const PILVO_INTRODUCTION = `https://youtu.be/${INTRODUCTION_VIDEO}`;
export const INQUIRY = 'https://docs.google.com/forms/d/e/XXXXXXXXXXX/viewform';
export const OFFICIAL_SNS = 'https://www.instagram.com/XXXXXXXXXXX';
export const noteUrl = 'https://blog.pilvo.example';
export const androidStoreUrl = `https://play.google.com/store/apps/details?id=${APP_INFO_ANDROID.appId ?? ''}`;

export const YOUTUBE_GUIDE = (videoId: string = INTRODUCTION_VIDEO) =>
  `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?&autoplay=0&mute=1&showinfo=0&controls=1&fullscreen=1`;

/** Guides are written on an outside page host: one page a language, its sections by their ids. */
const guide = (page: string) => `${site('guide.pilvo.example')}/guide/${page}`;
const SEARCH_SECTION = '#3f6c1f0b9a5d4e72b8c4d1e0a7f29356';

export const BEGINNER_JA = guide('beginner-ja');
export const BEGINNER_EN = guide('beginner-en');
export const BEGINNER_KO = guide('beginner-ko');
export const BEGINNER_ZH_CN = guide('beginner-zh-cn');
export const BEGINNER_ZH_TW = guide('beginner-zh-tw');

export const BEGINNER_AUTH_JA = guide('welcome-ja');
export const BEGINNER_AUTH_EN = guide('welcome-en');
export const BEGINNER_AUTH_KO = guide('welcome-ko');
export const BEGINNER_AUTH_ZH_CN = guide('welcome-zh-cn');
export const BEGINNER_AUTH_ZH_TW = guide('welcome-zh-tw');

export const BEGINNER_SEARCH_JA = BEGINNER_JA + SEARCH_SECTION;
export const BEGINNER_SEARCH_EN = BEGINNER_EN + SEARCH_SECTION;
export const BEGINNER_SEARCH_KO = BEGINNER_KO + SEARCH_SECTION;
export const BEGINNER_SEARCH_ZH_CN = BEGINNER_ZH_CN + SEARCH_SECTION;
export const BEGINNER_SEARCH_ZH_TW = BEGINNER_ZH_TW + SEARCH_SECTION;

export const BEGINNER_HOW_TO_REGISTER_REVIEW_JA = guide('review-ja');
export const BEGINNER_HOW_TO_REGISTER_REVIEW_EN = guide('review-en');
export const BEGINNER_HOW_TO_REGISTER_REVIEW_KO = guide('review-ko');
export const BEGINNER_HOW_TO_REGISTER_REVIEW_ZH_CN = guide('review-zh-cn');
export const BEGINNER_HOW_TO_REGISTER_REVIEW_ZH_TW = guide('review-zh-tw');

export const CAMPAIGN_GUIDE_BELMOR = guide('belmor');
export const CAMPAIGN_GUIDE_BELMOR2023 = guide('belmor-2023');
export const CAMPAIGN_GUIDE_DUNMERE = guide('dunmere');

const stages: Record<string, string> = { staging: 'stg', production: 'prd' };

/** The stage in addresses of the function gateway. */
export const lambdaPrefix = () => stages[ENVIRONMENT ?? ''] ?? 'dev';

export const functionUrl = (path: string) => `${setting('FUNCTION_GATEWAY_URL') ?? ''}/${lambdaPrefix()}/${path}`;

export const maintenanceStatusUrl = functionUrl('maintenance');

const withQuery = (page: string, query: Record<string, string>) =>
  `${page}?${Object.entries(query)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')}`;

interface Place {
  name: string;
  latitude: number;
  longitude: number;
  /** The id of the place at Google, which knows more of it than its coordinates. */
  gmPlaceId?: string | null;
}

/** The place itself where Google knows it, else the way to its coordinates. */
export const googleMapsUrl = ({ name, latitude, longitude, gmPlaceId }: Place) =>
  gmPlaceId
    ? withQuery('https://www.google.com/maps/search/', { api: '1', query: name, query_place_id: gmPlaceId })
    : withQuery('https://www.google.com/maps/dir/', { api: '1', destination: `${latitude},${longitude}` });

export const appleMapsUrl = ({ name, latitude, longitude }: Place) =>
  withQuery('https://maps.apple.com/', { ll: `${latitude},${longitude}`, q: name });

/** A full-width "＆" finds more: the search takes the plain one for an operator. */
export const googleSearchUrl = (words: string) =>
  withQuery('https://www.google.co.jp/search', { q: words.replaceAll('&', '＆') });

export const phoneUrl = (number: string) => `tel://${encodeURI(number)}`;

export const YOUTUBE = 'https://www.youtube.com/';

export const youtubeVideoUrl = (videoId: string) => withQuery(`${YOUTUBE}watch`, { v: videoId });

/** A picture of the video, 320 pixels wide. */
export const youtubeStillUrl = (videoId: string) =>
  `https://img.youtube.com/vi/${encodeURIComponent(videoId)}/mqdefault.jpg`;
