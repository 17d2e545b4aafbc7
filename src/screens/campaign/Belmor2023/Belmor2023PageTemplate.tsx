import { useRoute } from '@react-navigation/native';
import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { HelpIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { CampaignSwipeablePanel } from '@/screens/campaign/Belmor2023/CampaignSwipeablePanel';
import { createStyle } from '@/theme/theme';

type Props = {
  overview: ReactNode;
  /** Rides below the overview until it docks under the header. */
  bar: ReactNode;
  grid: ReactNode;
  onPressHelp: () => void;
  onEndReached: () => void;
};

const HEADER_HEIGHT = 44;
const BAR_HEIGHT = 52;
const NEAR_THE_END = 50;

export const Belmor2023PageTemplate = ({ overview, bar, grid, onPressHelp, onEndReached }: Props) => {
  const dock = useSafeAreaInsets().top + HEADER_HEIGHT;
  const styles = useStyles();
  const offset = useSharedValue(0);
  const barPlace = useSharedValue(426.5);
  const belowDock = useDerivedValue(() => Math.max(0, barPlace.get() - offset.get() - dock));

  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement, contentSize }) => {
    offset.set(contentOffset.y);
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END) scheduleOnRN(onEndReached);
  });
  // The overview's height rather than the gap's top: a browser tells nothing of a view that only moves.
  const placeBar = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) barPlace.set(layout.height);
  };

  return (
    <Page safe="none" ground="GREY_100" overlay={<CampaignSwipeablePanel />}>
      <Animated.ScrollView showsVerticalScrollIndicator={false} scrollEventThrottle={16} onScroll={onScroll}>
        <View style={styles.overview} onLayout={placeBar}>
          {overview}
        </View>
        {grid}
      </Animated.ScrollView>
      <FadingLayer offset={offset} from={0} style={styles.across}>
        <BackSaveHeader height={dock} onPressHelp={onPressHelp} />
      </FadingLayer>
      <RidingBar dock={dock} belowDock={belowDock}>
        {bar}
      </RidingBar>
      <FadingLayer offset={offset} from={1} style={styles.back}>
        <BackCircleButton />
      </FadingLayer>
    </Page>
  );
};

function useIsPositive(value: SharedValue<number>, atFirst: boolean) {
  const [isPositive, setPositive] = useState(atFirst);
  useAnimatedReaction(
    () => value.get() > 0,
    (now, before) => {
      if (now !== before) scheduleOnRN(setPositive, now);
    },
  );
  return isPositive;
}

type BarProps = PropsWithChildren<{ dock: number; belowDock: SharedValue<number> }>;

/** While it rides, a finger or the wheel scrolls the page through it. Docked, it shields the cards beneath it. */
const RidingBar = ({ dock, belowDock, children }: BarProps) => {
  const styles = useStyles();
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: dock + belowDock.get() }] }));
  const isRiding = useIsPositive(belowDock, true);
  return (
    <Animated.View pointerEvents={isRiding ? 'box-none' : 'auto'} style={[styles.across, styles.bar, place]}>
      {children}
    </Animated.View>
  );
};

type LayerProps = PropsWithChildren<{
  offset: SharedValue<number>;
  /** Its opacity at the top of the page; further down it has the other one. */
  from: 0 | 1;
  style: StyleProp<ViewStyle>;
}>;

/** Empty while it can't be seen, so that neither a finger nor a screen reader finds its buttons. */
const FadingLayer = ({ offset, from, style, children }: LayerProps) => {
  const opacity = useDerivedValue(() => interpolate(offset.get(), [100, 200], [from, 1 - from], 'clamp'));
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const isSeen = useIsPositive(opacity, from > 0);
  return <Animated.View style={[style, fading]}>{isSeen && children}</Animated.View>;
};

/** The page's own, with help in place of saving. */
const BackSaveHeader = ({ height, onPressHelp }: { height: number; onPressHelp: () => void }) => {
  const { goBack } = useAppNavigation();
  const { name } = useRoute();
  return (
    <BasicHeader
      safeTop
      title="【ベルモア通り】キャンペーン対象店舗"
      style={{ height }}
      renderRight={() => <HeaderButton Icon={HelpIcon} label="キャンペーン詳細" onPress={onPressHelp} />}
      onPressBack={() => {
        logEvent('click_close', { name });
        goBack();
      }}
    />
  );
};

const useStyles = () => {
  const { top } = useSafeAreaInsets();
  return createStyle({
    overview: { marginBottom: BAR_HEIGHT },
    across: { position: 'absolute', top: 0, left: 0, right: 0 },
    bar: { height: BAR_HEIGHT },
    back: { position: 'absolute', top: top + 6, left: 16 },
  });
};
