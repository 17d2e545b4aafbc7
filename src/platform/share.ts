import Share from 'react-native-share';

import { isIOS } from '@/platform/device';
import { trackSheet } from '@/platform/systemSheets';

const INSTAGRAM = 'com.burbn.instagram.shareextension';

/** By then the sheet covers the button. Its end is no measure: a sheet that couldn't open never tells. */
const LONGEST_OPENING = 1000;
let isOpening = false;

/** Opens the share sheet, once however often it is asked for. A dismissed or failed one has no consequence. */
function open(options: Parameters<typeof Share.open>[0]) {
  if (isOpening) return;
  isOpening = true;
  setTimeout(() => (isOpening = false), LONGEST_OPENING);
  trackSheet(Share.open({ failOnCancel: false, ...options })).catch(() => {});
}

export const shareLinks = (...links: string[]) => open(isIOS ? { urls: links } : { message: links.join('\n') });

/** A text that ends with its link. On iPhones Instagram, which takes no texts, gets the link alone. */
export const shareText = (text: string, link: string) =>
  open(
    isIOS
      ? {
          activityItemSources: [
            {
              placeholderItem: { type: 'url', content: link },
              item: { [INSTAGRAM]: { type: 'url', content: link } },
              // Without it the sheet waits for the link's page.
              linkMetadata: { originalUrl: link, url: link, title: text.split('\n', 1)[0] },
            },
            { placeholderItem: { type: 'text', content: text }, item: { default: { type: 'text', content: text } } },
          ],
        }
      : { message: text },
  );
