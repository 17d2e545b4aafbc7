import { Touchable } from '@/components/buttons/Touchable';
import { DotsVerticalIcon } from '@/components/icons';
import { TabFrame } from '@/components/lists/TabFrame';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { EmptyView } from '@/screens/mypilvo/FolderScreen/EmptyView';
import { MypilvoFolderTabBar } from '@/screens/mypilvo/parts/MypilvoTabBar';
import { useInjection, type FolderParams } from '@/screens/mypilvo/FolderScreen/useInjection';
import { FolderHeaderBar } from '@/screens/mypilvo/parts/FolderHeaderBar';
import { FolderModal } from '@/screens/mypilvo/parts/FolderModal';
import { SavedTab } from '@/screens/mypilvo/SavedTab/SavedTab';
import { BulkActions } from '@/screens/mypilvo/selection/BulkActions';
import { Color } from '@/theme/colors';

export const FolderScreen = () => {
  const { params } = useAppRoute<'app/mypilvo/folders/show'>();
  return <OpenFolder key={params.folder.id} {...params} />;
};

const OpenFolder = (params: FolderParams) => {
  const { name, isDeleting, isEditing, list, modal, onPressBack, onPressEdit, onTabChange, onRemoved } =
    useInjection(params);
  return (
    <Page
      header={
        <FolderScreenHeader title={name} isEditing={isEditing} onClickBack={onPressBack} onClickEdit={onPressEdit} />
      }
      overlay={<BulkActions folderId={params.folder.id} onRemoved={onRemoved} onAdded={params.callback} />}
    >
      <TabFrame
        tabs={(['pilvo', 'visited'] as const).map((tab) => ({
          name: tab,
          content: <SavedTab tab={tab} folder={params.folder} empty={<EmptyView />} {...list} />,
        }))}
        renderBar={(bar) => <MypilvoFolderTabBar {...bar} />}
        onTabChange={onTabChange}
      />
      <LoadingOverlay visible={isDeleting} />
      <FolderModal {...modal} />
    </Page>
  );
};

type HeaderProps = { title: string; isEditing: boolean; onClickBack: () => void; onClickEdit: () => void };

const FolderScreenHeader = ({ isEditing, onClickEdit, ...bar }: HeaderProps) => (
  <FolderHeaderBar
    {...bar}
    numberOfLines={1}
    right={
      <Touchable label={Translator.t('a11y.folderMenu')} disabled={isEditing} hitSlop={10} onPress={onClickEdit}>
        <DotsVerticalIcon style={{ color: isEditing ? Color.GREY_400 : Color.GREY_700 }} />
      </Touchable>
    }
  />
);
