import { LightSpotModelTypeEnum } from '@/api/enums';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { usePlaceChoice } from '@/screens/plan/usePlaceChoice';
import { useAppDispatch } from '@/store/hooks';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import { setPlace } from '@/store/plan/scheduleForm/thunks';
import { placeOfOwnItem, placeOfSuggestion } from '@/store/plan/searchPlaces/places';
import type { PlanSearchSuggestItem } from '@/store/plan/searchPlaces/selectors';
import type { OwnListName } from '@/store/plan/searchPlaces/slice';
import { prepareAreaSearch, prepareStationSearch } from '@/store/plan/searchSpot/thunks';
import type { LightSpot } from '@/store/savedSpots/records';

const isIgspot = ({ modelType }: LightSpot) => modelType === LightSpotModelTypeEnum.Myspot;

/** Every way out of the text search. Spot pages are pushed: returning to one beneath the editor would close the form. */
export function usePresses(shownList: OwnListName) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useAppRoute<'plan/schedule/edit/search-spot'>();
  const { choose, choosePlace } = usePlaceChoice();

  function returnWith(place?: ScheduleFormPlace) {
    if (place) dispatch(setPlace(place));
    navigation.goBack();
  }

  const searchAround = (prepare: ReturnType<typeof prepareAreaSearch>) =>
    choose(
      () => dispatch(prepare),
      () => navigation.navigate('plan/schedule/edit/search-spot/search'),
    );

  const rowEvent = (item: LightSpot) => ({ screen, type: `${shownList}-${isIgspot(item) ? 'igspot' : 'spot'}` });

  return {
    suggestion: {
      onPressChoose(item: PlanSearchSuggestItem) {
        logEvent('click_spot_card', { screen, type: item.type });
        if (item.type === 'search-area') return searchAround(prepareAreaSearch(item.id));
        if (item.type === 'search-station') return searchAround(prepareStationSearch(item.id));
        return choosePlace(() => placeOfSuggestion(item), returnWith);
      },
      onPressSpot(spotId: number) {
        if (!navigation.isFocused()) return;
        logEvent('redirect_spot_detail', { spotId });
        navigation.push('spot/main', { spotId });
      },
    },
    row: {
      onPressAdd: (item: LightSpot) =>
        choosePlace(
          () => placeOfOwnItem(item),
          (place) => {
            if (place) logEvent('click_spot_card_add', { ...rowEvent(item), id: item.id });
            returnWith(place);
          },
        ),
      onPressItem(item: LightSpot) {
        if (!navigation.isFocused()) return;
        logEvent('click_spot_card', { ...rowEvent(item), spot_id: item.id });
        if (isIgspot(item)) navigation.push('igspot/main', { igspotId: item.id });
        else navigation.push('spot/main', { spotId: item.id });
      },
    },
    onPressRegister() {
      logEvent('register_manual');
      navigation.navigate('plan/schedule/edit/manual-spot', { from: 'search' });
    },
  };
}
