/*
 * Draws a guide to reading a bus timetable: four rows of a real one, with numbered marks that lead
 * to four explanations below. The minutes come from the operator's own departures, but the
 * explanations and the places of the marks are fixed. A change to the departures may therefore
 * call for a change here.
 */
import { DAY_KINDS, departures } from '../../busOperator';
import { box, circle, row, stroke } from '../shapes';
import { lettering, sheet } from '../sheet';

const INK = '#2c2b2b';

/**
 * The order gives the numbers: the first entry explains mark 1. The texts quote hours and the
 * departure at 7:22, which have to agree with the operator's data.
 */
const STEPS = [
  ['乗る日の列をえらびます', '平日・土曜・日祝でダイヤがちがいます'],
  ['左の数字は「時」です', '6時台から22時台まであります'],
  ['右に並ぶ数字は「分」です', '7の行の「22」は、7時22分発です'],
  ['黄色は急行です', '朝と夕方に走ります'],
] as const;

const mark = (x: number, y: number, number: number) =>
  circle(x, y, 13, '#fff') + circle(x, y, 11, '#e8471e') + lettering(x, y + 5, String(number), { size: 14 });

/**
 * Left edge and width of each column, in the order of `DAY_KINDS`, which needs an entry here for
 * each kind. Each column starts where the last one ends, up to 338.
 */
const COLUMNS = [[58, 116], [174, 90], [264, 74]] as const; // prettier-ignore

/** The first rows of stop 1's own timetable, with what they mean. */
export function timetableHowTo() {
  // Index 0 is the hour from 6 o'clock, index 3 the one from 9.
  const hourRow = (index: number) => {
    const y = 124 + index * 40;
    const minutes = DAY_KINDS.flatMap(({ pause }, day) =>
      departures(1, 6 + index, pause).map(({ minute, isExpress }, place) => {
        // Minutes stand 26 apart, so the columns have room for four, three and two of them.
        const x = COLUMNS[day]![0] + 18 + place * 26;
        return (isExpress ? box(x - 11, y - 14, 22, 19, '#ffe08a', 4) : '') + lettering(x, y, minute, { size: 13, fill: INK, weight: 400 }); // prettier-ignore
      }),
    );
    return (
      box(20, y - 25, 38, 40, '#eef2f7') +
      lettering(39, y, String(6 + index), { size: 14, fill: INK }) +
      minutes.join('') +
      stroke(`M20 ${y + 15}H338`, '#dde2ea', 1)
    );
  };
  return sheet(
    358,
    519,
    box(0, 0, 358, 519, '#fff', 16),
    lettering(20, 44, '港前広場', { size: 19, fill: INK, anchor: 'start' }),
    ...DAY_KINDS.map(({ name, colour }, day) => {
      const [x, width] = COLUMNS[day]!;
      return box(x, 69, width, 30, colour) + lettering(x + width / 2, 89, name, { size: 13 });
    }),
    row(4, hourRow),
    mark(172, 64, 1) + mark(20, 142, 2) + mark(115, 143, 3) + mark(62, 184, 4),
    ...STEPS.map(([what, more], index) => {
      const y = 300 + index * 56;
      return (
        mark(34, y + 4, index + 1) +
        lettering(58, y + 2, what, { size: 15, fill: INK, anchor: 'start' }) +
        lettering(58, y + 22, more, { size: 12, fill: '#6e6c6c', anchor: 'start', weight: 400 })
      );
    }),
  );
}
