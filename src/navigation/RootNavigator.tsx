/*
 * Decides which part of the app is mounted. Until start-up is done and a root route is known there
 * is only the loading page; after that a navigation container holds one root stack with the
 * navigator of that route, and in the app part the common stack as well. The two listener hooks
 * run above that choice, so they also work during loading, while the listener that opens links is
 * mounted inside the container and waits for its ready flag. Changes of the navigation state feed
 * the screen log and the back key.
 */
import { DefaultTheme, getFocusedRouteNameFromRoute, NavigationContainer, type Theme } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { VisitedBadgeModal } from '@/components/visitedBadge/VisitedBadgeModal';
import { VisitedBadgeProvider } from '@/components/visitedBadge/VisitedBadgeProvider';
import { AuthLoading } from '@/navigation/AuthLoading';
import { container } from '@/navigation/container';
import { NavigationListener } from '@/navigation/listeners/NavigationListener';
import { useBottomTabListener } from '@/navigation/listeners/useBottomTabListener';
import { useUserNotificationListener } from '@/navigation/listeners/useUserNotificationListener';
import { AttrsNavigator, AuthNavigator, CommonNavigator, ReloadNavigator } from '@/navigation/navigators';
import type { AppParams } from '@/navigation/stacks';
import { TabNavigator } from '@/navigation/TabNavigator';
import { noSwipeBack, stackOptions, verticalAnimation } from '@/navigation/transitions';
import { type RootRoute, useRootRoute } from '@/navigation/useRootRoute';
import { useAuth } from '@/platform/identity/AuthProvider';
import { screenViewEvent } from '@/platform/screenViewEvent';
import { useBackKey } from '@/platform/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { useTheme } from '@/theme/theme';

const Root = createNativeStackNavigator<Record<RootRoute, undefined> & Pick<AppParams, 'common'>>();

/**
 * Looked up by the root route, so a new route needs its entry here before it can be shown.
 */
const navigators = { auth: AuthNavigator, reload: ReloadNavigator, attrs: AttrsNavigator, app: TabNavigator };

/**
 * The later spread wins: a key that both sets hold takes its value from the second.
 */
const form = { ...verticalAnimation, ...noSwipeBack };

/** How the common stack as a whole opens and closes, by the screen it shows. */
const commonOptions: Record<string, NativeStackNavigationOptions> = {
  'campaign/use-coupon': form,
  'igspot/review': form,
  'plan/cover/edit': form,
  'plan/qr-share': noSwipeBack,
  'plan/schedule/edit': form,
  'spot/review': form,
};

type Props = {
  /** The start-up still loads, or somebody is just signing in or out. */
  appLoading: boolean;
  /** The offline or the maintenance page lies over it: a link waits until that has gone. */
  isCovered?: boolean;
};

/**
 * A covering page only holds back links: with the route 'app' and isCovered true, ready is false,
 * yet the container stays mounted and the user's place is kept.
 */
export const RootNavigator = ({ appLoading, isCovered }: Props) => {
  const rootRoute = useRootRoute();
  const { authUser } = useAuth();
  const logScreenView = useScreenViewLog();
  const followBackKey = useBackKey(container);
  const theme = useNavigationTheme();
  useUserNotificationListener(useAppSelector(({ user }) => user.user.auth_id));
  useBottomTabListener();

  // Has to stay below the hooks, which must run in the same order on each render. Returning here
  // unmounts the container, and its navigation state goes with it.
  if (appLoading || !rootRoute) return <AuthLoading />;
  return (
    <NavigationContainer
      // What is open over the screens ends with its user too.
      key={authUser?.userId}
      ref={container}
      navigationInChildEnabled
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={logScreenView.onReady}
      onStateChange={() => {
        logScreenView.onStateChange();
        followBackKey();
      }}
    >
      <NavigationListener ready={rootRoute === 'app' && !isCovered} />
      <VisitedBadgeProvider>
        <VisitedBadgeModal />
        <Root.Navigator screenOptions={stackOptions}>
          {/* Another part of the app replaces the whole history. */}
          <Root.Screen key={rootRoute} name={rootRoute} component={navigators[rootRoute]} />
          {rootRoute === 'app' && (
            <Root.Screen
              name="common"
              component={CommonNavigator}
              options={({ route }) => commonOptions[getFocusedRouteNameFromRoute(route) ?? ''] ?? {}}
            />
          )}
        </Root.Navigator>
      </VisitedBadgeProvider>
    </NavigationContainer>
  );
};

/** Each view is logged with the screen before it; the first one of a navigation tree has none but itself. */
function useScreenViewLog() {
  // Lives above the keyed container, so the value outlasts a change of user; that is why onReady
  // has to clear it.
  const lastRouteName = useRef<string>(undefined);
  const onStateChange = () => {
    const name = container.getCurrentRoute()?.name;
    // Going from 'app/home/main' to 'spot/review' logs the pair ('spot/review', 'app/home/main').
    // A state change that leaves the same route name in front, such as new params, logs nothing.
    if (name && name !== lastRouteName.current) screenViewEvent(name, lastRouteName.current ?? name);
    lastRouteName.current = name;
  };
  const onReady = () => {
    // Without the reset the first screen of a new tree would name the previous tree's last screen
    // as its predecessor, or go unlogged if both have the same name.
    lastRouteName.current = undefined;
    onStateChange();
  };
  return { onReady, onStateChange };
}

/**
 * The spread keeps the rest of the default theme, such as its fonts, but colors is replaced as a
 * whole and so must list each colour the theme type asks for.
 */
function useNavigationTheme(): Theme {
  const { color } = useTheme();
  return {
    ...DefaultTheme,
    dark: true,
    colors: {
      primary: color.GREY_900,
      background: color.GREY_50,
      card: color.GREY_50,
      text: color.GREY_50,
      border: color.GREY_50,
      notification: color.CORAL_400,
    },
  };
}
