import { create } from '@/api/client';
import type { SavedItemIds } from '@/api/operations/shared';
import { Translator } from '@/i18n/Translator';
import { sendInTurn, voidRequests } from '@/store/requests';
import { savedItemIds, type LightSpot } from '@/store/savedSpots/records';
import type { AppThunk } from '@/store/store';
import { tell } from '@/store/tell';
import { convertFolder } from '@/store/ui/mypilvo/folders';
import { folderScope } from '@/store/ui/mypilvo/selectors';
import { attempt, takeOut } from '@/store/ui/mypilvo/thunks';
import { actions, lists } from '@/store/ui/mypilvoFolder/slice';

/** Success and failure both get a banner. */
const change =
  <Result>(success: string, send: () => Promise<Result>): AppThunk<Promise<Result | undefined>> =>
  (dispatch) =>
    dispatch(
      attempt(actions.setError, async () => {
        const result = await send();
        dispatch(tell('info', success));
        return result;
      }),
    );

export const updateFolder = (folderId: number, name: string) =>
  change(Translator.t('mypilvo.tabsFolder.changedFolderName'), async () => {
    const send = () => create().MyPilvo.updateFolder(folderId, { name });
    return convertFolder((await sendInTurn(`mypilvoFolder/${folderId}`, send)).data.folder);
  });

export const deleteFolder = (folderId: number) =>
  change(Translator.t('mypilvo.tabsFolder.deletedFolder'), () => create().MyPilvo.deleteFolder(folderId));

export const addItemsToFolder = (folderId: number, ids: SavedItemIds) =>
  change(Translator.t('mypilvo.tabsFolder.addedToFolder'), () => create().MyPilvo.addItemsToFolder(folderId, ids));

export const removeItemsFromFolder =
  (folderId: number, items: LightSpot[]): AppThunk<Promise<unknown>> =>
  (dispatch) =>
    dispatch(
      change('フォルダからスポットを削除しました', async () => {
        const reply = await create().MyPilvo.removeItemsFromFolder(folderId, savedItemIds(items));
        dispatch(takeOut([folderScope], items));
        return reply;
      }),
    );

/** The next folder must get neither this one's spots nor its counts, not even late. The applied filters stay. */
export const closeFolder = (): AppThunk<void> => (dispatch) => {
  for (const { actions: list, countName } of [lists.pilvo, lists.visited]) {
    voidRequests(countName);
    dispatch(list.clearRecords());
    dispatch(list.setCount({ count: 0 }));
    dispatch(list.clear());
  }
};
