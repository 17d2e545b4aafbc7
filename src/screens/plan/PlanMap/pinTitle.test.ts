import { Translator } from '@/i18n/Translator';
import { pinTitle } from '@/screens/plan/PlanMap/pinTitle';
import type { ScheduleMapItem } from '@/store/plan/map/records';

const lunch = { eventDate: '2024-05-03', startTime: '10:00', title: 'Lunch' };

it.each([
  ['ja', lunch, '3日 10:00 Lunch'],
  ['en', lunch, '3rd 10:00 Lunch'],
  ['en', { eventDays: 2, title: '' }, 'Day2 Untitled'],
] as const)('labels a pin in %s', (locale, item, title) => {
  Translator.locale = locale;
  expect(pinTitle(locale, item as ScheduleMapItem)).toBe(title);
});
