import { at, box, circle, faint, moved, oval, row, shape, stroke, turned } from './shapes';

/** Things that stand in many scenes. Each has its foot at the origin. */

/** From the side, driving to the right; 150 long. */
export const bus = (colour: string) =>
  oval(0, 0, 80, 5, 'rgba(0,0,0,.2)') +
  box(-75, -72, 150, 62, '#fffdf6', 12) +
  shape('M-75 -36H75V-20Q75 -10 65 -10H-65Q-75 -10 -75 -20Z', colour) +
  row(4, (index) => box(-66 + index * 25, -63, 20, 21, '#9fd4e6', 3)) +
  box(36, -63, 16, 47, '#9fd4e6', 2) +
  shape('M57 -63H66Q75 -63 75 -52V-40H57Z', '#9fd4e6') +
  circle(70, -24, 3.5, '#ffe08a') +
  at([[-44, -10], [18, -10]], circle(0, 0, 12, '#33343d') + circle(0, 0, 5, '#d7dae0')); // prettier-ignore

export const palm =
  stroke('M0 0Q-6 -60 18 -112', '#9a6b45', 9) +
  row(6, (leaf) => turned(18, -112, -190 + leaf * 40, shape('M0 0Q32 -22 62 6Q30 -4 0 0Z', leaf % 2 ? '#2f9468' : '#47ad74'))); // prettier-ignore

export const person = (clothes: string, hair = '#3a2f33') =>
  stroke('M-5 -22V0M5 -22V0', '#3f4560', 6) +
  box(-11, -50, 22, 32, clothes, 9) +
  circle(0, -61, 11, hair) +
  circle(0, -58, 9, '#f5cfae');

export const gull = stroke('M-12 0q6 -8 12 0q6 -8 12 0', '#fff', 3);

export const blossom = (colour: string, heart = '#ffe08a') =>
  row(5, (petal) => turned(0, 0, petal * 72, oval(0, -11, 8, 11, colour))) + circle(0, 0, 4, heart);

export const sparkle = (colour: string) => shape('M0 -20Q3 -3 20 0Q3 3 0 20Q-3 3 -20 0Q-3 -3 0 -20Z', colour);

/** A firework, 60 from its middle to the last sparks. */
export const burst = (colour: string, inner = '#fff6d8') =>
  faint(0.12, circle(0, 0, 62, colour)) +
  row(18, (ray) =>
    turned(0, 0, ray * 20, stroke('M0 -26V-50', colour, 2.6) + circle(0, -58, 2.4, colour)) +
    turned(0, 0, ray * 20 + 10, stroke('M0 -9V-22', inner, 1.8) + circle(0, -40, 1.6, inner)),
  ); // prettier-ignore

/** One of the anime's title creatures: a round sea sprite with a frill. 100 high. */
export const frulan = (colour: string) =>
  row(7, (index) => circle(-42 + index * 14, -8, 10, colour)) +
  shape('M-50 -10Q-56 -88 0 -88T50 -10Z', colour) +
  stroke('M0 -86q-2 -16 12 -16q8 2 2 9', colour, 6) +
  faint(0.55, oval(0, -20, 30, 15, '#fff')) +
  at(
    [
      [-18, -50],
      [18, -50],
    ],
    oval(0, 0, 5, 6.5, '#3b2f45') + circle(1.5, -2.5, 2, '#fff'),
  ) + // prettier-ignore
  faint(0.5, oval(-31, -39, 8, 5, '#f2738c') + oval(31, -39, 8, 5, '#f2738c')) +
  stroke('M-6 -41q6 7 12 0', '#3b2f45', 2.5);

/** Their lodger, an old turtle. 120 high. */
export const elder =
  oval(0, -40, 46, 40, '#4f9a78') +
  oval(0, -34, 30, 32, '#f4e3b0') +
  stroke('M-26 -42H26M-26 -24H26', '#d9c184', 2.5) +
  oval(-24, -4, 16, 7, '#8fcb9b') +
  oval(24, -4, 16, 7, '#8fcb9b') +
  stroke('M52 0V-70q0 -12 -10 -8', '#8a5a3a', 5) +
  circle(47, -48, 9, '#8fcb9b') +
  oval(0, -90, 31, 27, '#8fcb9b') +
  shape('M-15 -78Q0 -86 15 -78Q10 -52 0 -48Q-10 -52 -15 -78Z', '#fff') +
  stroke('M-23 -99q8 -9 16 -2M23 -99q-8 -9 -16 -2', '#fff', 6) +
  stroke('M-18 -90q5 -4 10 0M18 -90q-5 -4 -10 0', '#33403a', 2.5);

/** Flags on a string, from x = 0 to `width`. */
export const bunting = (width: number, colours: string[]) =>
  row(Math.ceil(width / 26), (flag) => moved(flag * 26, 0, shape('M1 0H25L13 22Z', colours[flag % colours.length]!)));
