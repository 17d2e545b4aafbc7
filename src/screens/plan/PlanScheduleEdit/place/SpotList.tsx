/*
 * Shows the place section of the form in one of three states: an invitation to search, a card for
 * a known place, or the fields of a manual one. The hook below supplies the place from the store
 * and the handlers for presses. Those handlers log the press and then navigate or ask, and the
 * place changes here only after the user confirms clearing it.
 */
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { Section } from '@/screens/plan/PlanScheduleEdit/form/Section';
import { ManualSpotCard } from '@/screens/plan/PlanScheduleEdit/place/ManualSpotCard';
import { EmptyPlace, PlaceCard, type KnownPlace } from '@/screens/plan/PlanScheduleEdit/place/PlaceCard';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { setPlace } from '@/store/plan/scheduleForm/thunks';

/** Where the item happens. */
export const SpotList = () => {
  const { place, onPressSearch, onPressPlace, onPressClear } = useInjection();
  const clear = (
    <Touchable hitSlop={10} onPress={onPressClear}>
      <Text type="Sys/Caption-Emphasis" color="GREY_700">
        {Translator.t('general.btn.clear')}
      </Text>
    </Touchable>
  );
  // The clear button is offered for all kinds of place, and goes away with the place itself.
  return (
    <Section title="general.term.spot" right={place && clear}>
      {!place && <EmptyPlace onPress={onPressSearch} />}
      {place?.type === 'manual' && <ManualSpotCard place={place} />}
      {place && place.type !== 'manual' && <PlaceCard place={place} onPress={() => onPressPlace(place)} />}
    </Section>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const planId = useField('planId');

  // Runs from the confirming button of the dialog. `setPlace` without an argument empties the
  // place, and the flag then records that it was removed by hand. The "execute" event pairs with
  // the "click" logged when the dialog opens, so cancelled attempts can be told apart.
  function clear() {
    logEvent('sched_place_clear', { name: 'execute' });
    dispatch(setPlace());
    dispatch(actions.setIsDeletePlace(true));
  }

  return {
    place: useField('place'),
    onPressSearch() {
      logEvent('choise_spot', { type: 'search' });
      navigation.navigate('plan/schedule/edit/search-spot', { planId });
    },
    // Manual places can't get here, as the type excludes them, so the last branch is a station. It
    // needs `latLng` as well, because its page is a map, while the other two pages take an id
    // alone.
    onPressPlace(place: KnownPlace) {
      const { type, id, name } = place;
      logEvent('click_spot', { type });
      // Pushed: a spot's page may be open beneath the editor, and returning to it would close the form.
      if (type === 'spot') navigation.push('spot/main', { spotId: id });
      else if (type === 'igspot') navigation.push('igspot/main', { igspotId: id });
      else navigation.navigate('plan/schedule/edit/station-map', { id, name, latLng: place.latLng });
    },
    onPressClear() {
      logEvent('sched_place_clear', { name: 'click' });
      alert(Translator.t('plan.addSched.spot.confirmClear'), '', [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: Translator.t('general.btn.clear'), onPress: clear },
      ]);
    },
  };
};
