import type { ReactNode } from 'react';
import { Alert, AppState, type AlertButton } from 'react-native';
import { isAndroid } from '@/platform/device';
import { answersTooSoon } from '@/platform/secondTap';

export type { AlertButton };

/** Takes the dialog away unanswered. Phones offer no such way. */
export type CloseAlert = (() => void) | void;

/** The system's own dialog. Without buttons it has one with the system's label. */
export const alert = (title: string, message?: string, buttons?: AlertButton[]): CloseAlert => {
  // A second tap on what has opened the dialog would answer it unread: it is asked again.
  const answers = buttons?.map((button) => ({
    ...button,
    onPress: () => (answersTooSoon() ? show() : button.onPress?.()),
  }));
  const show = () => Alert.alert(title, message, answers);
  if (!isAndroid || AppState.currentState === 'active') return show();
  // Android forgets what it is asked while the user is in another app, or in the photo picker.
  const returning = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    returning.remove();
    show();
  });
};

/** For the end of a session. On phones they stay, and what their answers dispatch is dropped: see `useAppDispatch`. */
export const closeQuestions = (): void => undefined;

export const AlertHost = (): ReactNode => null;
