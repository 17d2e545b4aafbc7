/*
 * Draws the bar below the tabs from the navigator's state: one button for each route, with an
 * icon, a badge and a label. A press is first announced as an event on the tab and only then
 * turned into navigation, so that a listener can prevent it. The badges and the user's photo come
 * from the store, and the parts share one style hook that follows the theme and the safe area.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import {
  HomeIcon,
  HomeLineIcon,
  type IconProps,
  MapIcon,
  MapLineIcon,
  SearchIcon,
  SearchLineIcon,
  ShareAppFillIcon,
  ShareAppIcon,
} from '@/components/icons';
import { mayCloseRoutes } from '@/components/navigation/typedForms';
import { NotificationBadge, NotificationCountBadge } from '@/components/NotificationBadge';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { type MessageKey, Translator } from '@/i18n/Translator';
import type { TabName } from '@/navigation/stacks';
import { isAndroid } from '@/platform/device';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Icon = ComponentType<IconProps>;

/**
 * An entry without icons makes TabIcon fall back to the user's photo, so leaving out Icon or
 * FocusedIcon changes what is drawn. The record type demands an entry for each tab name.
 */
const tabs: Record<TabName, { label: MessageKey; Icon?: Icon; FocusedIcon?: Icon }> = {
  'app/home': { label: 'general.tabBar.home', Icon: HomeLineIcon, FocusedIcon: HomeIcon },
  'app/search': { label: 'general.tabBar.search', Icon: SearchLineIcon, FocusedIcon: SearchIcon },
  // The user's photo is its icon.
  'app/mypilvo': { label: 'general.tabBar.mypage' },
  'app/share': { label: 'general.tabBar.friends', Icon: ShareAppIcon, FocusedIcon: ShareAppFillIcon },
  'app/map': { label: 'general.tabBar.map', Icon: MapLineIcon, FocusedIcon: MapIcon },
};

export const TabBar = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  const styles = useStyles();
  const hideTabBar = useAppSelector(({ navigation: flags }) => flags.hideTabBar);

  const optionsOf = (key: string) => descriptors[key]?.options;
  // A style may be a nested array or missing; flattening gives one plain object or undefined, so
  // display can be read directly. Only the focused tab's options count here.
  const barStyle = StyleSheet.flatten(optionsOf(state.routes[state.index]!.key)?.tabBarStyle) as ViewStyle | undefined;
  // Two sources can hide the bar: the flag in the store, and the display value that the focused
  // tab sets in its options. Either one is enough.
  if (hideTabBar || barStyle?.display === 'none') return null;

  return (
    <View style={styles.bar}>
      {state.routes.map(({ key, name, state: stack }, index) => {
        const focused = index === state.index;
        // For a tab whose stack holds main, A, B and C, slice(1, -1) asks about A and B: main
        // stays, and C in front learns of the press by itself. A refusal ends the press before the
        // event is sent. A tab that has no nested state yet asks about an empty list.
        const onPress = async () => {
          // A second press returns to the tab's first screen. Of the forms in between only the one in front hears of it.
          if (focused && !(await mayCloseRoutes(stack?.routes.slice(1, -1) ?? []))) return;
          // Sent for the focused tab too: the native stack inside listens for this event and goes
          // back to its first screen, which is why nothing else here pops it.
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!focused && !event.defaultPrevented) navigation.navigate(name);
        };
        return (
          <Touchable
            dim={1}
            key={key}
            label={optionsOf(key)?.tabBarAccessibilityLabel}
            selected={focused}
            testID={optionsOf(key)?.tabBarButtonTestID}
            style={styles.button}
            onPress={onPress}
          >
            <BadgedIcon name={name as TabName} focused={focused} />
            <TabText name={name as TabName} focused={focused} />
          </Touchable>
        );
      })}
    </View>
  );
};

type TabProps = { name: TabName; focused: boolean };

/**
 * Home and the user's own tab get a dot that only tells whether there is news, the friends tab
 * gets a number, and the remaining tabs show the bare icon.
 */
const BadgedIcon = (props: TabProps) => {
  const styles = useStyles();
  const { isChangedMypilvoSpots, isChangedMypilvoPlaylists } = useAppSelector(({ navigation }) => navigation);
  const { dmUnreadCount, followRequestCount } = useAppSelector(({ userNotification }) => userNotification);
  const hasNewMessage = useAppSelector(({ notices }) => notices.hasNewMessage);
  const icon = <TabIcon {...props} />;
  if (props.name === 'app/home' || props.name === 'app/mypilvo') {
    // Each of the two tabs has its own source: new messages for home, and for the other a change
    // in either the spots or the playlists.
    const hasNews = props.name === 'app/home' ? hasNewMessage : isChangedMypilvoSpots || isChangedMypilvoPlaylists;
    return (
      <NotificationBadge hidden={!hasNews} iconBadgeStyle={styles.dot}>
        {icon}
      </NotificationBadge>
    );
  }
  // Both counts are added into one number: 3 unread messages and 2 follow requests give 5.
  if (props.name === 'app/share') {
    return <NotificationCountBadge count={dmUnreadCount + followRequestCount}>{icon}</NotificationCountBadge>;
  }
  return icon;
};

const TabIcon = ({ name, focused }: TabProps) => {
  const styles = useStyles();
  const photo = useAppSelector(({ user }) => user.user.image_uri);
  const { Icon, FocusedIcon } = tabs[name];
  // Undefined for the tab without icons, in either state, which leads to the picture below.
  const Shown = focused ? FocusedIcon : Icon;
  if (Shown) return <Shown style={focused ? styles.focusedIcon : styles.icon} />;
  return (
    <Picture decorative source={resizeImagePath(photo, 100)} style={[styles.photo, focused && styles.focusedPhoto]} />
  );
};

const TabText = ({ name, focused }: TabProps) => (
  <Text framed type="Sys/Caption2" color={focused ? 'GREY_900' : 'GREY_700'}>
    {Translator.t(tabs[name].label)}
  </Text>
);

/**
 * The icon is 2 smaller than the photo on both platforms: 18 to 20 on Android, 22 to 24 elsewhere.
 */
const ICON_SIZE = isAndroid ? 18 : 22;
const PHOTO_SIZE = isAndroid ? 20 : 24;

/**
 * The bar's bottom padding is the safe area inset but at least 6: an inset of 34 gives 34, an
 * inset of 0 gives 6. The photo's radius is half its size, which makes it a circle.
 */
const useStyles = () => {
  const { color } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Kept apart because the focused icon spreads it and changes only the colour, so both states
  // keep the same size.
  const icon = { width: ICON_SIZE, height: ICON_SIZE, color: color.GREY_700 };
  return createStyle({
    bar: {
      flexDirection: 'row',
      paddingTop: 7,
      paddingBottom: Math.max(bottom, 6),
      borderTopWidth: 0.5,
      borderColor: color.GREY_200,
      backgroundColor: color.GREY_100,
    },
    button: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
    icon,
    focusedIcon: { ...icon, color: color.GREY_900 },
    photo: {
      width: PHOTO_SIZE,
      height: PHOTO_SIZE,
      borderRadius: PHOTO_SIZE / 2,
      borderWidth: 1,
      borderColor: color.GREY_300,
    },
    focusedPhoto: { borderColor: color.GREY_900 },
    dot: { top: -2, right: -2, bottom: -8, width: 4, height: 4, borderRadius: 3 },
  });
};
