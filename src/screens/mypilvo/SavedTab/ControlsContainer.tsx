import { useRoute } from '@react-navigation/native';
import { ESearchOrderType } from '@/api/enums';
import type { Folder } from '@/api/operations/myPilvo';
import { positionOf } from '@/api/replies';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { logEvent } from '@/platform/analytics';
import { MypilvoControlButtons } from '@/screens/mypilvo/SavedTab/MypilvoControlButtons';
import { useIsEditing } from '@/screens/mypilvo/shared/useSelectionMode';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { beginSelection, endSelection } from '@/store/savedSpots/thunks';
import { maps } from '@/store/ui/map/slice';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { scopeOf, selectList, selectOrder } from '@/store/ui/mypilvo/selectors';
import { actions } from '@/store/ui/mypilvo/slice';

type Props = { tab: ListName; folder?: Folder; isLoaded: boolean };

export const ControlsContainer = (props: Props) => <MypilvoControlButtons {...useInjection(props)} />;

function useInjection({ tab, folder, isLoaded }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const folderId = folder?.id;
  const { selection } = scopeOf(folderId);
  const list = useAppSelector((state) => selectList(state, { tab, folderId }));
  const isReordered = useAppSelector((state) => selectOrder(state, { tab, folderId }) !== ESearchOrderType.New);
  const first = useAppSelector(({ entities }) => entities.lightSpots[list.recordIds[0] ?? '']);

  const logOnTop = (name: string) => {
    if (!folder) logClick(name, { tab });
  };
  const onPressAddFolder = () => {
    logOnTop('create_folder');
    dispatch(actions.setShowFolderModal(true));
  };

  return {
    // The count starts as 0, and stays so if its request fails: only a list that has come empty bears that out.
    totalCount: list.count > 0 || (isLoaded && !first) ? list.count : undefined,
    filterCount: countFilters(list) + Number(isReordered),
    isEditing: useIsEditing(selection),
    onPressAddFolder: folder ? undefined : onPressAddFolder,
    onPressFilter() {
      logEvent('click_filter', folder ? { tab } : { tab, screen });
      if (folder) navigation.navigate('app/mypilvo/folders/show/filter-main', { type: tab, folder });
      else navigation.navigate('app/mypilvo/filter-main', { type: tab });
    },
    onPressMap() {
      const { genreIds, regionId } = list;
      logEvent('show_map', {
        genre_ids: genreIds.join(','),
        ...(folder
          ? { regionid: regionId, folder_id: folderId, from: 'folder' }
          : { region_id: regionId, tab, screen }),
      });
      // Each field is named, also without a value: the map would keep that of the list shown before.
      dispatch(
        maps.mypilvo.actions.setCondition({ genreIds, regionId: regionId || undefined, filterType: tab, folderId }),
      );
      navigation.navigate('common', { screen: 'mypilvo/map', params: { initialRegion: first && positionOf(first) } });
    },
    onPressCheck() {
      logOnTop('choose_btn');
      dispatch(beginSelection(selection));
    },
    onPressCancelEdit() {
      logOnTop('choose_cancel');
      dispatch(endSelection(selection));
    },
  };
}
