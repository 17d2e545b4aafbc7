import { LocaleConfig } from 'react-native-calendars';

const months = Array.from({ length: 12 }, (_, index) => `${index + 1}月`);
export const dayNamesShort = ['日', '月', '火', '水', '木', '金', '土'];

/**
 * react-native-calendars speaks Japanese in every language. Called by what shows a calendar, so that it loads no
 * earlier.
 */
export function localeConfig() {
  LocaleConfig.locales.jp = {
    monthNames: months,
    monthNamesShort: months,
    dayNames: dayNamesShort.map((day) => `${day}曜日`),
    dayNamesShort,
    // For screen readers.
    today: '今日',
    formatAccessibilityLabel: 'yyyy年M月d日 dddd',
  };
  LocaleConfig.defaultLocale = 'jp';
}
