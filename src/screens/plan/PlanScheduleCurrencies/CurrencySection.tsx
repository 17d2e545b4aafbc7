import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import type { CurrencyRecord } from '@/store/masters/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { title: MessageKey; items: CurrencyRecord[]; onPress: (item: CurrencyRecord) => void };

export const CurrencySection = ({ title, items, onPress }: Props) =>
  items.length > 0 && (
    <View style={styles.section}>
      <Text role="heading" type="Sys/Caption-Emphasis" color="GREY_700">
        {Translator.t(title)}
      </Text>
      <View style={styles.card}>
        {items.map((item, index) => (
          <Touchable key={item.id} style={[styles.row, index > 0 && styles.separated]} onPress={() => onPress(item)}>
            <Text type="Sys/Body3" color="GREY_900" numberOfLines={1}>
              {`${item.name}(${item.isoCode ?? ''})`}
            </Text>
            <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
              {item.countryName}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );

const styles = createStyle({
  section: { gap: 8 },
  card: { borderRadius: 12, backgroundColor: Color.GREY_50 },
  row: { justifyContent: 'center', gap: 2, minHeight: 58, paddingVertical: 4, paddingHorizontal: 16 },
  separated: { borderTopWidth: 1, borderColor: Color.GREY_200 },
});
