import { Translator } from '@/i18n/Translator';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import { GenreSections, type GenreSectionsProps } from '@/screens/search/shared/GenreSections';

export const FilterGenreSelectPanel = ({ style, ...props }: GenreSectionsProps) => (
  <FilterPanel edgeToEdge title={Translator.t('searchFilter.genreTitle')} style={style}>
    <GenreSections {...props} />
  </FilterPanel>
);
