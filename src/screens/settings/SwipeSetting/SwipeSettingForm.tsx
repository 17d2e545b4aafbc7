import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { GenreSections } from '@/screens/search/shared/GenreSections';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { DistanceSlider } from '@/screens/settings/SwipeSetting/DistanceSlider';
import { GoogleMapRatingPanel } from '@/screens/settings/SwipeSetting/GoogleMapRatingPanel';
import { CurrentRegionButton, SwipeSettingAreaSelector } from '@/screens/settings/SwipeSetting/regionControls';
import { SwipeSettingBar } from '@/screens/settings/SwipeSetting/SwipeSettingBar';
import { feedNames } from '@/store/discovery/selectors';
import { actions } from '@/store/discovery/slice';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Edits the conditions of one feed at a time; the others keep their edits meanwhile. */
export const SwipeSettingForm = () => {
  const { feed, genres, rating, onPressReset } = useInjection();
  return (
    <>
      <Text type="Sys/Body3" color="GREY_900" textAlign="center">
        {Translator.t('settings.swipe.selectEither')}
      </Text>
      <SwipeSettingBar />
      {feed === 'geometry' && <DistanceSlider />}
      {feed === 'currentRegion' && <CurrentRegionButton />}
      <View style={styles.filters}>
        <RowColumn style={styles.heading}>
          <Text role="heading" type="Sys/Headline3" color="GREY_900">
            {Translator.t('settings.swipe.moreFilter')}
          </Text>
          <Touchable hitSlop={10} onPress={onPressReset}>
            <Text type="Sys/Caption" color="CORAL_400">
              {Translator.t('settings.swipe.resetCondition')}
            </Text>
          </Touchable>
        </RowColumn>
        <RowGroup key={feed}>
          <GenreSections {...genres} style={styles.genres} />
        </RowGroup>
      </View>
      <GoogleMapRatingPanel {...rating} />
      {feed === 'currentRegion' && <SwipeSettingAreaSelector />}
    </>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const searchType = useAppSelector(({ discovery }) => discovery.basic.tempSearchType);
  const feed = feedNames[searchType];
  const filter = useAppSelector(({ discovery }) => discovery[feed].filter);
  const edit = actions[feed];
  return {
    feed,
    genres: {
      selectedIds: filter.tempGenreIds,
      onPressAll: () => dispatch(edit.setAllGenreId()),
      onPressItem: ({ id }: { id: number }) => dispatch(edit.setGenreId(id)),
      onPressAllItem: (ids: number[]) => dispatch(edit.setGenres(ids)),
      onDeleteGenres: (ids: number[]) => dispatch(edit.deleteGenres(ids)),
    },
    rating: {
      googleMapRating: filter.tempGoogleMapRating,
      onPressGoogleMapRating: (value: GoogleMapRating) => dispatch(edit.setGoogleMapRating(value)),
    },
    onPressReset() {
      logEvent('reset_discovery_condition', { search_type: searchType });
      dispatch(edit.clear());
    },
  };
};

const styles = StyleSheet.create({
  filters: { gap: 8, marginTop: 8 },
  heading: { justifyContent: 'space-between' },
  genres: { paddingVertical: 16 },
});
