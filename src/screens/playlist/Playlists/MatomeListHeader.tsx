import { StyleSheet } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Translator } from '@/i18n/Translator';
import { SearchBoxButton } from '@/screens/search/shared/SearchBoxButton';

/** The way back, and a field that leads to the real one. */
export const MatomeListHeader = () => {
  const navigation = useAppNavigation();
  return (
    <RowColumn style={styles.bar}>
      <BackButton />
      <SearchBoxButton
        placeholder={Translator.t('search.searchCondition.searchMatome')}
        onPress={() => navigation.navigate('app/search/playlists/condition')}
      />
    </RowColumn>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 12, height: 44, paddingHorizontal: 16 },
});
