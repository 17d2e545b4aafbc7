import { formatDate } from '@/screens/message/DirectMessageList/formatDate';
import { toDate } from '@/utils/dates';

const time = (text: string) => toDate(text).getTime();

test.each([
  ['2026-01-07 00:00', '0:00'],
  ['2026-01-07 09:05', '9:05'],
  ['2026-01-06 23:59', '1/6'],
  ['2025-12-31 23:59', '2025/12/31'],
  ['2025-01-07 09:05', '2025/1/7'],
])('on the morning of 7 January 2026, a message of %s reads %s', (sent, label) => {
  expect(formatDate(time(sent), time('2026-01-07 08:00'))).toBe(label);
});
