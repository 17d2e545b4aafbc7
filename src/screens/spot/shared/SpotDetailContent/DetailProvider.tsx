import { createContext, useContext } from 'react';

/** What the sections of a spot's page share. The spot itself is in the store, under `spotId`. */
export type SpotDetail = {
  spotId: number;
  /** The Instagram posts shown so far. */
  instagramIds: string[];
  /** Over the tabs the page leaves out what leads into one of them. */
  isCommonStack?: boolean;
  mapPressBehavior?: 'back';
  /** The picture that the carousel starts with. */
  imageInitialIndex: number;
  nealySpotsDisabled: boolean;
  /** Photos from reviews, shown after the spot's own. */
  reviewImages: { hero_image: string }[];
  /** For forms opened from the page: their result is shown at its top. */
  moveToTop: () => void;
};

export const DetailProvider = createContext<SpotDetail>({
  spotId: 0,
  instagramIds: [],
  imageInitialIndex: 0,
  nealySpotsDisabled: false,
  reviewImages: [],
  moveToTop: () => {},
});

export const useSpotDetail = () => useContext(DetailProvider);
