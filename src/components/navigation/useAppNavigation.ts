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
import { closedBy, mayCloseRoutes } from '@/components/navigation/typedForms';
import type { ScreenName } from '@/navigation/routes/table';
import type { AppParams } from '@/navigation/stacks';
import { somethingOpens } from '@/platform/secondTap';

export type RouteName = keyof AppParams;

export type Destination<Name extends RouteName> = {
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
    /**
     * Asks before that closes a form with changes. Of a move into another stack it tells whether the way was free, at once
     * if there was no question.
     */
    navigate<Name extends RouteName>(...[name, params]: Destination<Name>): true | Promise<boolean> {
      const screen = params && 'screen' in params ? (params.screen as ScreenName) : undefined;
      const move = () => {
        navigation.dispatch(CommonActions.navigate(name, screen ? { ...params, pop: true } : params, { pop: true }));
        return true as const;
      };
      const isFree = mayCloseRoutes(closedBy(container?.getRootState(), name, screen));
      return isFree === true ? move() : isFree.then((agreed) => agreed && move());
    },
    push<Name extends RouteName>(...[name, params]: Destination<Name>) {
      navigation.dispatch(StackActions.push(name, params));
    },
    /**
     * For the end of a request: the user may have left the screen meanwhile, and stays where they are then. A second tap on
     * "save" isn't meant for the screen beneath.
     */
    goBackIfHere() {
      if (!navigation.isFocused() || !navigation.canGoBack()) return;
      navigation.goBack();
      somethingOpens();
    },
  };
}

/** The route of the screen that calls it, with the parameters of that name: `useAppRoute<'spot/main'>()`. */
export const useAppRoute = <Name extends RouteName>() => useRoute<RouteProp<AppParams, Name>>();
