import { Dimensions } from 'react-native';

import { COLUMN_WIDTH } from '@/theme/column';

export * as URLs from '@/utils/urls';

const { width, height } = Dimensions.get('window');

/** The app's size at its start, for code that can't use `useAppSize`. It doesn't follow a resize. */
export const VIEWPORT_WIDTH = Math.min(width, COLUMN_WIDTH);
export const VIEWPORT_HEIGHT = height;

export enum MyPilvoScreenMode {
  default = 1,
  editting = 2,
}
