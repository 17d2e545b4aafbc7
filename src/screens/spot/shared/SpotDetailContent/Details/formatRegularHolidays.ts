import { Translator } from '@/i18n/Translator';
import { localizeWeekDay } from '@/utils/dates';

/** The names of the week days, 0 being Sunday, on one line. */
export const formatRegularHolidays = (weekDays: number[]) =>
  weekDays
    .map(localizeWeekDay)
    .filter(Boolean)
    .join(Translator.locale === 'en' ? ' ' : '・');
