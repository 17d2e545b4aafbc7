import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what changes while its user is elsewhere. An iPhone first finishes what it is reading. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
