/*
 * Draws the row above the map: filter chips that scroll sideways, three icon buttons, and the
 * place search modal. Presses on the chips and on the clock button change the map's slice of the
 * store and then start a marker search, which takes no arguments and so depends on the store being
 * changed first. The filter button opens the condition screen instead. Places picked in the modal
 * move the camera through mapRef, and the search that follows depends on the platform's mapRules.
 */
import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { ClockIcon, FilterIcon, SearchLineIcon, type IconProps } from '@/components/icons';
import { regionAround } from '@/components/map/MapArea';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { RowColumn } from '@/components/RowColumn';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { mapRules } from '@/platform/mapRules';
import { OrderConditionModal } from '@/screens/map/PlaceSearch/OrderConditionModal';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { FilterChip } from '@/screens/map/StandardMap/FilterChip';
import { SPOT_SPAN } from '@/screens/map/StandardMap/useGivenPlace';
import { useSearchAfterMove } from '@/screens/map/StandardMap/useSearchAfterMove';
import { MapFilterTypes } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { maps } from '@/store/ui/map/slice';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import { Color } from '@/theme/colors';
import { AlertHelper } from '@/utils/AlertHelper';
import type { Coordinates } from '@/utils/coordinates';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * The type is both the value stored as the filter and the end of the logged event name. The label
 * is a translation key, looked up at each render.
 */
const chips = [
  [MapFilterTypes.premium, 'general.term.premiumSpot'],
  [MapFilterTypes.pilvo, 'general.term.wantToGo'],
  [MapFilterTypes.visited, 'general.term.visited'],
] as const;

export const MapFilterControlButtons = ({ mapRef }: { mapRef: MapRef }) => {
  const { filterType, isOpenNow, isFiltered, onPressChip, onPressOpenNow, onPressFilter } = useInjection();
  // onPressSearch belongs to the icon button, while everything else the hook returns is passed on
  // to the modal as its props.
  const { onPressSearch, ...placeSearch } = usePlaceSearchMoves(mapRef);
  return (
    <RowColumn style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map(([type, label]) => (
          <FilterChip
            key={type}
            label={Translator.t(label)}
            checked={type === filterType}
            onPress={() => onPressChip(type)}
          />
        ))}
      </ScrollView>
      <RowColumn style={styles.buttons}>
        <Gradient colors={['rgba(255, 255, 255, 0)', Color.GREY_50]} sideways style={styles.fade} />
        <IconButton
          Icon={SearchLineIcon}
          label={Translator.t('search.searchTop.areaStationSpotName')}
          onPress={onPressSearch}
        />
        <IconButton
          Icon={ClockIcon}
          label={Translator.t('search.text.openNow')}
          selected={isOpenNow}
          onPress={onPressOpenNow}
        />
        <IconButton
          Icon={FilterIcon}
          label={Translator.t('general.term.filter')}
          selected={isFiltered}
          onPress={onPressFilter}
        />
      </RowColumn>
      <OrderConditionModal {...placeSearch} />
    </RowColumn>
  );
};

/**
 * Takes Icon out and gives the rest to Touchable. Because the props are spread after style, a
 * style passed in would replace the button's own, not add to it. The selected flag reaches
 * Touchable and also colours the icon.
 */
const IconButton = ({ Icon, ...props }: TouchableProps & { Icon: ComponentType<IconProps> }) => (
  <Touchable style={styles.button} {...props}>
    <Icon style={[styles.icon, props.selected && styles.active]} />
  </Touchable>
);

const { actions } = maps.standard;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const [oneAtATime] = useOneAtATime();
  const { filterType, isOpenNow, genreIds, googleMapRating } = useAppSelector(({ ui }) => ui.map.standard);

  // isFiltered looks at genres and rating alone. The bus stop switches sit on the same condition
  // screen but don't light the button.
  return {
    filterType,
    isOpenNow,
    isFiltered: genreIds.length > 0 || !!googleMapRating,
    // Pressing the chip that is already on clears the filter: with premium set, premium stores
    // undefined and visited stores visited. The search's promise is returned so that oneAtATime
    // receives the whole run, not just the dispatch.
    onPressChip: (type: MapFilterTypes) =>
      oneAtATime(() => {
        logClick(`filter_${type}`);
        dispatch(actions.setFilterType(type === filterType ? undefined : type));
        return dispatch(searchMarkersByBBox.standard());
      }),
    // isOpenNow here is the value from the render that was pressed, and it stays the old one even
    // after the dispatch and the await. So !isOpenNow means "just switched on" throughout: from
    // false, true is logged and stored and the notice appears if the search worked; from true, the
    // notice is skipped.
    onPressOpenNow: () =>
      oneAtATime(async () => {
        logEvent('click_open_now', { page: 'map', value: !isOpenNow });
        dispatch(actions.setIsOpenNow(!isOpenNow));
        const worked = await dispatch(searchMarkersByBBox.standard());
        if (worked && !isOpenNow) AlertHelper.show('info', Translator.t('search.text.displayingSpots'));
      }),
    onPressFilter() {
      logClick('filter');
      navigation.navigate('app/map/condition');
    },
  };
};

/** In degrees: a quarter of a town. */
const PLACE_SPAN = 0.02;

/**
 * Keeps the modal's visibility and turns its picks into camera moves. mapRef.current is null until
 * the map is drawn, hence the optional calls.
 */
function usePlaceSearchMoves(mapRef: MapRef) {
  const dispatch = useAppDispatch();
  const logClick = useClickLog();
  const { searchIn, searchUnlessMoved } = useSearchAfterMove();
  const [isShowSearch, setShowSearch] = useState(false);

  return {
    visible: isShowSearch,
    onPressSearch() {
      logClick('search', { action: 'open' });
      setShowSearch(true);
    },
    onClose() {
      logClick('search', { action: 'close' });
      setShowSearch(false);
    },
    // The wide span suits an area or a station. A search is timed here just where mapRules has
    // timedSearches; elsewhere the handler for the visible box in StandardMapContainer can search
    // when the move ends. The modal's visibility isn't changed here.
    onMoveMap(place: Coordinates) {
      mapRef.current?.animateToRegion(regionAround(place, PLACE_SPAN), { duration: 100 });
      if (mapRules.timedSearches) searchIn(mapRules.timedSearches.afterPlaceSearch);
    },
    // A picked spot switches the chip to premium, moves in close, becomes the selected marker and
    // closes the modal.
    onClickSuggest(spot: Coordinates, key: string) {
      dispatch(actions.setFilterType(MapFilterTypes.premium));
      mapRef.current?.animateToRegion(regionAround(spot, SPOT_SPAN));
      // searchUnlessMoved notes the stored box at this moment, so it has to run before the move
      // ends and a new box is stored. Called later, it would take the new box for the old one and
      // search a second time.
      if (mapRules.searchesAfterMove) searchUnlessMoved();
      dispatch(actions.setSelectedKey(key));
      setShowSearch(false);
    },
  };
}

const styles = StyleSheet.create({
  row: { height: 48 },
  chips: { alignItems: 'center', gap: 8, height: 48, paddingLeft: 12, paddingRight: 16 },
  buttons: { paddingRight: 6 },
  fade: { position: 'absolute', top: 0, bottom: 0, left: -16, width: 16, pointerEvents: 'none' },
  button: { alignItems: 'center', justifyContent: 'center', width: 36, height: 48 },
  icon: { width: 20, height: 20, color: Color.GREY_700 },
  active: { color: Color.CORAL_400 },
});
