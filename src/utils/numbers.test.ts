import { calcAdd, formatFollowerCount, formatNumber, formatZeroDidit } from '@/utils/numbers';

test.each([
  [0.1, 0.2, 0.3],
  [1.005, 2.1, 3.105],
  ['1500.00', 300, 1800],
  [-0.5, 0.25, -0.25],
])('%p and %p make %p', (a, b, sum) => expect(calcAdd(a, b)).toBe(sum));

test.each([
  [999, '999', '999'],
  [12345678, '12,345,678', '12345678'],
  [-1234, '-1,234', '-1234'],
  [1234.5678, '1,234.5678', '1234.5678'],
  ['1500.00', '1,500', '1500'],
  ['1500.50', '1,500.50', '1500.50'],
])('%p is written %s, or %s without separators', (value, separated, plain) => {
  expect(formatNumber(value)).toBe(separated);
  expect(formatZeroDidit(value)).toBe(plain);
});

test.each([
  // ja, en, ko, zh-Hans, zh-Hant, and a language that the app doesn't speak
  [9999, '9,999', '9,999', '9999', '9999', '9999', '9999'],
  [10_000, '1万', '10K', '1만', '1万', '1萬', '10000'],
  [12_345, '1.2万', '12.3K', '1.2만', '1.2万', '1.2萬', '12345'],
  [999_999, '99.9万', '999.9K', '99.9만', '99.9万', '99.9萬', '999999'],
  [1_000_000, '100万', '1M', '100만', '100万', '100萬', '1000000'],
  [99_999_999, '9,999万', '99.9M', '9,999만', '9999万', '9999萬', '99999999'],
  [100_000_000, '1億', '100M', '1억', '1亿', '1億', '100000000'],
  [123_456_789_000, '1,234.5億', '123,456M', '1,234.5억', '1234.5亿', '1234.5億', '123456789000'],
])('%d followers', (count, ...texts) => {
  const locales = ['ja', 'en', 'ko', 'zh-Hans', 'zh-Hant', 'fr'];
  expect(locales.map((locale) => formatFollowerCount(locale, count))).toEqual(texts);
});
