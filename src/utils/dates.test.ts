import { dateFormat, toDate, type DatePattern } from '@/utils/dates';

const morning = new Date(2024, 0, 5, 9, 5);

test.each<[DatePattern, ...string[]]>([
  ['yyyy/mm/dd', '2024/01/05', '2024/01/05', '2024/01/05', '2024/01/05', '2024/01/05', '2024/01/05'],
  [
    'yyyy年M月d日(E)',
    '2024年1月5日(金)',
    'Friday, Jan 5, 2024',
    '2024년 1월 5일 (금)',
    '2024年1月5日(周五)',
    '2024年1月5日(週五)',
    '2024年1月5日(金)',
  ],
  [
    'yyyy年M月d日(MMMM d, yyyy)',
    '2024年1月5日',
    'January 5, 2024',
    'January 5, 2024',
    'January 5, 2024',
    'January 5, 2024',
    'January 5, 2024',
  ],
  ['M月d日(E)', '1月5日(金)', 'Friday, Jan 5', '1월 5일 (금)', '1月5日 周五', '1月5日 週五', '1月5日(金)'],
  ['d日(E)', '5日(金)', 'Fri. 5', '5일(금)', '5日 周五', '5日 週五', '5日(金)'],
  ['d日', '5日', '5th', '5일', '5日', '5日', '5日'],
  ['H:mm', '9:05', '9:05', '9:05', '9:05', '9:05', '9:05'],
  ['unknown' as DatePattern, '2024-01-05', '2024-01-05', '2024-01-05', '2024-01-05', '2024-01-05', '2024-01-05'],
])('%s in every language', (pattern, ...texts) => {
  const locales = ['ja', 'en', 'ko', 'zh-Hans', 'zh-Hant', 'fr'];
  expect(locales.map((locale) => dateFormat(locale, morning, pattern))).toEqual(texts);
});

test('a day is the same day in Honolulu, where the tests run', () => {
  expect(new Date('2024-01-05').getDate()).toBe(4);
  expect(dateFormat('ja', '2024-01-05', 'M月d日(E)')).toBe('1月5日(金)');
  expect(dateFormat('ja', '2024-01-05T00:30:00Z', 'yyyy-MM-dd HH:mm')).toBe('2024-01-04 14:30');
});

test.each(['2024/01/05 09:05', '2024/1/5 9:05:00', '2024-01-05 09:05'])('%s is read without the engine', (text) => {
  const made = jest.spyOn(globalThis, 'Date');
  toDate(text);
  const { calls } = made.mock;
  const given = [...calls];
  made.mockRestore();
  expect(given).toEqual([[2024, 0, 5, 9, 5, 0]]);
});

test('what is no date is written as nothing', () => {
  expect(dateFormat('en', 'soon', 'yyyy-mm-dd')).toBe('');
});
