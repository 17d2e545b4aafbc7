import { PixelRatio, Platform } from 'react-native';

import type { DensityBucket } from '@/theme/fonts';

const upTo: [dpi: number, bucket: DensityBucket][] = [
  [160, 'mdpi'],
  [240, 'hdpi'],
  [320, 'xhdpi'],
  [480, 'xxhdpi'],
  [640, 'xxxhdpi'],
];

export const densityBucket = (): DensityBucket => {
  if (Platform.OS === 'ios') return 'ios';
  const dpi = PixelRatio.get() * 160;
  if (dpi < 120) return 'ldpi';
  return upTo.find(([limit]) => dpi <= limit)?.[1] ?? 'mdpi';
};
