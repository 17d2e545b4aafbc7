import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useAppSelector } from '@/store/hooks';
import type { RegionRecord } from '@/store/masters/records';
import { selectRegions } from '@/store/masters/selectors';
import {
  ABROAD_REGION_IDS,
  CHUBU_REGION_IDS,
  CHUGOKU_REGION_IDS,
  HOKKAIDO_TOHOKU_REGION_IDS,
  KANTO_REGION_IDS,
  KINKI_REGION_IDS,
  KYUSHU_OKINAWA_REGION_IDS,
  SHIKOKU_REGION_IDS,
} from '@/utils/regions';

const groups: (readonly number[])[] = [
  HOKKAIDO_TOHOKU_REGION_IDS,
  KANTO_REGION_IDS,
  CHUBU_REGION_IDS,
  KINKI_REGION_IDS,
  CHUGOKU_REGION_IDS,
  SHIKOKU_REGION_IDS,
  KYUSHU_OKINAWA_REGION_IDS,
  ABROAD_REGION_IDS,
];

/** The prefectures, from north to south. */
export const RegionButtons = ({ onPress }: { onPress: (region: RegionRecord) => void }) => {
  const regions = useAppSelector(selectRegions);
  return (
    <>
      <Text role="heading" type="Sys/Headline3" color="GREY_900" style={styles.heading}>
        {Translator.t('map.search.moveToSelectedArea')}
      </Text>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.blocks}
      >
        {groups.map((ids, index) => (
          <ChipRow key={index} wrap style={styles.block}>
            {regions
              .filter(({ id }) => ids.includes(id))
              .map((region) => (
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
  blocks: { gap: 32, paddingTop: 4, paddingBottom: 48, paddingHorizontal: 16 },
  block: { rowGap: 9 },
});
