import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useSentFields } from '@/components/forms/useSentFields';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { useInjection } from '@/screens/search/GenreSearch/useInjection';
import { AreaSelector } from '@/screens/search/shared/AreaSelector';
import { GenreContainer, RatingContainer } from '@/screens/search/shared/filterKit/containers';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import { RegionField } from '@/screens/search/shared/RegionField';
import { RegionPicker } from '@/screens/search/shared/RegionPicker';
import { spotFilterFlow } from '@/screens/search/spotFilter';

/** A form that searches by genre, rating and area within the user's main prefecture, which it can also change. */
export const GenreSearch = () => {
  const { regionName, picker, areas, busy, onPressRegionField, onPressBack, onPressSearch } = useInjection();
  return (
    <Page
      scroll={{ showsVerticalScrollIndicator: false }}
      style={[styles.form, useSentFields(busy)]}
      header={<BasicHeader title={Translator.t('genreSearch.searchByGenreAndArea')} onPressBack={onPressBack} />}
      footer={
        <Button
          type="primary"
          text={Translator.t('general.btn.search')}
          busy={busy}
          containerStyle={styles.search}
          onClick={onPressSearch}
        />
      }
      overlay={<RegionPicker {...picker} />}
    >
      <FilterPanel title={Translator.t('genreSearch.yourMainArea')}>
        <RegionField name={regionName} onPress={onPressRegionField} />
      </FilterPanel>
      <GenreContainer flow={spotFilterFlow} />
      <RatingContainer flow={spotFilterFlow} />
      <FilterPanel title={Translator.t('searchFilter.areaTitle')}>
        <AreaSelector {...areas} />
      </FilterPanel>
    </Page>
  );
};

const styles = StyleSheet.create({
  form: { gap: 32, paddingVertical: 16 },
  search: { minHeight: 48, marginVertical: 12, marginHorizontal: 16 },
});
