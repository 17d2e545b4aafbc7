import Share from 'react-native-share';

import { isIOS } from '@/platform/device';

const INSTAGRAM = 'com.burbn.instagram.shareextension';

/** Opens the share sheet. A dismissed or failed one has no consequence. */
const open = (options: Parameters<typeof Share.open>[0]) =>
  Share.open({ failOnCancel: false, ...options }).catch(() => {});

export const shareLinks = (...links: string[]) => void open(isIOS ? { urls: links } : { message: links.join('\n') });

/** A text that ends with its link. On iPhones Instagram, which takes no texts, gets the link alone. */
export const shareText = (text: string, link: string) =>
  void open(
    isIOS
      ? {
          activityItemSources: [
            { placeholderItem: { type: 'url', content: link }, item: { [INSTAGRAM]: { type: 'url', content: link } } },
            { placeholderItem: { type: 'text', content: text }, item: { default: { type: 'text', content: text } } },
          ],
        }
      : { message: text },
  );
