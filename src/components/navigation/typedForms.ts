import type { NavigationState, PartialState } from '@react-navigation/native';
import type { StackName } from '@/navigation/stacks';

/** Answers once the changes are saved, or the user has said whether to drop them. */
type MayClose = () => Promise<boolean>;

/** Screens with changes that aren't saved yet, by the keys of their routes. */
const forms = new Map<string, MayClose>();

export function registerForm(key: string, mayClose: MayClose) {
  forms.set(key, mayClose);
  return () => void forms.delete(key);
}

type State = NavigationState | PartialState<NavigationState>;
const routesOf = (state?: State) => (state?.routes ?? []) as { key: string; name: string; state?: State }[];

/** What a move to a screen closes: in its stack all that lies over it, and for a tab's also the whole common stack. */
function closedBy(root: State | undefined, stack: StackName, screen?: string) {
  const [tabs, common] = routesOf(root);
  const overTabs = routesOf(common?.state);
  const isTab = stack !== 'common';
  const screens = isTab ? routesOf(routesOf(tabs?.state).find(({ name }) => name === stack)?.state) : overTabs;
  const shown = screens.findLastIndex(({ name }) => name === screen);
  return [...(isTab ? overTabs : []), ...(shown < 0 ? [] : screens.slice(shown + 1))];
}

/** The navigator closes those without a word to `usePreventRemove`, so the forms among them are asked here. */
export async function mayOpenStack(root: State | undefined, stack: StackName, screen?: string): Promise<boolean> {
  for (const { key } of closedBy(root, stack, screen)) {
    const mayClose = forms.get(key);
    if (mayClose && !(await mayClose())) return false;
  }
  return true;
}
