import { Translator } from '@/i18n/Translator';
import { hasEditedPlace } from '@/store/filter/filterCondition';
import { ratingLabel } from '@/store/filter/labels';
import { selectGenre, selectSelectedRegion } from '@/store/masters/selectors';
import type { RootState } from '@/store/rootReducer';

export const selectSpotSearch = (state: RootState) => state.ui.search;

/** The title that the search was given, else its conditions one after the other. */
export function selectSpotSearchTitle(state: RootState): string {
  const search = selectSpotSearch(state);
  if (search.title) return search.title;
  const photogenic = search.isInstagrammable ? Translator.t('spot.addReview.itemInstagrammable') : '';
  const nearby = search.isNearestFirst ? Translator.t('search.near.title') : '';
  const parts = [
    photogenic + nearby,
    search.name,
    !hasEditedPlace(search) && search.stationName,
    ...(search.tempRegionId ? [selectSelectedRegion(state, search.tempRegionId)?.name] : search.tempAreaLabels),
    ...search.genreIds.map((id) => selectGenre(state, id)?.name),
    ratingLabel(search.googleMapRating),
  ];
  return parts.filter(Boolean).join(',') || Translator.t('general.term.all');
}
