export type Alert = { type: 'info' | 'error' | 'notification'; message: string };

let alert: ((alert: Alert) => void) | undefined;
let onClose: (() => void) | undefined;

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** A refusal's own words, else what the failure says of itself: a gateway's HTML page has no words for the user. */
const messageOf = (error: unknown) => {
  if (typeof error !== 'object' || !error) return text(error);
  const { response, message } = error as { response?: { data?: { message?: unknown } }; message?: unknown };
  return text(response?.data?.message) || (response?.data || error instanceof Error ? text(message) : '');
};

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
