import { Translator } from '@/i18n/Translator';
import { copyAndTell } from '@/platform/copyAndTell';

/** The browser's share sheet; where it has none, the clipboard, and the user is told so. */
const share = async (text: string) => {
  if (navigator.share) return navigator.share({ text }).catch(() => {});
  await copyAndTell(text, Translator.t('share.invitation.copiedUrl'));
};

export const shareLinks = (...links: string[]) => void share(links.join('\n'));

export const shareText = (text: string, _link: string) => void share(text);
