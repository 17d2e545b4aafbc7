import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';
import { dateFormat, toDate } from '@/utils/dates';
import { useToday } from '@/utils/useToday';

/** Above the first message of each day. */
export const Day = ({ time }: { time: number }) => {
  const isOfEarlierYear = toDate(time).getFullYear() < toDate(useToday()).getFullYear();
  return (
    <Text type="Sys/Caption2" color="BLACK4" textAlign="center" style={styles.day}>
      {dateFormat(Translator.locale, time, isOfEarlierYear ? 'yyyy年M月d日(E)' : 'M月d日(E)')}
    </Text>
  );
};

const styles = createStyle({ day: { paddingTop: 8, paddingBottom: 12 } });
