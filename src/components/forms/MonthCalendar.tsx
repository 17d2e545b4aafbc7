import type { StyleProp, ViewStyle } from 'react-native';
import { Calendar } from 'react-native-calendars';

import { ArrowLeftIcon, ArrowRightIcon } from '@/components/icons';
import { localeConfig } from '@/components/localeConfig';
import type { ColorName } from '@/theme/colors';
import { useTheme } from '@/theme/theme';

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

export const MonthCalendar = ({ selected, initialDate, accent = 'ORIENTAL_BLUE_500', onPressDay, style }: Props) => {
  const { color } = useTheme();
  const picks = !!onPressDay;
  const arrow = { color: color.GREY_700 };
  return (
    <Calendar
      initialDate={initialDate}
      markedDates={selected ? { [selected]: { selected: true } } : {}}
      monthFormat="yyyy.M"
      showSixWeeks={picks}
      hideArrows={!picks}
      enableSwipeMonths={picks}
      disableMonthChange={!picks}
      renderArrow={(side) => (side === 'left' ? <ArrowLeftIcon style={arrow} /> : <ArrowRightIcon style={arrow} />)}
      style={style}
      theme={{
        calendarBackground: 'transparent',
        monthTextColor: color.GREY_900,
        textMonthFontWeight: 'bold',
        textSectionTitleColor: color.GREY_700,
        dayTextColor: color.GREY_900,
        textDisabledColor: color.GREY_400,
        todayTextColor: color[accent],
        selectedDayBackgroundColor: color[accent],
        selectedDayTextColor: color.GREY_50,
      }}
      onDayPress={({ dateString }) => onPressDay?.(dateString)}
    />
  );
};
