import { Translator } from '@/i18n/Translator';
import { selectGenre, selectSelectedRegion } from '@/store/masters/selectors';
import type { RootState } from '@/store/rootReducer';

/** The title that the search was given, else its conditions one after the other. */
export function selectTitle(state: RootState): string {
  const { title, stationName, regionId, areaLabels, genreIds } = state.plan.searchSpot;
  if (title) return title;
  const names = [
    stationName,
    selectSelectedRegion(state, regionId)?.name,
    ...areaLabels,
    ...genreIds.map((id) => selectGenre(state, id)?.name),
  ];
  const conditions = names.filter(Boolean).join(',') || Translator.t('general.term.all');
  return stationName ? conditions + Translator.t('plan.addSched.selectMySpot.around800m') : conditions;
}
