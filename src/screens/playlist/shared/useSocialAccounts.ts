import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent, type EventParams } from '@/platform/analytics';
import { openUrl } from '@/utils/openUrl';
import { sleep } from '@/utils/sleep';
import { profileUrls, type SocialNetwork } from '@/utils/urls';
import { useOneAtATime } from '@/utils/useOneAtATime';

type PerNetwork = Partial<Record<SocialNetwork, string | null>>;

/** One network's own mark, or a link for several. */
export type SocialIconType = SocialNetwork | 'hyperlink';

const networks = ['instagram', 'twitter', 'tiktok'] as const;

const usualLabels = () => ({
  instagram: Translator.t('general.text.viewInstagram'),
  twitter: Translator.t('general.text.viewX'),
  tiktok: Translator.t('general.text.viewTiktok'),
});

/** The addresses of the profiles with these account names. */
export const profilesOf = (names: PerNetwork): PerNetwork =>
  Object.fromEntries(networks.map((type) => [type, names[type] && profileUrls[type](names[type])]));

interface Options {
  /** In the sheet, in place of the usual ones. */
  labels?: Record<SocialNetwork, string>;
  /** What "click_sns" tells beside the network: after a press on its own mark, and after a choice in the sheet. */
  params?: { direct?: EventParams; sheet?: EventParams };
}

/** In ms. The other app takes a moment to come up; a second tap meanwhile would open it twice. */
const OPENING = 1000;

/** Somebody's profiles, by their addresses: `onPress` opens the only one, or asks which. */
export function useSocialAccounts(addresses: PerNetwork, { labels, params }: Options = {}) {
  const showSheet = useActionSheet();
  const [oneAtATime] = useOneAtATime();
  const present = networks.filter((type) => addresses[type]);
  const iconType: SocialIconType | undefined = present.length > 1 ? 'hyperlink' : present[0];

  const open = (type: SocialNetwork, more?: EventParams) => {
    logEvent('click_sns', { type, ...more });
    openUrl(addresses[type]);
  };

  function onPress() {
    if (iconType === 'hyperlink') {
      const texts = labels ?? usualLabels();
      showSheet(present.map((type) => ({ text: texts[type], onPress: () => open(type, params?.sheet) })));
    } else if (iconType) {
      void oneAtATime(() => {
        open(iconType, params?.direct);
        return sleep(OPENING);
      });
    }
  }

  return { iconType, onPress };
}
