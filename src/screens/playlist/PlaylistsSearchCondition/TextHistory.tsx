import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CloseCircleIcon, SearchLineIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { askToRemoveHistory } from '@/screens/search/shared/askToRemoveHistory';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/searchHistories/slice';
import { Color } from '@/theme/colors';

/** The earlier searches that were only a text. */
export const TextHistory = ({ onPressText }: { onPressText: (text: string) => void }) => {
  const dispatch = useAppDispatch();
  const histories = useAppSelector(({ searchHistories }) => searchHistories.histories);
  const entries = histories.flatMap(({ key, freeText, areaIds, genreIds, regionId }) =>
    freeText && !areaIds && !genreIds && !regionId ? { key, freeText } : [],
  );
  if (entries.length === 0) return null;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      <RowColumn style={styles.heading}>
        <Text role="heading" type="Sys/Headline3" color="GREY_700">
          {Translator.t('search.searchSpot.searchHistory')}
        </Text>
        <Touchable
          label={Translator.t('a11y.clearHistory')}
          hitSlop={12}
          onPress={() => askToRemoveHistory(() => dispatch(actions.removeAllHistory()))}
        >
          <CloseCircleIcon style={styles.icon} />
        </Touchable>
      </RowColumn>
      {entries.map(({ key, freeText }) => (
        <Touchable key={key} style={styles.row} onPress={() => onPressText(freeText)}>
          <View style={styles.badge}>
            <SearchLineIcon style={styles.icon} />
          </View>
          <Text type="Sys/Body3" color="GREY_900" numberOfLines={2} style={styles.text}>
            {freeText}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  heading: { justifyContent: 'space-between', height: 44, marginTop: 24, paddingHorizontal: 16 },
  icon: { width: 16, color: Color.GREY_700 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 56, paddingHorizontal: 16 },
  badge: { padding: 8, borderRadius: 16, backgroundColor: Color.GREY_100 },
  text: { flex: 1 },
});
