import { failureOf } from '@/api/failure';
import {
  type LinkMode,
  type LinkNavigation,
  type LinkRule,
  PAGE_NOT_FOUND,
  webPathRules,
} from '@/components/links/linkRules';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { AlertHelper } from '@/utils/AlertHelper';
import { openUrl } from '@/utils/openUrl';
import { pilvoWebPath } from '@/utils/urls';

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
      // A request that failed says nothing about the page.
      if (message) AlertHelper.showError(failureOf(error) === 'refused' ? message : error);
      return handlesFailure;
    }
  }
  if (mode === 'link') AlertHelper.showError(PAGE_NOT_FOUND);
  return false;
}

/** Opens the screen that belongs to a path of the product's web site; false when there is none. */
export function useNavigatePilvo(mode?: LinkMode) {
  const navigation = useAppNavigation();
  return (path: string) => followLink(webPathRules, path, navigation, mode);
}

/** Opens an address that stands in a text: our own pages in the app, all others outside. */
export function useOpenAddress(mode?: LinkMode) {
  const navigatePilvo = useNavigatePilvo(mode);
  return async (address: string) => {
    const path = pilvoWebPath(address);
    if (!path || !(await navigatePilvo(path))) openUrl(address);
  };
}
