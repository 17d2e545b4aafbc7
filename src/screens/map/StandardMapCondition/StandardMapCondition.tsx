/*
 * Shows the map's filter screen, with genres, a rating and two bus stop switches. It edits a copy
 * of the stored condition, held in local state, so the map doesn't change while the user is
 * choosing. All edits go through change, which logs the press and merges the new fields into the
 * copy. Saving writes the copy to the store, starts a search and leaves the screen; leaving in
 * another way drops the copy.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/forms/CheckBox';
import { ScheduleBusIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { ClearSaveButton } from '@/screens/search/shared/ClearSaveButton';
import { FilterGenreSelectPanel } from '@/screens/search/shared/FilterGenreSelectPanel';
import { FilterGoogleMapRatingPanel } from '@/screens/search/shared/FilterGoogleMapRatingPanel';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import type { GenreSectionsProps } from '@/screens/search/shared/GenreSections';
import { LeftCloseHeader } from '@/screens/search/shared/LeftCloseHeader';
import { withGenres, type GoogleMapRating } from '@/store/filter/genreSteps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { maps, type MapCondition } from '@/store/ui/map/slice';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import { Color } from '@/theme/colors';
import { toggleKeyFromArray } from '@/utils/lists';

/**
 * The field names both the switch in the copy and the one in the store. With "as const" it keeps
 * its literal type, so copy[bus.field] is known to be a boolean.
 */
const buses = [
  { field: 'qorvanBus', text: 'map.filter.silunaCity', event: 'check_qorvan_bus' },
  { field: 'veloraBus', text: 'map.filter.veloraDralleIsland', event: 'check_velora_bus' },
] as const;

export const StandardMapCondition = () => {
  const { copy, genrePanel, onPressRating, onPressBus, onPressClear, onPressSave } = useInjection();
  return (
    <Page
      scroll
      header={<LeftCloseHeader title={Translator.t('general.term.filter')} />}
      footer={<ClearSaveButton onPressClear={onPressClear} onPressSave={onPressSave} />}
      style={styles.body}
    >
      <FilterGenreSelectPanel {...genrePanel} />
      <FilterGoogleMapRatingPanel googleMapRating={copy.googleMapRating} onPressGoogleMapRating={onPressRating} />
      <FilterPanel icon={<ScheduleBusIcon style={styles.bus} />} title={Translator.t('map.filter.busStopIndication')}>
        <View style={styles.boxes}>
          {buses.map((bus) => (
            <CheckBox
              key={bus.field}
              checked={copy[bus.field]}
              text={Translator.t(bus.text)}
              onClick={() => onPressBus(bus)}
            />
          ))}
        </View>
      </FilterPanel>
    </Page>
  );
};

/**
 * The chip and the open now switch are set on the map itself, so they are kept out of the copy and
 * clearing here doesn't touch them.
 */
type Copy = Omit<MapCondition, 'filterType' | 'isOpenNow'>;

/**
 * Names every field of Copy, rating included, because change merges: a field left out would
 * survive the clearing.
 */
const cleared: Copy = { genreIds: [], googleMapRating: undefined, qorvanBus: false, veloraBus: false };

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const applied = useAppSelector(({ ui }) => ui.map.standard);
  // The function runs on the first render only, so later changes in the store don't reach a copy
  // that is being edited.
  const [copy, setCopy] = useState((): Copy => {
    const { genreIds, googleMapRating, qorvanBus, veloraBus } = applied;
    return { genreIds, googleMapRating, qorvanBus, veloraBus };
  });
  const { genreIds } = copy;

  // Merges into the copy of the current render, not into the latest state. One press must
  // therefore make one call with all its fields, since a second call from the same render would
  // undo the first.
  const change = (fields: Partial<Copy>, ...event: Parameters<typeof logClick>) => {
    logClick(...event);
    setCopy({ ...copy, ...fields });
  };
  // Takes the state before the press and gives the action the press performs: a genre that is
  // already selected logs "off".
  const actionOn = (isOn: boolean) => (isOn ? 'off' : 'on');

  // An empty list of genres stands for all of them, which is why onPressAll stores [] and
  // isFiltered on the map counts it as no filter.
  const genrePanel: GenreSectionsProps = {
    selectedIds: genreIds,
    onPressAll: () => change({ genreIds: [] }, 'genre_all'),
    onPressItem: ({ id }) =>
      change({ genreIds: toggleKeyFromArray(genreIds, id) }, 'genre_select', {
        genre_id: id,
        action: actionOn(genreIds.includes(id)),
      }),
    onPressAllItem: (ids, section) => change({ genreIds: withGenres(genreIds, ids) }, 'genre_section_all', { section }),
    // Removes the given ids and keeps the rest: [1, 4, 9] without [4, 9] leaves [1].
    onDeleteGenres: (ids, section) =>
      change({ genreIds: genreIds.filter((id) => !ids.includes(id)) }, 'genre_section_clear', { section }),
  };

  return {
    copy,
    genrePanel,
    // No rating is undefined in the copy but 0 in the log, here and on saving.
    onPressRating: ({ value }: { value: GoogleMapRating }) =>
      change({ googleMapRating: value }, 'googlemap_rating', { value: value ?? 0 }),
    onPressBus: ({ field, event }: (typeof buses)[number]) =>
      change({ [field]: !copy[field] }, event, { action: actionOn(copy[field]) }),
    // Resets the copy alone. The map keeps its filters until the user saves.
    onPressClear: () => change(cleared, 'clear'),
    onPressSave() {
      logClick('save', {
        genre_ids: genreIds.join(','),
        googlemap_rating: copy.googleMapRating ?? 0,
        is_velora_bus: copy.veloraBus,
        is_qorvan_bus: copy.qorvanBus,
      });
      // The condition must be stored before the search, which is given no arguments. The search
      // isn't awaited, so the screen closes at once and the map shows the result when it comes.
      dispatch(maps.standard.actions.setCondition(copy));
      dispatch(searchMarkersByBBox.standard());
      navigation.goBackIfHere();
    },
  };
};

const styles = StyleSheet.create({
  body: { gap: 32, paddingTop: 16, paddingBottom: 32 },
  bus: { width: 18, height: 18, color: Color.ORIENTAL_BLUE_700 },
  boxes: { gap: 16 },
});
