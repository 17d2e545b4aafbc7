import type { NavigationState, PartialState } from '@react-navigation/native';

interface Form {
  /** That of its route. */
  key: string;
  screen: string;
  /** The plan to which it belongs. */
  planId?: number;
  /** The user has saved or deleted, and is being led out. */
  isLeaving: () => boolean;
  /** Answers once the changes are saved, or the user has said whether to drop them. */
  mayClose: () => Promise<boolean>;
}

/** The open forms with changes that aren't saved yet. */
const forms = new Set<Form>();

export function registerForm(form: Form) {
  forms.add(form);
  return () => void forms.delete(form);
}

/** For a plan that is closed to the user: nobody is asked about changes that can't be saved any more. */
export function dropFormsOfPlan(planId: number) {
  for (const form of forms) if (form.planId === planId) forms.delete(form);
}

/** Whether the changes in these forms may go: known at once if there are none, so that most moves don't wait. */
export function mayClose(isConcerned: (form: Form) => boolean): true | Promise<boolean> {
  const concerned = [...forms].filter((form) => !form.isLeaving() && isConcerned(form));
  return concerned.length === 0 || askInTurn(concerned);
}

/** The same of the forms on these routes. */
export const mayCloseRoutes = (routes: { key?: string }[]) =>
  mayClose((form) => routes.some(({ key }) => key === form.key));

async function askInTurn(concerned: Form[]) {
  for (const form of concerned) {
    if (forms.has(form) && !(await form.mayClose())) return false;
  }
  return true;
}

type State = NavigationState | PartialState<NavigationState>;
const routesOf = (state?: State) => (state?.routes ?? []) as { key: string; name: string; state?: State }[];

function above(routes: ReturnType<typeof routesOf>, screen?: string) {
  const shown = routes.findLastIndex(({ name }) => name === screen);
  return shown < 0 ? [] : routes.slice(shown + 1);
}

function shownStack(state?: State): State | undefined {
  const inner = state?.routes[state.index ?? 0]?.state;
  return inner ? shownStack(inner) : state;
}

/**
 * The routes that a move closes without a word to `usePreventRemove`. A tab's screen closes the whole common stack, and any
 * screen what lies over it in its own. `name` is that of the stack, or of a screen in the one that shows.
 */
export function closedBy(root: State | undefined, name: string, screen?: string) {
  const [tabs, common] = routesOf(root);
  const overTabs = routesOf(common?.state);
  const tab = routesOf(tabs?.state).find((route) => route.name === name);
  if (tab) return [...overTabs, ...above(routesOf(tab.state), screen)];
  if (name === 'common') return above(overTabs, screen);
  // The one in front does hear of it.
  return above(routesOf(shownStack(root)), name).slice(0, -1);
}
