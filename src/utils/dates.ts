import { format } from 'date-fns/format';

import { Translator, type Locale } from '@/i18n/Translator';

/**
 * What "E" stands for, from Sunday on. Of date-fns's locales the patterns need nothing else, and these would load with the
 * start. English it knows by itself.
 */
const shortDays: Record<Exclude<Locale, 'en'>, string[]> = {
  ja: [...'日月火水木金土'],
  ko: [...'일월화수목금토'],
  'zh-Hans': ['周日', '周一', '周二', '周三', '周四', '周五', '周六'],
  'zh-Hant': ['週日', '週一', '週二', '週三', '週四', '週五', '週六'],
};

/**
 * What each kind of date looks like. A language without a pattern of its own uses the Japanese one; `abroad` is an
 * English form for every language but Japanese.
 */
const patterns = {
  'yyyy/mm/dd': { ja: 'y/MM/dd' },
  'yyyy-mm-dd': { ja: 'y-MM-dd' },
  'MM/dd': { ja: 'MM/dd' },
  'yyyy年M月d日(E)': { ja: 'yyyy年M月d日(E)', en: 'EEEE, LLL d, yyyy', ko: 'yyyy년 M월 d일 (E)' },
  yyyy年M月d日: { ja: 'yyyy年M月d日', en: 'LLL d, yyyy', ko: 'yyyy년 M월 d일' },
  'yyyy年M月d日(MMMM d, yyyy)': { ja: 'yyyy年M月d日', abroad: 'MMMM d, yyyy' },
  M月d日: { ja: 'M月d日', en: 'LLL d', ko: 'M월 d일' },
  'M月d日(MMMM d)': { ja: 'M月d日', abroad: 'MMMM d' },
  'M月d日(E)': {
    ja: 'M月d日(E)',
    en: 'EEEE, LLL d',
    ko: 'M월 d일 (E)',
    'zh-Hans': 'M月d日 E',
    'zh-Hant': 'M月d日 E',
  },
  'd日(E)': { ja: 'd日(E)', en: 'E. d', ko: 'd일(E)', 'zh-Hans': 'd日 E', 'zh-Hant': 'd日 E' },
  'HH:mm': { ja: 'HH:mm' },
  'H:mm': { ja: 'H:mm' },
  d日: { ja: 'd日', en: 'do', ko: 'd일' },
  'yyyy-MM-dd HH:mm': { ja: 'yyyy-MM-dd HH:mm' },
};

export type DatePattern = keyof typeof patterns;
type Patterns = Partial<Record<Locale | 'abroad', string>> & { ja: string };

const LOCAL_TIME = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[ T](\d{1,2}):(\d{2})(?::(\d{2}))?)?$/;

/**
 * The one way to read a date. "2024-01-05" is that day wherever the device is, not midnight in London, and
 * "2024/01/05 10:00", which Hermes can't read by itself, is that time there.
 */
export function toDate(date: Date | number | string): Date {
  const parts = typeof date === 'string' && LOCAL_TIME.exec(date);
  // eslint-disable-next-line no-restricted-syntax -- what is left is a number, a date or the ISO form with its zone
  if (!parts) return new Date(date);
  const [year = 0, month = 1, ...dayAndTime] = parts.slice(1).map((part) => Number(part ?? 0));
  return new Date(year, month - 1, ...dayAndTime);
}

/** The date as the screens write it in a language; nothing for what isn't a date. */
export function dateFormat(locale: string, date: Date | number | string, pattern: DatePattern): string {
  const day = toDate(date);
  if (Number.isNaN(day.getTime())) return '';
  const forms: Patterns = patterns[pattern] ?? patterns['yyyy-mm-dd'];
  if (forms.abroad && locale !== 'ja') return format(day, forms.abroad);
  const form = forms[locale as Locale] ?? forms.ja;
  if (locale === 'en') return format(day, form);
  const days = shortDays[locale as keyof typeof shortDays] ?? shortDays.ja;
  return format(day, form.replace('E', `'${days[day.getDay()]}'`));
}

/** The day it is here, as forms and the backend write it. */
export const today = () => dateFormat('ja', new Date(), 'yyyy-mm-dd');

const weekDays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;

/** Name of a weekday, Sunday being 0. */
export function localizeWeekDay(weekDay: number): string {
  const day = weekDays[weekDay];
  return day ? Translator.t(`general.text.weekDay.${day}`) : '';
}
