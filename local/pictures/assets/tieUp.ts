import { photo, type Sheet, view } from '../sheet';
import { SIGHTS } from '../sights';

export const tieUpAssets: Record<string, () => Sheet> = {
  'velora-header_ja.jpg': () => photo(390, 412, view(SIGHTS.sea, 'noon')),
};
