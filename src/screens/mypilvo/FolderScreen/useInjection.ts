import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import type { MypilvoParams } from '@/navigation/routes/mypilvo';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useChangeCount } from '@/screens/mypilvo/parts/useChangeCount';
import { useSelectionMode } from '@/screens/mypilvo/shared/useSelectionMode';
import { useAppDispatch } from '@/store/hooks';
import { folderScope } from '@/store/ui/mypilvo/selectors';
import { closeFolder, deleteFolder, updateFolder } from '@/store/ui/mypilvoFolder/thunks';
import { useOneAtATime } from '@/utils/useOneAtATime';

export type FolderParams = MypilvoParams['app/mypilvo/folders/show'];

export function useInjection({ folder, callback }: FolderParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const showSheet = useActionSheet();
  const [oneAtATime, isDeleting] = useOneAtATime();
  const [name, setName] = useState(folder.name);
  const [isFolderModalVisible, setFolderModalVisible] = useState(false);
  const [removals, setRemovals] = useState(0);
  const changes = useChangeCount('isChangedMypilvoSpots');

  useEffect(() => () => void dispatch(closeFolder()), [dispatch]);

  const remove = () =>
    oneAtATime(async () => {
      await dispatch(deleteFolder(folder.id));
      callback?.();
      navigation.goBackIfHere();
      logEvent('folder__removed_folder', { folder_id: folder.id, screen });
    });

  function confirmDelete() {
    logEvent('confirm_remove_folder', { screen });
    showSheet([{ text: Translator.t('mypilvo.folders.deleteFolder'), destructive: true, onPress: remove }], {
      title: Translator.t('mypilvo.folders.confirmDeleteFolder'),
    });
  }

  function askForName() {
    logEvent('rename_folder', { screen });
    setFolderModalVisible(true);
  }

  async function onSubmitFolderName(wanted: string, close: () => void) {
    const renamed = await dispatch(updateFolder(folder.id, wanted));
    close();
    logEvent('renamed_folder', { folder_id: folder.id, name: wanted, screen });
    if (!renamed) return;
    setName(renamed.name);
    callback?.();
  }

  return {
    name,
    isDeleting,
    isEditing: useSelectionMode(folderScope.selection),
    list: { reloadOn: changes + removals },
    modal: {
      visible: isFolderModalVisible,
      initialValue: name,
      onClose: () => setFolderModalVisible(false),
      onSubmit: onSubmitFolderName,
    },
    onPressBack: () => navigation.goBack(),
    onPressEdit() {
      logEvent('folder__onclick_edit', { screen });
      showSheet([
        { text: Translator.t('mypilvo.folders.changeFolderName'), onPress: askForName },
        { text: Translator.t('mypilvo.folders.deleteFolder'), destructive: true, onPress: confirmDelete },
      ]);
    },
    onTabChange: (tab: string) => logEvent('tab_change', { tab, screens: 'folder', screen }),
    onRemoved() {
      setRemovals((before) => before + 1);
      callback?.();
    },
  };
}
