import {
  CommonActions,
  NavigationContainerRefContext,
  type NavigationProp,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { mayOpenStack } from '@/components/navigation/typedForms';
import type { AppParams, StackName } from '@/navigation/stacks';

type Destination<Name extends keyof AppParams> = {
  [Each in Name]: undefined extends AppParams[Each]
    ? [name: Each, params?: AppParams[Each]]
    : [name: Each, params: AppParams[Each]];
}[Name];

/**
 * Moves between screens. `navigate` returns to a screen that is already open, closing those above it; `push` always
 * opens another one.
 */
export function useAppNavigation() {
  const navigation = useNavigation<NavigationProp<AppParams>>();
  const container = useContext(NavigationContainerRefContext);
  return {
    ...navigation,
    navigate<Name extends keyof AppParams>(...[name, params]: Destination<Name>) {
      const nested = params && 'screen' in params;
      navigation.dispatch(CommonActions.navigate(name, nested ? { ...params, pop: true } : params, { pop: true }));
    },
    /**
     * For links, messages and whatever else may come while a form with changes is open: opens a screen in its stack, but
     * asks before that closes the form. Tells whether the way was free.
     */
    async openStack<Name extends StackName>(name: Name, target: NonNullable<AppParams[Name]>) {
      const isFree = await mayOpenStack(container?.getRootState(), name, target.screen);
      if (isFree) navigation.dispatch(CommonActions.navigate(name, { ...target, pop: true }, { pop: true }));
      return isFree;
    },
    push<Name extends keyof AppParams>(...[name, params]: Destination<Name>) {
      navigation.dispatch(StackActions.push(name, params));
    },
    /** For the end of a request: the user may have left the screen meanwhile, and stays where they are then. */
    goBackIfHere() {
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    },
  };
}

/** The route of the screen that calls it, with the parameters of that name: `useAppRoute<'spot/main'>()`. */
export const useAppRoute = <Name extends keyof AppParams>() => useRoute<RouteProp<AppParams, Name>>();
