import { View } from 'react-native';
import { ArrowRightIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Shows by two made-up items that they move with the start. */
export const ShiftExample = () => (
  <View style={styles.box}>
    <Text type="Sys/Headline3" color="GREY_900" textAlign="center">
      {Translator.t('plan.top.updateStartDate.adjustStartDate')}
    </Text>
    <Text type="Sys/Caption" color="GREY_700" textAlign="center">
      {Translator.t('plan.top.updateStartDate.exTitle')}
    </Text>
    <RowColumn style={styles.columns}>
      <Column side="Left" />
      <ArrowRightIcon style={styles.arrow} />
      <Column side="Right" />
    </RowColumn>
  </View>
);

/** The numbers in the message keys of each example's date and item. */
const EXAMPLES = [
  [1, 2],
  [3, 4],
] as const;

const Column = ({ side }: { side: 'Left' | 'Right' }) => (
  <View style={styles.column}>
    {EXAMPLES.map(([date, item]) => (
      <View key={date} style={styles.example}>
        <Text type="Sys/Caption-Emphasis" color={side === 'Right' ? 'ORIENTAL_BLUE_700' : 'GREY_700'}>
          {Translator.t(`plan.top.updateStartDate.ex${side}${date}`)}
        </Text>
        <RowColumn style={styles.columns}>
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t(`plan.top.updateStartDate.ex${side}${item}Time`)}
          </Text>
          <Text type="Sys/Caption" color="GREY_900">
            {Translator.t(`plan.top.updateStartDate.ex${side}${item}Value`)}
          </Text>
        </RowColumn>
      </View>
    ))}
  </View>
);

const styles = createStyle({
  box: { gap: 10, marginHorizontal: 16, padding: 14, borderRadius: 12, backgroundColor: Color.GREY_100 },
  columns: { gap: 6 },
  column: { flex: 1, gap: 8, padding: 12, borderRadius: 8, backgroundColor: Color.GREY_50 },
  example: { gap: 2 },
  arrow: { color: Color.GREY_600 },
});
