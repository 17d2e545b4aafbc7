import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { SearchHistory } from '@/screens/search/SearchCondition/SearchHistory';
import { SpotSuggest } from '@/screens/search/SearchCondition/SpotSuggest';
import { FilterPanel } from '@/screens/search/shared/FilterPanel';
import { MatomeSuggestButtons } from '@/screens/search/shared/MatomeSuggestButtons';

/** What is offered while the search box is empty. */
export const Shortcuts = () => {
  const navigation = useAppNavigation();
  return (
    <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.blocks}>
      <FilterPanel title={Translator.t('search.searchCondition.searchSpot')}>
        <SpotSuggest />
      </FilterPanel>
      <FilterPanel
        edgeToEdge
        title={Translator.t('search.searchCondition.searchMatome')}
        aside={
          <Touchable hitSlop={12} style={styles.link} onPress={() => navigation.navigate('app/search/playlists')}>
            <Text type="Sys/Caption" color="GREY_700">
              {Translator.t('general.text.viewAll')}
            </Text>
          </Touchable>
        }
      >
        <MatomeSuggestButtons />
      </FilterPanel>
      <SearchHistory />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: 28, paddingVertical: 16 },
  link: { marginLeft: 'auto' },
});
