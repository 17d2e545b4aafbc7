import type { TextStyle } from 'react-native';

/** How far texts grow with the size that the user has chosen in the system. Beyond it the screens have no room left. */
export const MAX_TEXT_SCALE = 2;

/** The same for what stands in a frame that can't grow with it: in a tab, a badge or a round button. */
export const MAX_FRAMED_SCALE = 1.3;

export type FontStyle = Required<Pick<TextStyle, 'fontSize' | 'lineHeight'>> &
  Pick<TextStyle, 'fontWeight' | 'fontFamily'>;

const font = (
  fontSize: number,
  lineHeight: number,
  rest?: Pick<FontStyle, 'fontWeight' | 'fontFamily'>,
): FontStyle => ({
  fontSize,
  lineHeight,
  ...rest,
});
const bold = { fontWeight: 'bold' } as const;
// The weight of a serif text lies in its family: setting one as well would thicken it artificially.
const serif = { fontFamily: 'NotoSerifJP-Regular' };
const serifSemiBold = { fontFamily: 'NotoSerifJP-SemiBold' };

const small = {
  'Sys/Title1': font(29, 42, bold),
  'Sys/Title3': font(20, 25, bold),
  'Sys/Title4': font(18, 23, bold),
  'Sys/Headline1': font(15, 21, bold),
  'Sys/Headline2(1st)': font(13, 20, bold),
  'Sys/Headline2(2nd)': font(13, 20),
  'Sys/Headline3': font(12, 19, bold),
  'Sys/Body3': font(12, 19),
  'Sys/Caption': font(10, 15),
  'Sys/Caption-Emphasis': font(10, 15, bold),
  'Sys/Caption2': font(9, 12),
  'Sys/Caption2-Emphasis': font(9, 12, bold),
  'Sys/Serif/Title1': font(29, 42, serifSemiBold),
  'Sys/Serif/Title3': font(20, 27, serifSemiBold),
  'Sys/Serif/Title4': font(20, 25, serifSemiBold),
  'Sys/Serif/Headline1': font(16, 22, serifSemiBold),
  'Sys/Serif/Headline2(1st)': font(15, 21, serifSemiBold),
  'Sys/Serif/Headline2(2nd)': font(15, 21, serif),
  'Sys/Serif/Headline3': font(13, 20, serifSemiBold),
  'Sys/Serif/Body3': font(14, 20, serif),
  'Sys/Serif/Caption': font(11, 16, serif),
  'Sys/Serif/Caption-Emphasis': font(11, 16, serifSemiBold),
  'Sys/Serif/Caption2': font(10, 13, serif),
  'Sys/Serif/Caption2-Emphasis': font(10, 13, serifSemiBold),
  'Sf/ProText': font(8, 10),
  'Sf/ProDisplay': font(28, 33, { fontWeight: '600' }),
};

export type FontType = keyof typeof small;
export type FontTable = Record<FontType, FontStyle>;

const large: FontTable = {
  ...small,
  'Sys/Title3': font(22, 26, bold),
  'Sys/Title4': font(20, 25, bold),
  'Sys/Headline1': font(17, 22, bold),
  'Sys/Headline2(1st)': font(15, 21, bold),
  'Sys/Headline2(2nd)': font(15, 21),
  'Sys/Headline3': font(14, 20, bold),
  'Sys/Body3': font(14, 20),
  'Sys/Caption': font(12, 16),
  'Sys/Caption-Emphasis': font(12, 16, bold),
  'Sys/Caption2': font(11, 13),
  'Sys/Caption2-Emphasis': font(11, 13, bold),
};

export type DensityBucket = 'ldpi' | 'mdpi' | 'hdpi' | 'xhdpi' | 'xxhdpi' | 'xxxhdpi' | 'ios';

export const fontThemes: Record<DensityBucket, FontTable> = {
  ldpi: small,
  mdpi: small,
  hdpi: large,
  xhdpi: large,
  xxhdpi: large,
  xxxhdpi: large,
  ios: large,
};
