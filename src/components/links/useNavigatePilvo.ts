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

/** Opens the screen that an address stands for and tells whether there was one. */
export async function followLink(
  rules: LinkRule[],
  address: string,
  navigation: LinkNavigation,
  mode?: LinkMode,
): Promise<boolean> {
  for (const { pattern, open, notFound, handlesFailure = false } of rules) {
    const match = pattern.exec(address);
    if (!match) continue;
    try {
      await open(navigation, match.slice(1), mode);
      return true;
    } catch {
      const message = notFound ?? (mode === 'link' && PAGE_NOT_FOUND);
      if (message) AlertHelper.showError(message);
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
