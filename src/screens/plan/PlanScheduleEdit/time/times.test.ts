/*
 * Checks that `addTime` carries minutes into the hour, begins again at midnight and pads the
 * result.
 */
import { addTime } from '@/screens/plan/PlanScheduleEdit/time/times';

it.each([
  ['9:50', 0, 30, '10:20'],
  ['23:45', 0, 30, '00:15'],
  ['12:00', 12, 0, '00:00'],
])('%s and %i h %i min is %s', (time, hours, minutes, sum) => expect(addTime(time, hours, minutes)).toBe(sum));
