import type { SavedItemIds } from '@/api/operations/shared';
import { DEMO_ID } from '../data/people';
import { findSpot, type Spot } from '../data/spots';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { found, refuse } from './handlers';
import { igState } from './igSpots';
import { type Account, state } from './state';

export interface FolderRecord extends SavedItemIds {
  id: number;
  user_id: number;
  name: string;
}

/** The demo account's folders, and which of its spots each holds. The first has one of its Instagram spots too. */
const FIRST_FOLDERS: [name: string, holds: (spot: Spot, index: number) => boolean][] = [
  ['いつか行きたい', (_, index) => index < 45],
  ['週末カフェめぐり', ({ genre }) => genre.category === 1],
  ['次の連休に行くところリスト', () => false],
  ['東京さんぽ', ({ station }) => station.regionId === 1],
  ['京都の旅', ({ station }) => station.regionId === 26],
  ['ごほうびごはん', ({ genre, prices }) => genre.category === 2 && prices.level > 1],
  ['とっておき', (_, index) => index === 1],
];

/** In the order in which they are listed: the newest first. */
export const folderState = section('folders', () => {
  const isOwn = ({ user_id }: { user_id: number }) => user_id === DEMO_ID;
  const spots = state.evaluations.filter(isOwn).map(({ spot_id }) => findSpot(spot_id)!);
  const igSpotIds = igState.evaluations.filter(isOwn).map(({ ig_spot_id }) => ig_spot_id);
  return {
    folders: FIRST_FOLDERS.map(([name, holds], index): FolderRecord => ({
      id: index + 1,
      user_id: DEMO_ID,
      name,
      spot_ids: spots.filter(holds).map(({ id }) => id),
      igspot_ids: index === 0 ? igSpotIds.slice(0, 1) : [],
    })),
  };
});

onAccountDeleted((user) => (folderState.folders = notOf(user, folderState.folders)));

export const foldersOf = (user: Account) => folderState.folders.filter(({ user_id }) => user_id === user.id);

export function folderOf(user: Account, id: number) {
  const folder = found(
    folderState.folders.find((one) => one.id === id),
    'Folder',
  );
  return folder.user_id === user.id ? folder : refuse(403, 'forbidden', 'The folder is not yours');
}

export function takeOut(folder: FolderRecord, { spot_ids, igspot_ids }: SavedItemIds) {
  folder.spot_ids = folder.spot_ids.filter((id) => !spot_ids.includes(id));
  folder.igspot_ids = folder.igspot_ids.filter((id) => !igspot_ids.includes(id));
}
