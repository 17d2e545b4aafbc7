import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/**
 * For every stack. Left unset, iOS 26 takes a swipe to the right anywhere on a page for the way back, and so the drag of
 * a map or a photo. The one from the edge stays.
 */
export const stackOptions: NativeStackNavigationOptions = { headerShown: false, fullScreenGestureEnabled: false };

/** The card slides up from the bottom when it opens and down when it closes. */
export const verticalAnimation: NativeStackNavigationOptions = { animation: 'slide_from_bottom' };

export const forFade: NativeStackNavigationOptions = { animation: 'fade' };

/** A modal sheet with rounded top corners. */
export const sheet: NativeStackNavigationOptions = {
  presentation: 'modal',
  contentStyle: { borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden' },
};

export const noSwipeBack: NativeStackNavigationOptions = { gestureEnabled: false };
