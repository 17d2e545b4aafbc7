/*
 * Shows the title of the current search between a back button and a map button. The title and the
 * conditions are read from the search state; a press on the map button carries the conditions and
 * the first result over to the map. The way back is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { MapLineIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { maps } from '@/store/ui/map/slice';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import { selectSpotSearch, selectSpotSearchTitle } from '@/store/ui/search/selectors';

export const SearchResultListPageHeader = ({ onClickBack }: { onClickBack: () => void }) => {
  const { title, stationName, onPressMap } = useInjection();
  // The 800 m note shows when the search has a station name; an empty or missing name leaves the
  // title alone. The title may shrink and is cut to one line, while the note has flexShrink 0 and
  // keeps its width.
  return (
    <RowColumn style={styles.bar}>
      <BackButton onPress={onClickBack} />
      {/* Two texts, so that a long title gives way and the note stays. */}
      <RowColumn style={styles.titles}>
        <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {!!stationName && (
          <Text type="Sys/Caption" color="GREY_700" style={styles.note}>
            {Translator.t('plan.addSched.selectMySpot.around800m')}
          </Text>
        )}
      </RowColumn>
      <HeaderButton Icon={MapLineIcon} label={Translator.t('general.term.map')} onPress={onPressMap} />
    </RowColumn>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const title = useAppSelector(selectSpotSearchTitle);
  const { stationName, items, isPremium, genreIds, isOpenNow, googleMapRating } = useAppSelector(selectSpotSearch);

  // The order matters: the map's condition is set first, so it is already in the store when the
  // marker search is dispatched or the map opens.
  const onPressMap = () => {
    logEvent('click_map');
    dispatch(maps.standard.actions.setCondition({ genreIds, isOpenNow, googleMapRating }));
    const [first] = items;
    // Without a place to move to, the map searches where it is.
    if (!first) dispatch(searchMarkersByBBox.standard());
    // Stays undefined when there are no results, and the map is then opened without an item. The
    // key is built from the id, so spot 12 gives 'spot_12'.
    const item = first && {
      id: first.id,
      key: `spot_${first.id}`,
      type: 'search-result-list',
      latitude: first.latitude,
      longitude: first.longitude,
      gm_place_id: first.gm_place_id,
    };
    // isShowAll is the exact opposite of isPremium, so the two must be changed together.
    navigation.navigate('app/map', { screen: 'app/map/main', params: { item, isShowAll: !isPremium, isPremium } });
  };
  return { title, stationName, onPressMap };
};

const styles = StyleSheet.create({
  bar: { gap: 12, minHeight: 40, paddingHorizontal: 16 },
  titles: { flex: 1, justifyContent: 'center' },
  title: { flexShrink: 1 },
  note: { flexShrink: 0 },
});
