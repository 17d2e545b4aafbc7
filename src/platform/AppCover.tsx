import { type ReactNode, useEffect } from 'react';
import { Keyboard, Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { isIOS } from '@/platform/device';

/**
 * Lies over the whole app with its sheets and open modals, for screen readers too, and leaves all of it as it is. The back
 * key does nothing: on older Androids leaving would end the app, and with it what has been typed.
 */
export function AppCover({ children }: { children: ReactNode }) {
  useEffect(() => Keyboard.dismiss(), []);
  // An iPhone refuses a modal beside another one.
  if (isIOS) return <FullWindowOverlay>{children}</FullWindowOverlay>;
  return <Modal>{children}</Modal>;
}
