import { useState } from 'react';
import type { Folder } from '@/api/operations/myPilvo';
import { useLocalList } from '@/components/lists/useLocalList';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { fetchFolderPage } from '@/store/ui/mypilvo/folders';
import { createFolder } from '@/store/ui/mypilvo/thunks';
import { addItemsToFolder } from '@/store/ui/mypilvoFolder/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

export function useInjection() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'app/mypilvo/folders'>();
  const chosenFor = params?.isEdit ? params : undefined;
  const [showModal, setShowModal] = useState(false);
  const [oneAtATime, isAdding] = useOneAtATime();
  const paged = useLocalList(fetchFolderPage, ({ id }) => id);
  const paging = usePaging({ ...paged, onFailure: (_, error) => AlertHelper.showError(error) });

  /** Says whether it worked. The spots go into one folder: while they do, another one is ignored, be it new or not. */
  async function addSpotsToFolder({ id }: Folder, { spotIds, igspotIds, callback }: NonNullable<typeof chosenFor>) {
    let isAdded = false;
    await oneAtATime(async () => {
      isAdded = !!(await dispatch(addItemsToFolder(id, { spot_ids: spotIds, igspot_ids: igspotIds })));
      if (!isAdded) return;
      callback?.();
      navigation.goBackIfHere();
    });
    return isAdded;
  }

  async function handleOnFolderNameSubmit(name: string, close: () => void) {
    const folder = await dispatch(createFolder(name));
    close();
    if (folder) logEvent('created_folder', { name });
    if (folder && !chosenFor) AlertHelper.show('info', Translator.t('mypilvo.tabsFolder.createdFolder'));
    // Also where no answer came or the spots didn't get in: a folder that isn't shown would be made a second time.
    if (!folder || !chosenFor || !(await addSpotsToFolder(folder, chosenFor))) void paging.reload();
  }

  return {
    isEdit: !!chosenFor,
    isAdding,
    paging,
    folders: paged.list.items,
    modal: { visible: showModal, onSubmit: handleOnFolderNameSubmit, onClose: () => setShowModal(false) },
    // Once the spots are in, the screen closes, and would take the dialog along.
    handleOnClickCreateFolder: () => setShowModal(!isAdding),
    handleOnClickBack: () => navigation.goBack(),
    handleOnClickCard(folder: Folder) {
      if (chosenFor) return void addSpotsToFolder(folder, chosenFor);
      logEvent('click_folder', { folder_id: folder.id });
      navigation.navigate('app/mypilvo/folders/show', { folder, callback: paging.reload });
    },
  };
}
