import { useRoute } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CloseCircleIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { HistoryRow } from '@/screens/search/SearchCondition/HistoryRow';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
import { ratingLabel } from '@/store/filter/labels';
import { askToRemoveHistory } from '@/screens/search/shared/askToRemoveHistory';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { actions } from '@/store/searchHistories/slice';
import { actions as spotSearch } from '@/store/ui/search/slice';
import { actions as suggest } from '@/store/ui/searchSuggest/slice';
import { Color } from '@/theme/colors';

/** Earlier searches, to be run again. Nothing while there are none. */
export const SearchHistory = () => {
  const { rows, onPressRow, onRemove, onPressRemoveAll } = useInjection();
  if (rows.length === 0) return null;
  return (
    <FilterPanel
      edgeToEdge
      title={Translator.t('search.searchSpot.searchHistory')}
      style={styles.block}
      aside={
        <>
          <Text type="Sys/Caption" color="GREY_700" style={styles.caption}>
            {Translator.t('search.searchCondition.history.maxLength')}
          </Text>
          <Touchable label={Translator.t('a11y.clearHistory')} hitSlop={12} onPress={onPressRemoveAll}>
            <CloseCircleIcon style={styles.icon} />
          </Touchable>
        </>
      }
    >
      {rows.map((row) => (
        <HistoryRow key={row.key} label={row.label} onPress={() => onPressRow(row)} onRemove={() => onRemove(row)} />
      ))}
    </FilterPanel>
  );
};

/** A name that the master data lacks is left out. */
const selectRows = createSelector(
  [
    (state: RootState) => state.searchHistories.histories,
    (state: RootState) => state.entities.regions,
    (state: RootState) => state.entities.areas,
    (state: RootState) => state.entities.genres,
  ],
  (histories, regions, areas, genres) =>
    histories.map((entry) => {
      const areaLabels = (entry.areaIds ?? []).map((id) => areas[id]?.name ?? '');
      const names = [
        entry.freeText,
        ...(entry.regionId ? [regions[entry.regionId]?.name] : areaLabels),
        ...(entry.genreIds ?? []).map((id) => genres[id]?.name),
        ratingLabel(entry.googleMapRating),
      ];
      return { ...entry, areaLabels, label: names.filter(Boolean).join(', ') || Translator.t('general.term.all') };
    }),
);

type Row = ReturnType<typeof selectRows>[number];

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const rows = useAppSelector(selectRows);

  const searchAgain = ({ freeText: name, regionId, genreIds = [], areaIds = [], areaLabels, ...row }: Row) => {
    const googleMapRating = row.googleMapRating as GoogleMapRating;
    logEvent('click_history', {
      type: 'any',
      screen,
      freeword: name,
      region_id: regionId,
      genre_ids: genreIds.join(','),
      area_ids: areaIds.join(','),
      google_map_rating: googleMapRating,
    });
    dispatch(spotSearch.prepareHistorySearch({ name, regionId, genreIds, areaIds, areaLabels, googleMapRating }));
    navigation.navigate('app/search/result-list', {});
  };

  const removeAll = () => {
    logEvent('remove_all_history');
    dispatch(actions.removeAllHistory());
  };

  return {
    rows,
    onPressRow(row: Row) {
      if (!row.freeText || row.areaIds || row.genreIds || row.regionId) return searchAgain(row);
      // A bare text may have been meant for spots or for playlists: it goes back into the box.
      logEvent('click_history', { type: 'freeword', freeword: row.freeText, screen });
      dispatch(suggest.setSuggestSearchText(row.freeText));
    },
    onRemove({ key }: Row) {
      logEvent('remove_history', { screen });
      dispatch(actions.removeHistory(key));
    },
    onPressRemoveAll() {
      logClick('remove_all_histories');
      askToRemoveHistory(removeAll);
    },
  };
};

const styles = StyleSheet.create({
  block: { gap: 4 },
  caption: { flex: 1 },
  icon: { width: 18, color: Color.GREY_500 },
});
