/** For style sheets that are built once at load, without the theme. */
export const Color = {
  BLACK1: '#121111',
  BLACK2: '#1F1D1D',
  BLACK3: '#373334',
  BLACK4: '#595657',
  BLACK5: '#A09D9E',
  BLACK6: '#D3D1D2',

  ERROR: '#E84E46',
  WARN: '#FFCC26',
  SUCCESS: '#00C46F',

  PRIMARY: '#FF789B',
  PRIMARY_LIGHT: '#FFF5F7',
  PRIMARY_DARK: '#D992A5',
  PRIMARY_DARK_TRANSPARENT: '#462B32',
  PRIMARY_FILL: '#FFFFFF',
  PRIMARY_DISABLED: '#6E454F',
  PRIMARY_MIDDLE: '#FCD1DD',

  SECONDARY: '#30ADFF',
  SECONDARY_DARK: '#95C1DE',
  ORANGE: '#E68619',
  WHITE: '#FFFFFF',

  GREY_900: '#2C2B2B',
  GREY_800: '#4B4A4A',
  GREY_700: '#6E6C6C',
  GREY_600: '#8E8C8B',
  GREY_500: '#B3B0AF',
  GREY_400: '#CAC7C6',
  GREY_300: '#E1DDDD',
  GREY_200: '#EAE6E5',
  GREY_100: '#F5F1F0',
  GREY_50: '#FFFFFF',

  ORIENTAL_BLUE_700: '#009AC9',
  ORIENTAL_BLUE_500: '#05B3E8',
  ORIENTAL_BLUE_400: '#2FBFEB',
  ORIENTAL_BLUE_300: '#5CCBED',
  ORIENTAL_BLUE_200: '#78D4F0',
  ORIENTAL_BLUE_100: '#92DAF0',
  ORIENTAL_BLUE_25: '#CEEAF2',

  YELLOW_GREEN_700: '#84A300',
  YELLOW_GREEN_500: '#9CBF00',
  YELLOW_GREEN_400: '#A8C918',
  YELLOW_GREEN_300: '#B6D145',
  YELLOW_GREEN_200: '#C5DE5D',
  YELLOW_GREEN_100: '#CDE371',
  YELLOW_GREEN_25: '#E9F2C2',

  CORAL_700: '#E8471E',
  CORAL_600: '#F55831',
  CORAL_500: '#FA6E4B',
  CORAL_400: '#FF7E5E',
  CORAL_300: '#FF9980',
  CORAL_200: '#FFAD99',
  CORAL_25: '#FFE4DE',

  NAPLES_YELLOW_700: '#CF8A00',
  NAPLES_YELLOW_600: '#E09600',
  NAPLES_YELLOW_500: '#F5A400',
  NAPLES_YELLOW_400: '#FAAF19',
  NAPLES_YELLOW_300: '#FCBA35',
  NAPLES_YELLOW_200: '#FFC95E',
  NAPLES_YELLOW_25: '#FFEECC',

  RED: '#E34850',
} as const;

/** The theme's palette: the static colours and a few that only themed styles use. */
const light = {
  ...Color,
  GREY_50_80: 'rgba(255,255,255,.8)',
  GOLD_25: '#F8F4EB',
  GOLD_50: '#B7A372',
  GOLD_100: '#8E7842',
  GREEN_50: '#EBF8EF',
  GREEN_100: '#62AD79',
  BLUE_50: '#EBEFF8',
  BLUE_75: '#C5D0E8',
  BLUE_100: '#5C7ABF',
} as const;

/**
 * Taken from the keys of `light`, so a colour added there, or to `Color`, becomes a valid name
 * without a change here.
 */
export type ColorName = keyof typeof light;
/**
 * A palette must have every name. The values are plain strings rather than the literals of
 * `light`, which lets another theme give the same name a different colour.
 */
export type Palette = Record<ColorName, string>;
/**
 * Each name is a key of `colorThemes`, so adding one here does not compile until it has a palette
 * there.
 */
export type ThemeName = 'light' | 'dark';

/**
 * `dark` is a copy with the same values: PRIMARY is '#FF789B' in both. A key written after the
 * spread replaces the colour for `dark` alone, and a colour added to `light` reaches both.
 */
export const colorThemes: Record<ThemeName, Palette> = { light, dark: { ...light } };
