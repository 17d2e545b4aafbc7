import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { GlobalAlert } from '@/components/overlays/GlobalAlert';
import { VisitedBadgeProvider } from '@/components/visitedBadge/VisitedBadgeProvider';
import { WalkthroughProvider } from '@/components/walkthrough/WalkthroughProvider';
import { routes, type ScreenName, type ScreenParams } from '@/navigation/routes/table';
import { stacks } from '@/navigation/stacks';
import { testStore, type TestStore } from '@/testing/testStore';

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;

/** Lies under the screen, so that going back leads somewhere. */
export const PREVIOUS = 'previous';
const names = [...new Set([PREVIOUS, 'app', ...Object.keys(stacks), ...Object.keys(routes)])];

type Options<Name extends ScreenName> = { route?: Name; params?: ScreenParams[Name]; store?: TestStore };

/**
 * Renders a screen, or a part of one, as the route given: with the real store, navigation and banners. Every other
 * route can be opened and is blank; `currentRoute()` tells name and parameters of the one on top.
 */
export function renderScreen<Name extends ScreenName = 'app/home/main'>(
  element: ReactElement,
  { route = 'app/home/main' as Name, params, store = testStore() }: Options<Name> = {},
) {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const initialState = { routes: [{ name: PREVIOUS }, { name: route, params: params as object | undefined }] };

  const wrapper = ({ children }: PropsWithChildren) => (
    <GestureHandlerRootView>
      <Provider store={store}>
        <ActionSheetProvider>
          <WalkthroughProvider>
            {/* First, so that it is there for what the screen tells as it mounts. */}
            <GlobalAlert />
            <NavigationContainer ref={navigation} initialState={initialState}>
              <VisitedBadgeProvider>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  {names.map((name) => (
                    <Stack.Screen key={name} name={name}>
                      {name === route ? () => children : Elsewhere}
                    </Stack.Screen>
                  ))}
                </Stack.Navigator>
              </VisitedBadgeProvider>
            </NavigationContainer>
          </WalkthroughProvider>
        </ActionSheetProvider>
      </Provider>
    </GestureHandlerRootView>
  );

  const currentRoute = () => {
    const { name, params } = navigation.getCurrentRoute()!;
    return { name, params };
  };
  return { ...render(element, { wrapper }), store, navigation, currentRoute };
}
