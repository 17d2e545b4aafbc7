import {
  getSearchStatus,
  parseUrl,
  parseUrl2,
  SearchStatus,
  type SearchStatusValue,
} from '@/screens/plan/shared/mapSite';

/** What the map site shows. */
interface ShownPage {
  searchStatus: SearchStatusValue;
  gmOriginUrl: string;
  place?: { name: string; gmPlaceName: string; latitude: number; longitude: number };
}

export const NO_PAGE: ShownPage = { searchStatus: SearchStatus.other, gmOriginUrl: '' };

const placePartOf = (address: string) => /\/maps\/place\/([^/]*)/.exec(address)?.[1];

export function followAddress(before: ShownPage, gmOriginUrl: string): ShownPage {
  const searchStatus = getSearchStatus(gmOriginUrl);
  if (searchStatus !== SearchStatus.place) return { searchStatus, gmOriginUrl };
  const { lat: latitude, lng: longitude } = parseUrl2(gmOriginUrl);
  if (latitude && longitude) {
    const { name, placeName } = parseUrl(gmOriginUrl);
    return { searchStatus, gmOriginUrl, place: { name, gmPlaceName: placeName, latitude, longitude } };
  }
  // The site adds the coordinates to a place's address later. Until then those of the place before must not stand in.
  const isSamePlace = placePartOf(gmOriginUrl) === placePartOf(before.gmOriginUrl);
  return { ...before, gmOriginUrl, place: isSamePlace ? before.place : undefined };
}
