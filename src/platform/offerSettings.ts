import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { openSettings } from '@/platform/openSettings';

/** Tells what the user has to allow in the system's settings, and leads there. */
export const offerSettings = (title: string, message?: string) =>
  alert(
    title,
    message,
    openSettings && [
      { text: Translator.t('general.text.openSettings'), onPress: openSettings },
      { text: Translator.t('general.btn.cancel'), style: 'cancel' },
    ],
  );
