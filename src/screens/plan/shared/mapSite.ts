import { outsideAddress } from '@/platform/config';
import { seesPages } from '@/platform/device';

/** The map site tells the app nothing: all that is known of a place is read from the address of its page. */

export const MAP_SITE = outsideAddress('MAP_SITE');

const REAL_SITE = 'https://www.google.co.jp/maps';
const SITE = String.raw`^https://www\.google\.co\.(\w+)/maps`;
const CENTRE_NUMBER = String.raw`-?\d+\.-?\d+`;

const PAGE = new RegExp(`${SITE}/(place|search)/`);
const PLACE_PART = new RegExp(`${SITE}/place/([^/]+)/@${CENTRE_NUMBER},${CENTRE_NUMBER},`);
const MARKER = /8m2!3d(-?\d+\.\d+)!4d(-?\d+\.\d+)/g;

const isReal = (site: string) => new RegExp(SITE).test(site);

/** Whether the app learns which place the user has opened. To a browser only the stand-in tells it. */
export const tellsPlaces = (site = MAP_SITE) => seesPages || !isReal(site);

/** The address that a page of the stand-in site would have on the real one, which is all that the readers accept. */
export function realAddress(address: string, site = MAP_SITE) {
  const rest = address.slice(site.length);
  const isStandIn = !isReal(site) && address.startsWith(site);
  return isStandIn && /^([/?#]|$)/.test(rest) ? REAL_SITE + rest : address;
}

/** Empty where an escape is broken. */
function decoded(text: string, decode = decodeURIComponent) {
  try {
    return decode(text);
  } catch {
    return '';
  }
}

export const SearchStatus = { other: 0, place: 1, results: 2 } as const;
export type SearchStatusValue = (typeof SearchStatus)[keyof typeof SearchStatus];

export function getSearchStatus(address: string): SearchStatusValue {
  const kind = PAGE.exec(decoded(address))?.[2];
  if (!kind) return SearchStatus.other;
  return kind === 'place' ? SearchStatus.place : SearchStatus.results;
}

/** `placeName` is the address's own text for the place, with its "+" signs. Both are empty on any other page. */
export function parseUrl(address: string) {
  const [, country, part = ''] = PLACE_PART.exec(address) ?? [];
  const placeName = decoded(part);
  const words = placeName.split('+');
  // In Japan a postcode and the street come before the name.
  const isAfterAddress = country === 'jp' && !placeName.includes('?hl=') && words.length > 2 && placeName[0] === '〒';
  return { name: words.slice(isAfterAddress ? 2 : 0).join(' '), placeName };
}

/** Where the last marker stands. The numbers after the "@" are only the middle of the view. */
export function parseUrl2(address: string): { lat?: number; lng?: number } {
  const text = decoded(address, decodeURI);
  const start = text.indexOf('data=');
  const marker = start < 0 ? undefined : [...text.slice(start).matchAll(MARKER)].pop();
  return marker ? { lat: Number(marker[1]), lng: Number(marker[2]) } : {};
}
