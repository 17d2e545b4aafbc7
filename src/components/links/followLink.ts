import { failureOf } from '@/api/failure';
import { type LinkNavigation, linkNavigation } from '@/components/links/linkNavigation';
import { type LinkMode, type LinkRule, PAGE_NOT_FOUND, webPathRules } from '@/components/links/linkRules';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { AlertHelper } from '@/utils/AlertHelper';
import { openUrl } from '@/utils/openUrl';
import { pilvoWebPath } from '@/utils/urls';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Takes a whole address, or one that begins with its path. */
function partsOf(address: string) {
  const [, path = '', query] = /^(?:https?:\/\/[^/?#]*)?([^?#]*)(?:\?([^#]*))?/i.exec(address) ?? [];
  return { path: path.replace(/\/$/, ''), query };
}

/** Opens the screen that an address stands for and tells whether there was one. */
export async function followLink(
  rules: LinkRule[],
  address: string,
  navigation: LinkNavigation,
  mode?: LinkMode,
): Promise<boolean> {
  const { path, query } = partsOf(address);
  for (const { pattern, open, notFound, handlesFailure = false } of rules) {
    const match = pattern.exec(path);
    if (!match) continue;
    try {
      await open(navigation, match.slice(1), mode, query);
      return true;
    } catch (error) {
      const message = notFound ?? (mode === 'link' && PAGE_NOT_FOUND);
      const isRefused = failureOf(error) === 'refused';
      if (!isRefused && navigation.waitAgain?.()) return handlesFailure;
      // A request that failed says nothing about the page.
      if (message && navigation.isWanted()) AlertHelper.showError(isRefused ? message : error);
      return handlesFailure;
    }
  }
  if (mode === 'link') AlertHelper.showError(PAGE_NOT_FOUND);
  return false;
}

/** For a link that stands in a text: who has gone on from its screen meanwhile stays where they are. */
function whileInView(navigation: ReturnType<typeof useAppNavigation>) {
  let hasMoved = false;
  /** The first of two moves leaves the screen itself. */
  return linkNavigation(navigation, () => (hasMoved ||= navigation.isFocused()));
}

/** Opens the screen that belongs to a path of the product's web site; false when there is none. */
function useNavigatePilvo(mode?: LinkMode) {
  const navigation = useAppNavigation();
  return async (path: string) => {
    const link = whileInView(navigation);
    return (await followLink(webPathRules, path, link, mode)) || !link.isWanted();
  };
}

/** Opens an address that stands in a text: our own pages in the app, all others outside. And tells whether it is busy. */
export function useOpenAddress(mode?: LinkMode) {
  const navigatePilvo = useNavigatePilvo(mode);
  const [oneAtATime, opening] = useOneAtATime();
  const openAddress = (address: string) =>
    oneAtATime(async () => {
      const path = pilvoWebPath(address);
      if (!path || !(await navigatePilvo(path))) openUrl(address);
    });
  return [openAddress, opening] as const;
}
