import { ActionSheetIOS } from 'react-native';

/** A file of its own: React Native for Web has no `ActionSheetIOS`, and for the name alone all of it would be loaded. */
export const dismissActionSheet = (): void => ActionSheetIOS.dismissActionSheet();
