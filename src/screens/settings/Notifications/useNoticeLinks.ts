import { useOpenAddress } from '@/components/links/followLink';
import type { LinkPattern } from '@/components/LinkText';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { sleep } from '@/utils/sleep';

/** In ms. The search tab shows its first screen before a playlist opens over it, so that there is a way back. */
const TAB_DELAY = 200;

/** Every link is written "[tag:square](round)". */
const square = (markup: string) => markup.slice(markup.indexOf(':') + 1, markup.indexOf(']('));
const round = (markup: string) => markup.slice(markup.indexOf('](') + 2, -1);

/** The four kinds of link that the editors write into a notice, and whether one is being opened. */
export function useNoticeLinks() {
  const navigation = useAppNavigation();
  const [openAddress, opening] = useOpenAddress();

  const openPlaylist = async (playlistId: number) => {
    if (!(await navigation.navigate('app/search', { screen: 'app/search/main' }))) return;
    await sleep(TAB_DELAY);
    navigation.navigate('app/search', { screen: 'playlists/show', params: { playlistId } });
  };

  const links: LinkPattern[] = [
    { pattern: /(\[url\]\([^)\r\n]*\))/, renderText: round, onPress: (link) => openAddress(round(link)) },
    { pattern: /(\[url:[^\]\r\n]+\]\([^)\r\n]*\))/, renderText: square, onPress: (link) => openAddress(round(link)) },
    {
      pattern: /(\[playlist:\d+\]\([^)\r\n]*\))/,
      renderText: round,
      onPress: (link) => openPlaylist(Number(square(link))),
    },
    {
      pattern: /(\[spot:\d+\]\([^)\r\n]*\))/,
      renderText: round,
      onPress: (link) => navigation.navigate('spot/main', { spotId: Number(square(link)) }),
    },
  ];
  return [links, opening] as const;
}
