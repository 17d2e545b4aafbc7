import { useState } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Touchable } from '@/components/buttons/Touchable';
import { useHeaderMeasurements } from '@/components/lists/TabFrame';
import { OwnAvatar, Profile, UserName } from '@/screens/mypilvo/MypilvoMain/Profile';
import { HeaderGround } from '@/screens/mypilvo/parts/HeaderGround';
import { createStyle } from '@/theme/theme';

const HEIGHT = 110;
export const MIN_HEADER_HEIGHT = 46;

/** The header's offsets at which its two faces change their opacity. */
const STOPS = [-60, -40, -20, 0];
const FOLDED = -40;

/** The user's profile, which folds into a strip with their name. A tap on the strip asks for the list's top. */
export const SampleHeader = ({ onPressStrip }: { onPressStrip: () => void }) => {
  const { top } = useHeaderMeasurements();
  const [isFolded, setFolded] = useState(false);
  useAnimatedReaction(
    () => top.get() < FOLDED,
    (now, before) => {
      if (now !== before) scheduleOnRN(setFolded, now);
    },
  );
  const open = useAnimatedStyle(() => ({
    opacity: interpolate(top.get(), STOPS, [0, 0.5, 1, 1], 'clamp'),
    transform: [{ translateY: -top.get() / 4 }],
  }));
  const strip = useAnimatedStyle(() => ({
    opacity: interpolate(top.get(), STOPS, [1, 0, 0, 0], 'clamp'),
    transform: [{ translateY: -top.get() }],
  }));

  return (
    // Whatever is no button lets a finger through to the list, so that the page scrolls as one.
    <View pointerEvents="box-none" style={styles.header}>
      <HeaderGround />
      <Animated.View aria-hidden={isFolded} pointerEvents={isFolded ? 'none' : 'box-none'} style={open}>
        <Profile />
      </Animated.View>
      <Animated.View aria-hidden={!isFolded} pointerEvents={isFolded ? 'auto' : 'none'} style={[styles.pinned, strip]}>
        <Touchable dim={1} disabled={!isFolded} style={styles.strip} onPress={onPressStrip}>
          <OwnAvatar size={28} />
          <UserName />
        </Touchable>
      </Animated.View>
    </View>
  );
};

const styles = createStyle({
  header: { minHeight: HEIGHT, justifyContent: 'flex-end', paddingBottom: 24 },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40, marginTop: 3, paddingHorizontal: 16 },
});
