import { refuse } from './handlers';
import { has, relations } from './relations';
import { type Account, userOf } from './state';

/**
 * What `viewer` gets of `owner`'s saved spots, by any road: lists, counts, map, ratings, pictures, match rates. "empty" is
 * for those who are not to be refused: whom the owner has blocked is not to be told so, and the message picker asks for
 * the lists of everybody one follows, also of those who haven't chosen yet.
 */
export function sharing(viewer: Account, owner: Account): 'open' | 'empty' | 'refused' {
  if (viewer.id === owner.id) return 'open';
  if (has(relations.blocks, owner.id, viewer.id)) return 'empty';
  const follows = has(relations.follows, viewer.id, owner.id);
  const bySetting = {
    0: follows ? 'empty' : 'refused',
    1: 'open',
    2: follows ? 'open' : 'refused',
    3: 'refused',
  } as const;
  return bySetting[owner.share_type];
}

/** For a request about one user's spots: all of them, none, or 403. */
export function sharedWith<T>(viewer: Account, ownerId: number, spots: T[]): T[] {
  const access = sharing(viewer, userOf(ownerId));
  if (access === 'refused') refuse(403, 'forbidden', 'This user does not share with you');
  return access === 'open' ? spots : [];
}

/** For a row in a list of people, which shows the person all the same: all of their spots, or none. */
export const previewFor = <T>(viewer: Account, owner: Account, spots: T[]): T[] =>
  sharing(viewer, owner) === 'open' ? spots : [];
