import { useLocating } from '@/components/lists/useHere';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useResetPrevScreen } from '@/components/navigation/useResetPrevScreen';
import { Translator } from '@/i18n/Translator';
import { SortControl } from '@/screens/plan/SearchSpotResult/SortControl';
import { toCardItem } from '@/screens/plan/spotResults/cardItem';
import { SpotResultsPage } from '@/screens/plan/spotResults/SpotResultsPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import { setPlace } from '@/store/plan/scheduleForm/thunks';
import { selectTitle } from '@/store/plan/searchSpot/selectors';
import { actions } from '@/store/plan/searchSpot/slice';
import { search, setCurrentPosition } from '@/store/plan/searchSpot/thunks';
import { getDisplayDistance } from '@/utils/distance';

/** The spots around an area or a station. The one that is added becomes the editor's place. */
export const SearchSpotResult = () => {
  const { onChosen, ...page } = useInjection();
  return (
    <SpotResultsPage
      {...page}
      actions={actions}
      sort={<SortControl reload={page.paging.reload} />}
      filterRoute="plan/schedule/edit/search-spot/filter-main"
      choice={{ text: Translator.t('plan.addSched.selectMySpot.addThisSpot'), onChosen }}
    />
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const resetPrevScreen = useResetPrevScreen();
  const results = useAppSelector(({ plan }) => plan.searchSpot);
  const paging = usePaging({ list: results, load: (page) => dispatch(search(page)) });
  useLocating(paging.loading, () => dispatch(setCurrentPosition()));

  return {
    title: useAppSelector(selectTitle),
    results,
    items: useCardItems(),
    paging,
    onChosen: (place?: ScheduleFormPlace) => {
      if (place) dispatch(setPlace(place));
      // Returns to the editor, skipping the text search.
      resetPrevScreen();
      navigation.goBack();
    },
  };
};

function useCardItems() {
  const { items, latitude, longitude } = useAppSelector(({ plan }) => plan.searchSpot);
  const stations = useAppSelector(({ entities }) => entities.stations);
  return items.map((spot) => {
    const distance = getDisplayDistance({ latitude, longitude }, spot);
    const station = stations[spot.station_id ?? 0]?.name ?? '';
    const place = distance ? `${Translator.t('general.text.fromHere', { distance })} / ${station}` : station;
    return toCardItem(spot, 300, place);
  });
}
