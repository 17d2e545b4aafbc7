import { addMonths } from 'date-fns/addMonths';
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Calendar } from 'react-native-calendars';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowLeftIcon, ArrowRightIcon } from '@/components/icons';
import { dayNamesShort, localeConfig } from '@/components/localeConfig';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { ColorName } from '@/theme/colors';
import { createStyle, useTheme } from '@/theme/theme';
import { dateFormat, toDate } from '@/utils/dates';
import { useToday } from '@/utils/useToday';

localeConfig();

/** Days are "yyyy-mm-dd". */
type Props = {
  selected?: string;
  /** A day of the month that it opens at; without one, today. */
  initialDate?: string;
  /** The colour of the selected day and of today's number. */
  accent?: ColorName;
  /** Without it the calendar only shows: it stays at its month, and is no higher than that needs. */
  onPressDay?: (date: string) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Without words of ours the library tells screen readers, in English, that the day has no entries. A browser's contrast
 * theme finds the day by them (`browserPage`).
 */
const CHOSEN = { selected: true, accessibilityLabel: '選択中' };

const titleOf = (month: Date) => `${month.getFullYear()}.${month.getMonth() + 1}`;

export const MonthCalendar = ({ selected, initialDate, accent = 'ORIENTAL_BLUE_500', onPressDay, style }: Props) => {
  const { color } = useTheme();
  const today = useToday();
  const picks = !!onPressDay;
  const [month, setMonth] = useState(() => (initialDate ? toDate(initialDate) : new Date()));
  useEffect(() => {
    if (initialDate) setMonth(toDate(initialDate));
  }, [initialDate]);
  return (
    <View style={style}>
      <MonthHeader month={month} onTurn={picks ? (step) => setMonth(addMonths(month, step)) : undefined} />
      <Calendar
        // The library reads `current` only when it mounts, and which day is today only when it draws.
        key={`${titleOf(month)} ${today}`}
        current={dateFormat('ja', month, 'yyyy-mm-dd')}
        markedDates={selected ? { [selected]: CHOSEN } : {}}
        showSixWeeks={picks}
        enableSwipeMonths={picks}
        disableMonthChange={!picks}
        // To a browser the library's header is a slider without a name. It stays mounted: swipes turn months through it.
        headerStyle={styles.hidden}
        theme={{
          calendarBackground: 'transparent',
          dayTextColor: color.GREY_900,
          textDisabledColor: color.GREY_400,
          todayTextColor: color[accent],
          selectedDayBackgroundColor: color[accent],
          selectedDayTextColor: color.GREY_50,
        }}
        onMonthChange={({ dateString }) => setMonth(toDate(dateString))}
        onDayPress={({ dateString }) => onPressDay?.(dateString)}
      />
    </View>
  );
};

const MonthHeader = ({ month, onTurn }: { month: Date; onTurn?: (step: number) => void }) => {
  const arrow = { color: useTheme().color.GREY_700 };
  return (
    <>
      <View style={styles.month}>
        {onTurn && (
          <Touchable label={Translator.t('a11y.previousMonth')} style={styles.arrow} onPress={() => onTurn(-1)}>
            <ArrowLeftIcon style={arrow} />
          </Touchable>
        )}
        <Text
          role="heading"
          aria-live="polite"
          type="Sys/Headline1"
          color="GREY_900"
          textAlign="center"
          style={styles.fill}
        >
          {titleOf(month)}
        </Text>
        {onTurn && (
          <Touchable label={Translator.t('a11y.nextMonth')} style={styles.arrow} onPress={() => onTurn(1)}>
            <ArrowRightIcon style={arrow} />
          </Touchable>
        )}
      </View>
      <View style={styles.week}>
        {dayNamesShort.map((day) => (
          <Text key={day} type="Sys/Body3" color="GREY_700" textAlign="center" style={styles.fill}>
            {day}
          </Text>
        ))}
      </View>
    </>
  );
};

const styles = createStyle({
  hidden: { display: 'none' },
  month: { flexDirection: 'row', alignItems: 'center', height: 44, marginTop: 4, paddingHorizontal: 12 },
  arrow: { padding: 12 },
  fill: { flex: 1 },
  week: { flexDirection: 'row', paddingVertical: 6, paddingHorizontal: 5 },
});
