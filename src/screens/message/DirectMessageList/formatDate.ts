import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameYear } from 'date-fns/isSameYear';

/** The time of a message of today, else its day; with the year if that is another. */
export function formatDate(time: number | null, today: number) {
  if (time === null) return ' ';
  return format(time, isSameDay(time, today) ? 'H:mm' : isSameYear(time, today) ? 'M/d' : 'y/M/d');
}
