import { createContext, useContext, useState, type PropsWithChildren } from 'react';
import type { StyleSheet } from 'react-native';

import { colorThemes, type Palette, type ThemeName } from '@/theme/colors';
import { densityBucket } from '@/theme/density';
import { fontThemes, type DensityBucket, type FontTable } from '@/theme/fonts';
import { fontSpaceThemes, radiusThemes, type RadiusSize, type SpaceSize } from '@/theme/sizes';

type Theme = {
  appearance: string;
  color: Palette;
  fontSize: FontTable;
  spaceSize: typeof SpaceSize;
  radius: typeof RadiusSize;
};

const buildTheme = (appearance: string, name: ThemeName, density: DensityBucket): Theme => ({
  appearance,
  color: colorThemes[name],
  fontSize: fontThemes[density],
  spaceSize: fontSpaceThemes[density],
  radius: radiusThemes[density],
});

const ThemeContext = createContext(buildTheme('light', 'light', 'mdpi'));

type Props = PropsWithChildren<{ appearance?: string; theme?: ThemeName }>;

export const ThemeProvider = ({ appearance = 'light', theme = 'light', children }: Props) => {
  const [density] = useState(densityBucket);
  const value = buildTheme(appearance, theme, density);
  return <ThemeContext value={value}>{children}</ThemeContext>;
};

export const useTheme = () => useContext(ThemeContext);

/** Hands the styles back as they are; it is here so that TypeScript checks each of them where it is written. */
export const createStyle: typeof StyleSheet.create = (styles) => styles;
