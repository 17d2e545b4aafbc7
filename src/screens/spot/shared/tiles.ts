const MOST_TILES = 7;

export type Tile<Image> = Image & {
  /** Stands behind the last picture of a spot with many, as the way to all of them. */
  isShowMore?: boolean;
};

/** The pictures of a pager. */
export function tilesOf<Image>(images: Tile<Image>[]): Tile<Image>[] {
  if (images.length <= MOST_TILES) return images;
  const shown = images.slice(0, MOST_TILES - 1);
  return [...shown, { ...shown[shown.length - 1]!, isShowMore: true }];
}
