import type { DensityBucket } from '@/theme/fonts';

export const SpaceSize = { extraSmall: 4, small: 8, regularSmall: 12, regular: 16, large: 24, extraLarge: 32 } as const;

export const RadiusSize = {
  tiny: 4,
  xsmall: 8,
  mediumSmall: 10,
  small: 12,
  medium: 16,
  large: 24,
  circle: 24,
} as const;

/** Every screen density has the same scale so far; a table lets one differ without touching a screen. */
const forAll = <T>(scale: T): Record<DensityBucket, T> => ({
  ldpi: scale,
  mdpi: scale,
  hdpi: scale,
  xhdpi: scale,
  xxhdpi: scale,
  xxxhdpi: scale,
  ios: scale,
});

export const fontSpaceThemes = forAll(SpaceSize);
export const radiusThemes = forAll(RadiusSize);
