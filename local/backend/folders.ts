import { type Folder, myPilvoOperations } from '@/api/operations/myPilvo';
import { type FolderRecord, folderOf, foldersOf, folderState, takeOut } from './folderState';
import { type Caller, group, pageOf, refuse } from './handlers';
import { entriesOf, entryReply, isIn } from './savedLists';
import { newId } from './state';

const reply = (caller: Caller, folder: FolderRecord): Folder => ({
  id: folder.id,
  name: folder.name,
  thumbnails: entriesOf(caller.user)
    .filter(isIn(folder))
    .slice(0, 2)
    .map((entry) => entryReply(caller, entry).hero_image ?? ''),
});

const checked = (name: unknown) =>
  typeof name === 'string' && name && name.length <= 20
    ? name
    : refuse(400, 'invalid_request', 'A folder has a name of up to 20 characters');

export const folders = group(myPilvoOperations, {
  fetchFolders(caller, page, perPage) {
    const { items, meta } = pageOf(foldersOf(caller.user), page, perPage);
    return { items: items.map((folder) => reply(caller, folder)), meta };
  },

  createFolder(caller, { name }) {
    const folder = { name: checked(name), id: newId(), user_id: caller.user.id, spot_ids: [], igspot_ids: [] };
    folderState.folders.unshift(folder);
    return { folder: reply(caller, folder) };
  },

  updateFolder: (caller, id, { name }) => ({
    folder: reply(caller, Object.assign(folderOf(caller.user, id), { name: checked(name) })),
  }),

  deleteFolder({ user }, id) {
    const folder = folderOf(user, id);
    folderState.folders = folderState.folders.filter((one) => one !== folder);
  },

  addItemsToFolder({ user }, id, { spot_ids, igspot_ids }) {
    const folder = folderOf(user, id);
    folder.spot_ids = [...new Set([...folder.spot_ids, ...spot_ids])];
    folder.igspot_ids = [...new Set([...folder.igspot_ids, ...igspot_ids])];
  },

  removeItemsFromFolder: ({ user }, id, ids) => takeOut(folderOf(user, id), ids),
});
