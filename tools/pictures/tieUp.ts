import { photo, type Sheet, view } from '../../local/pictures/sheet';
import { SIGHTS } from '../../local/pictures/sights';

export const tieUpPictures: Record<string, () => Sheet> = {
  'tie-up/frulan/temple.webp': () => photo(100, 141, view(SIGHTS.temple, 'noon')),
};
