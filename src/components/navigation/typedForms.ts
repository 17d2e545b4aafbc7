import type { NavigationState, PartialState } from '@react-navigation/native';
import type { TabName } from '@/navigation/stacks';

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

/** What a move to a tab closes: all that lies over the tabs, and in the tab what lies over the screen that is to show. */
function closedBy(root: State | undefined, tab: TabName, screen?: string) {
  const [tabs, ...over] = routesOf(root);
  const stack = routesOf(routesOf(tabs?.state).find(({ name }) => name === tab)?.state);
  const shown = stack.findLastIndex(({ name }) => name === screen);
  return [...over.flatMap(({ state }) => routesOf(state)), ...(shown < 0 ? [] : stack.slice(shown + 1))];
}

/** The navigator closes those without a word to `usePreventRemove`, so the forms among them are asked here. */
export async function mayOpenTab(root: State | undefined, tab: TabName, screen?: string): Promise<boolean> {
  for (const { key } of closedBy(root, tab, screen)) {
    const mayClose = forms.get(key);
    if (mayClose && !(await mayClose())) return false;
  }
  return true;
}
