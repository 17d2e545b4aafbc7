import { copyText } from '@/platform/clipboard';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';

/** Puts a text on the clipboard and shows `copied` as a banner, or the error banner where the device refuses. */
export async function copyAndTell(text: string, copied: string) {
  if (await copyText(text)) AlertHelper.show('info', copied);
  else showErrorBanner();
}
