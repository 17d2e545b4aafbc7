import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { ArrowLeftBiggerIcon, SearchLineIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

/** The way back, and a field that leads to the real one. */
export const MatomeListHeader = () => {
  const navigation = useAppNavigation();
  return (
    <RowColumn style={styles.bar}>
      <HeaderButton
        Icon={ArrowLeftBiggerIcon}
        label={Translator.t('general.btn.goBack')}
        onPress={() => navigation.goBack()}
      />
      <Touchable style={styles.field} onPress={() => navigation.navigate('app/search/playlists/condition')}>
        <SearchLineIcon style={styles.icon} />
        <Text type="Sys/Body3" color="GREY_600" numberOfLines={1}>
          {Translator.t('search.searchCondition.searchMatome')}
        </Text>
      </Touchable>
    </RowColumn>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 12, height: 44, paddingHorizontal: 16 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: Color.GREY_100,
  },
  icon: { width: 16, color: Color.GREY_600 },
});
