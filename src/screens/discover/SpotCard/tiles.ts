import type { DiscoveryImage } from '@/api/operations/discovery';

/** One picture of the pager; behind the last one of a spot with many there is the way to all of them. */
export type Tile = DiscoveryImage & { isShowMore?: boolean };

const MOST_TILES = 7;

export function tilesOf(images: DiscoveryImage[]): Tile[] {
  if (images.length <= MOST_TILES) return images;
  const shown: Tile[] = images.slice(0, MOST_TILES - 1);
  return [...shown, { ...shown[shown.length - 1]!, isShowMore: true }];
}
