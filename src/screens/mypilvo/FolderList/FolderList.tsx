import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { FolderIcon } from '@/components/icons';
import { PagedList } from '@/components/lists/PagedList';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { FolderCard } from '@/screens/mypilvo/FolderList/FolderCard';
import { useInjection } from '@/screens/mypilvo/FolderList/useInjection';
import { FolderHeaderBar } from '@/screens/mypilvo/parts/FolderHeaderBar';
import { FolderModal } from '@/screens/mypilvo/parts/FolderModal';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** All folders: to open one, or to choose one for the ticked spots. */
export const FolderList = () => {
  const { isEdit, isAdding, paging, folders, modal, handleOnClickCard, handleOnClickCreateFolder, handleOnClickBack } =
    useInjection();
  return (
    <Page
      header={
        <FolderListHeader
          isEdit={isEdit}
          onClickBack={handleOnClickBack}
          onClickCreateFolder={handleOnClickCreateFolder}
        />
      }
      footer={isEdit && <CreateFolderToolbar onPressCreateFolder={handleOnClickCreateFolder} />}
    >
      <PagedList
        paging={paging}
        items={folders}
        columns={2}
        gap={19}
        rowGap={17}
        inset={16}
        keyOf={({ id }) => id}
        renderItem={(item) => <FolderCard item={item} onClick={handleOnClickCard} />}
        header={<View style={styles.margin} />}
        footer={<View style={styles.margin} />}
        placeholder={null}
      />
      <LoadingOverlay visible={isAdding} />
      <FolderModal {...modal} />
    </Page>
  );
};

type HeaderProps = { isEdit: boolean; onClickBack: () => void; onClickCreateFolder: () => void };

const FolderListHeader = ({ isEdit, onClickBack, onClickCreateFolder }: HeaderProps) => (
  <FolderHeaderBar
    title={Translator.t(isEdit ? 'mypilvo.tabsFolder.selectFolderToSave' : 'mypilvo.tabsFolder.folderList')}
    onClickBack={isEdit ? undefined : onClickBack}
    right={
      <Touchable hitSlop={12} style={styles.row} onPress={isEdit ? onClickBack : onClickCreateFolder}>
        {!isEdit && <FolderIcon style={styles.icon} />}
        <Text color="GREY_800" style={styles.word}>
          {isEdit ? Translator.t('general.btn.cancel') : '作成'}
        </Text>
      </Touchable>
    }
  />
);

const CreateFolderToolbar = ({ onPressCreateFolder }: { onPressCreateFolder: () => void }) => (
  <View style={[styles.toolbar, { paddingBottom: useSafeAreaInsets().bottom }]}>
    <Touchable style={[styles.row, styles.create]} onPress={onPressCreateFolder}>
      <FolderIcon style={styles.icon} />
      <Text type="Sys/Headline3" color="GREY_900">
        {Translator.t('mypilvo.tabsFolder.createdNewFolder')}
      </Text>
    </Touchable>
  </View>
);

const styles = createStyle({
  margin: { height: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { color: Color.GREY_700 },
  word: { fontSize: 13 },
  toolbar: { borderTopWidth: 1, borderColor: Color.GREY_200 },
  create: { justifyContent: 'center', height: 66 },
});
