import { useEffect, useEffectEvent } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import type { ScreenName } from '@/navigation/routes/table';
import { type StackName, stacks } from '@/navigation/stacks';
import { LOCAL_SERVICES_URL } from '@/platform/config';

declare global {
  /** Opens a screen in the given stack, or in the first that holds it. */
  var openRoute: ((screen: ScreenName, params?: object, stack?: StackName) => void) | undefined;
}

const screensOf = (stack: StackName): readonly ScreenName[] => stacks[stack];

const stackOf = (screen: ScreenName) =>
  (Object.keys(stacks) as StackName[]).find((stack) => screensOf(stack).includes(screen));

/** Only in a build on the local services: journeys, and developers in the console, open any screen by its name. */
export function useRouteOpener(ready: boolean) {
  const { navigate } = useAppNavigation();

  const open = useEffectEvent((screen: ScreenName, params?: object, stack = stackOf(screen)) => {
    if (!stack) throw new Error(`No stack holds a screen named "${screen}"`);
    // A tab keeps its first screen beneath the opened one, as a way back.
    const initial = stack === 'common' || screensOf(stack)[0] === screen;
    navigate(stack as 'common', { screen, params, initial } as never);
  });

  useEffect(() => {
    if (!ready || !LOCAL_SERVICES_URL) return;
    // The screens mount in this same commit, and can be navigated to only after it.
    const timer = setTimeout(() => (globalThis.openRoute = (...call) => open(...call)));
    return () => {
      clearTimeout(timer);
      globalThis.openRoute = undefined;
    };
  }, [ready]);
}
