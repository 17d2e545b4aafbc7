import type { ReactNode } from 'react';
import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/** Takes the dialog away unanswered. Phones offer no such way. */
export type CloseAlert = (() => void) | void;

/** The system's own dialog. Without buttons it has one with the system's label. */
export const alert = (title: string, message?: string, buttons?: AlertButton[]): CloseAlert =>
  Alert.alert(title, message, buttons);

export const AlertHost = (): ReactNode => null;
