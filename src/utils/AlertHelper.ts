import { Translator } from '@/i18n/Translator';

export type Alert = { type: 'info' | 'error' | 'notification'; message: string };

let alert: ((alert: Alert) => void) | undefined;
let onClose: (() => void) | undefined;

/** A failure whose message was written for the user. */
export class ReadableError extends Error {}

type RequestError = Error & { isAxiosError?: boolean; response?: { data?: { message?: unknown } } };

/** Words that were meant for the user, else general ones: what an exception says of itself is for programmers. */
function messageOf(error: unknown): string {
  if (typeof error === 'string') return error;
  if (error instanceof ReadableError) return error.message;
  const { isAxiosError, response } = (error ?? {}) as RequestError;
  const refusal = response?.data?.message;
  if (refusal && typeof refusal === 'string') return refusal;
  if (isAxiosError && !response) return Translator.t('alert.networkError');
  return response || error instanceof Error ? Translator.t('alert.accurredError') : '';
}

/** Banners for code that holds no screen. Until the app's main part is shown nothing appears. */
export const AlertHelper = {
  setAlert(show: (alert: Alert) => void) {
    alert = show;
  },

  show(type: Alert['type'], message: string) {
    alert?.({ type, message });
  },

  showError(error: unknown) {
    const message = messageOf(error);
    if (message) AlertHelper.show('error', message);
  },

  setOnClose(callback: () => void) {
    onClose = callback;
  },

  invokeOnClose() {
    onClose?.();
  },
};

/** For who knows only that something went wrong. Where the error itself is at hand, `showError` says more. */
export const showErrorBanner = () => AlertHelper.show('error', Translator.t('alert.accurredError'));
