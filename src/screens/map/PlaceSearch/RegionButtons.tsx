import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useAppSelector } from '@/store/hooks';
import type { RegionRecord } from '@/store/masters/records';
import { selectPrefectureGroups } from '@/store/masters/selectors';

/** The prefectures, from north to south. */
export const RegionButtons = ({ onPress }: { onPress: (region: RegionRecord) => void }) => {
  const groups = useAppSelector(selectPrefectureGroups);
  return (
    <>
      <Text role="heading" type="Sys/Headline3" color="GREY_900" style={styles.heading}>
        {Translator.t('map.search.moveToSelectedArea')}
      </Text>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        contentContainerStyle={styles.blocks}
      >
        {groups.map((regions, index) => (
          <ChipRow key={index} wrap style={styles.block}>
            {regions.map((region) => (
              <Chip
                key={region.id}
                label={region.name}
                leftIcon={<Text aria-hidden>{region.emoji}</Text>}
                onPress={() => onPress(region)}
              />
            ))}
          </ChipRow>
        ))}
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  heading: { padding: 16, paddingBottom: 12 },
  list: { flex: 1 },
  blocks: { gap: 32, paddingTop: 4, paddingBottom: 48, paddingHorizontal: 16 },
  block: { rowGap: 9 },
});
