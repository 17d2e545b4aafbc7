import { blossom, bunting, burst, sparkle } from '../../local/pictures/figures';
import { box, circle, faint, moved, row, shape, stroke } from '../../local/pictures/shapes';
import { type Sheet, sheet } from '../../local/pictures/sheet';

/** The app gives these their colour. */
const INK = '#000';

// prettier-ignore
export const ornaments: Record<string, () => Sheet> = {
  'ornaments/sparkle.svg': () => sheet(48, 48, moved(20, 27, sparkle(INK)), moved(39, 9, sparkle(INK), 0.42)),
  'ornaments/blossom.svg': () => sheet(48, 48, moved(24, 25, blossom(INK, 'none'))),
  'ornaments/dot.svg': () => sheet(48, 48, circle(24, 24, 24, INK)),
  'ornaments/burst.svg': () => sheet(128, 128, moved(64, 64, burst(INK, INK))),
  'ornaments/wave.svg': () => sheet(48, 48, row(3, (line) => stroke(`M3 ${12 + line * 12}q5.25 -8 10.5 0t10.5 0t10.5 0t10.5 0`, INK, 3.5))),
  'ornaments/leaf.svg': () => sheet(48, 48, stroke('M8 45Q20 30 32 12', INK, 2.5), shape('M30 16Q28 2 45 2Q46 17 30 16ZM22 27Q8 22 14 7Q28 14 22 27ZM23 28Q32 17 45 25Q35 37 23 28ZM14 38Q1 37 2 23Q16 25 14 38Z', INK)),
  'ornaments/shell.svg': () => sheet(48, 48, row(5, (rib) => `<path d="M24 42L18.5 14Q24 2 29.5 14Z" transform="rotate(${(rib - 2) * 23} 24 42)"/>`), box(16, 39, 16, 6, INK, 3)),
  'ornaments/flame.svg': () => sheet(48, 48, shape('M25 1Q28 13 36 20Q38 16 37 12Q48 28 39 40Q33 47 28 47Q35 39 24 27Q14 39 21 47Q6 44 7 29Q8 22 13 17Q14 22 17 24Q15 10 25 1Z', INK)),
  'ornaments/line-symbol.svg': () => sheet(40, 40, `<path fill-rule="evenodd" d="M20 0L38 10V30L20 40L2 30V10ZM15 10q-3 0 -3 3v12q0 3 3 3l-2 3h3l1.5 -3h5l1.5 3h3l-2 -3q3 0 3 -3v-12q0 -3 -3 -3ZM14.5 13h11v7h-11ZM15 23h2.5v2.5h-2.5ZM22.5 23h2.5v2.5h-2.5Z"/>`),
  'ornaments/beginner.svg': () => sheet(20, 20, shape('M3 1L10 6V19L3 14Z', '#f7c94b'), shape('M17 1L10 6V19L17 14Z', '#2f9468')),
  'ornaments/bunting.svg': () => sheet(390, 22, bunting(390, ['#ff9dbb', '#ffe08a', '#8fd3f4', '#fff'])),
  'ornaments/awning.svg': () => sheet(390, 30, row(13, (index) => shape(`M${index * 30} 0h30v15a15 15 0 0 1 -30 0Z`, index % 2 ? '#fff' : '#cf2f2f'))),
  'ornaments/curtain.svg': () => sheet(64, 110, shape('M0 0H64Q56 52 12 74Q22 92 20 110H0Z', '#cf2f2f'), faint(0.25, stroke('M16 0Q16 44 5 70M32 0Q30 46 7 71M48 0Q44 48 10 72', '#600', 2.5)), box(-4, 70, 21, 7, '#f7c94b', 3.5)),
};
