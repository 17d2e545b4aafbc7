/*
 * Builds a stack navigator for each named stack out of two tables: one lists the screens of a
 * stack, the other says how each screen is loaded and configured. Screens are wrapped once for
 * lazy loading and then shared between the stacks.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { OnTabBar } from '@/components/page/useBottomInset';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Route } from '@/navigation/routes/route';
import { type ScreenName, type ScreenParams, routes } from '@/navigation/routes/table';
import { type StackName, stacks } from '@/navigation/stacks';
import { stackOptions } from '@/navigation/transitions';

const Stack = createNativeStackNavigator<ScreenParams>();

/** One component for each screen, shared by the stacks that hold it. */
const screens = Object.fromEntries(
  Object.entries(routes).map(([name, { load }]) => [name, lazyScreen(load)]),
) as Record<ScreenName, ComponentType>;

/**
 * Call it at module level only: each call returns a new component type, and one made during a
 * render would remount its whole stack. The layout tells a screen whether it sits on the tab bar,
 * which needs both an 'app/' stack and a route that doesn't hide the bar; in 'common' it is false.
 */
function createStack(stack: StackName) {
  const names: readonly ScreenName[] = stacks[stack];
  return function StackNavigator() {
    return (
      <Stack.Navigator
        screenOptions={stackOptions}
        screenLayout={({ route, children }) => (
          <OnTabBar value={stack.startsWith('app/') && !routes[route.name].hidesTabBar}>{children}</OnTabBar>
        )}
      >
        {names.map((name) => {
          // The table's functions take the bare params, while the library passes an object around
          // them, hence the small wrappers. A route without getId passes undefined on.
          const { getId, options } = routes[name] as Route<unknown>;
          return (
            <Stack.Screen
              key={name}
              name={name}
              component={screens[name]}
              getId={getId && (({ params }) => getId(params))}
              options={typeof options === 'function' ? ({ route }) => options(route.params) : options}
            />
          );
        })}
      </Stack.Navigator>
    );
  };
}

export const AuthNavigator = createStack('auth');
export const AttrsNavigator = createStack('attrs');
export const ReloadNavigator = createStack('reload');
export const HomeNavigator = createStack('app/home');
export const SearchNavigator = createStack('app/search');
export const MyPilvoNavigator = createStack('app/mypilvo');
export const ShareNavigator = createStack('app/share');
export const MapNavigator = createStack('app/map');
/** What any tab can open on top of the tabs. */
export const CommonNavigator = createStack('common');
