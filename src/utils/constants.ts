import { Dimensions } from 'react-native';

export { Color } from '@/theme/colors';
export * as URLs from '@/utils/urls';

/** The size that the window had at start: pictures and cards are laid out from it and don't follow a resize. */
export const { width: VIEWPORT_WIDTH, height: VIEWPORT_HEIGHT } = Dimensions.get('window');

export enum MyPilvoScreenMode {
  default = 1,
  editting = 2,
}
