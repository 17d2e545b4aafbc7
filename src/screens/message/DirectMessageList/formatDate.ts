import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameYear } from 'date-fns/isSameYear';

/** The time of a message of today, else its day; with the year if that is another. */
export function formatDate(time: number | null, now = Date.now()) {
  if (time === null) return ' ';
  return format(time, isSameDay(time, now) ? 'H:mm' : isSameYear(time, now) ? 'M/d' : 'y/M/d');
}
