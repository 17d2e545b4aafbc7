/** Times are texts of the 24-hour clock, read as "9:05" or "09:05". */

export const NOON = '12:00';

export const twoDigits = (number: number) => String(number).padStart(2, '0');

export function partsOf(time: string) {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return { hour, minute };
}

/** "HH:mm" */
export const timeOf = (hour: number, minute: number) => `${twoDigits(hour)}:${twoDigits(minute)}`;

/** "H:mm" */
export const shownTime = (time: string) => time.replace(/^0(?=\d)/, '');

/** Past midnight it begins again: the date never changes. */
export function addTime(time: string, hours: number, minutes = 0) {
  const { hour, minute } = partsOf(time);
  const total = (hour + hours) * 60 + minute + minutes;
  return timeOf(Math.floor(total / 60) % 24, total % 60);
}
