import { Translator } from '@/i18n/Translator';
import { scheduleSections } from '@/screens/plan/DateTab/sections';
import type { CurrencyRecord } from '@/store/masters/records';
import { getDateItems, getDaysItems } from '@/store/plan/records';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';

beforeEach(() => (Translator.locale = 'ja'));

const currencies = { 1: { id: 1 }, 2: { id: 2 } } as unknown as Record<string, CurrencyRecord>;
const place = {};

function sectionsOf(plan: Parameters<typeof scheduleSections>[0]['plan'], tabIndex: number, items: object[]) {
  const schedules = items.map((item, index) => ({ id: index + 1, ...item })) as ScheduleRecord[];
  const tab = plan.dateItems[tabIndex]!;
  return scheduleSections({ plan, tab, schedules, currencies, locale: 'ja' }).map((section) => ({
    title: section.title,
    rows: section.data.map(({ schedule, next }) => [schedule.id, next?.schedId].filter(Boolean).join(' to ')),
    sums: section.prices.map(({ value }) => value),
    showChangeDate: section.showChangeDate,
  }));
}

it('gathers the days, sums each currency, and offers a way only to the next place of the same day', () => {
  const [first, second] = ['2024-05-03', '2024-05-04'];
  const plan = { dateManageType: 'date' as const, dateItems: getDateItems('ja', [first, second]) };
  const items = [
    { eventDate: first, price: 0.1, currencyId: 2 },
    { eventDate: first, place, price: 1000, currencyId: 1 },
    { eventDate: second, place, price: 5, currencyId: 99 },
    { eventDate: second },
    { eventDate: first, price: 0.2, currencyId: 2 },
    { place },
  ];
  expect(sectionsOf(plan, 0, items)).toEqual([
    { title: '5月3日(金)', rows: ['1 to 2', '2', '5'], sums: [0.3, 1000], showChangeDate: true },
    { title: '5月4日(土)', rows: ['3', '4'], sums: [], showChangeDate: false },
    { title: '日付指定なし', rows: ['6'], sums: [], showChangeDate: false },
  ]);
});

it("leaves another day's item out of a day's tab", () => {
  const plan = { dateManageType: 'number_of_date' as const, dateItems: getDaysItems([1, 2]) };
  const items = [{ eventDays: 2 }, { eventDays: 1, price: 300, currencyId: 1 }];
  expect(sectionsOf(plan, 2, items)).toEqual([{ title: '2日目', rows: ['1'], sums: [], showChangeDate: false }]);
});

it("leaves nothing out of a day's tab while the plan has no way of dating", () => {
  const plan = { dateManageType: 'unselected' as const, dateItems: getDaysItems([1]) };
  expect(sectionsOf(plan, 1, [{ eventDays: 1 }])).toMatchObject([{ title: '日付指定なし', rows: ['1'] }]);
});
