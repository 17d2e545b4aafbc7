import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute, useIsFocused, type Route } from '@react-navigation/native';
import type { ComponentType, PropsWithChildren } from 'react';
import { View } from 'react-native';
import {
  HomeNavigator,
  MapNavigator,
  MyPilvoNavigator,
  SearchNavigator,
  ShareNavigator,
} from '@/navigation/navigators';
import { type ScreenName, routes } from '@/navigation/routes/table';
import type { AppParams, TabName } from '@/navigation/stacks';
import { TabBar } from '@/navigation/TabBar';
import { inertIf } from '@/platform/browserPage';
import { isAndroid, isIOS } from '@/platform/device';
import { useIsKeyboardShown } from '@/platform/keyboard';

const Tab = createBottomTabNavigator<Pick<AppParams, TabName>>();

const navigators: Record<TabName, ComponentType> = {
  'app/home': HomeNavigator,
  'app/search': SearchNavigator,
  'app/mypilvo': MyPilvoNavigator,
  'app/share': ShareNavigator,
  'app/map': MapNavigator,
};

/** Android pushes the bar up above the keyboard: where lists are searched there's no room for it. */
const tabsThatYieldToKeyboard: TabName[] = ['app/search', 'app/share'];

/** Decided by the screen that the tab's stack shows. */
const getTabBarVisibility = (tab: Partial<Route<string>>) => {
  const screen = getFocusedRouteNameFromRoute(tab) as ScreenName | undefined;
  return screen && routes[screen].hidesTabBar ? 'none' : 'flex';
};

/** In a browser the other tabs stay in the page, beneath the open one. */
const Scene = ({ children }: PropsWithChildren) => (
  <View {...inertIf(!useIsFocused())} style={{ flex: 1 }}>
    {children}
  </View>
);

export const TabNavigator = () => {
  const hasKeyboard = useIsKeyboardShown() && isAndroid;
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Scene>{children}</Scene>}
      tabBar={(props) => <TabBar {...props} />}
    >
      {(Object.keys(navigators) as TabName[]).map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={navigators[name]}
          options={({ route }) => ({
            // An iPhone is quick enough to have the other tabs ready before they are opened.
            lazy: !isIOS,
            // The deck's cards reach past the edge: a browser would shift all tabs sideways to show a focused button.
            sceneStyle: { overflow: 'hidden' },
            tabBarStyle: {
              display: hasKeyboard && tabsThatYieldToKeyboard.includes(name) ? 'none' : getTabBarVisibility(route),
            },
          })}
        />
      ))}
    </Tab.Navigator>
  );
};
