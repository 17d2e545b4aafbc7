import { parseUrl, parseUrl2 } from '@/screens/plan/shared/mapSite';
import type { ManualPlace } from '@/store/plan/scheduleForm/records';

/** The place that a page of the map site shows, if its address has both a name and a marker. */
export function manualPlaceOf(pageAddress: string): ManualPlace | undefined {
  const { lat: latitude, lng: longitude } = parseUrl2(pageAddress);
  const { name: text, placeName } = parseUrl(pageAddress);
  // "〒postcode+street+name" in Japanese, "name,+street,+town" in other languages
  const [name, ...rest] = placeName.includes('〒') ? [text, placeName.split('+')[1] ?? ''] : text.split(',', 100);
  if (!name || latitude === undefined || longitude === undefined) return undefined;
  return { isNew: true, type: 'manual', name, address: rest.join(','), latLng: { latitude, longitude } };
}
