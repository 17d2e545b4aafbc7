import { Translator } from '@/i18n/Translator';
import type { ScheduleMapItem } from '@/store/plan/map/records';
import { dayNumberText } from '@/store/plan/records';
import { dateFormat } from '@/utils/dates';

/** "3日 10:00 Lunch" */
export function pinTitle(locale: string, { eventDate, eventDays, startTime, title }: ScheduleMapItem) {
  const day = eventDate ? dateFormat(locale, eventDate, 'd日') : eventDays && dayNumberText(eventDays);
  return [day, startTime, title || Translator.t('general.text.untitled')].filter(Boolean).join(' ');
}
