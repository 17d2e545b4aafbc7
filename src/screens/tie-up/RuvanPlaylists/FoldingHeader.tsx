/*
 * Draws a header that folds from a tall picture into a low bar, driven by the scroll offset it is
 * given. Two versions lie on top of each other, and animated styles fade one out and the other in
 * while the box around them shrinks. The styles read the shared value directly, so scrolling moves
 * the header without drawing the component again.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { ArrowLeftIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { Color } from '@/theme/colors';

/**
 * The height at rest and also the scroll distance over which the header folds. The list's screen
 * imports it to leave the same room at its top.
 */
export const HEADER_HEIGHT = 153;
const BAR_HEIGHT = 50;

/** The railway's picture, which shrinks into a plain bar as the list scrolls. `offset` is the list's. */
export const FoldingHeader = ({ offset }: { offset: SharedValue<number> }) => {
  const { top } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  // The cross-fade waits for the second half of the fold, from 76.5 to 153. Up to there the
  // picture is fully opaque, and at 114.75 both versions stand at 0.5.
  const fading = [HEADER_HEIGHT / 2, HEADER_HEIGHT];

  // With a top inset of 47 the height runs from 153 to 97, and is 125 halfway. Only the right end
  // is clamped: past 153 the bar keeps its height, but a list pulled down below zero stretches the
  // header, so that an offset of -50 gives about 171.
  const size = useAnimatedStyle(() => ({
    height: interpolate(offset.get(), [0, HEADER_HEIGHT], [HEADER_HEIGHT, BAR_HEIGHT + top], {
      extrapolateRight: 'clamp',
    }),
  }));
  // Clamped at both ends, unlike the height, since an opacity has no meaning outside 0 to 1.
  const branded = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), fading, [1, 0], 'clamp') }));
  const minimal = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), fading, [0, 1], 'clamp') }));

  return (
    <Animated.View testID="folding-header" style={[styles.header, size]}>
      {/* It says nothing new, and its arrow lies beneath the other one: screen readers are spared both. */}
      <Animated.View aria-hidden style={[{ top }, minimal]}>
        <RuvanPlayListMinHeader onClickBack={() => goBack()} />
      </Animated.View>

      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, branded]}>
        <RuvanPlayListHeader onClick={() => goBack()} />
      </Animated.View>
    </Animated.View>
  );
};

/**
 * This layer covers the bar, even when faded out. The picture and titles therefore let touches
 * through, and only the round button takes them. Both arrows go back, so it makes no difference
 * which of them receives the press. Where there is no top inset, the button sits 6 from the edge.
 */
const RuvanPlayListHeader = ({ onClick }: { onClick: () => void }) => {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View pointerEvents="none" style={styles.branded}>
        <Picture
          decorative
          source={require('@/assets/images/tie-up/ruvan/picnic.webp')}
          style={StyleSheet.absoluteFill}
        />
        <Gradient colors={['rgba(255,255,255,0.42)', 'rgba(255,255,255,0.86)']} style={StyleSheet.absoluteFill} />
        <Centred framed type="Sys/Headline3">
          {Translator.t('matome.ruvan.ruvanLineKestrowLine')}
        </Centred>
        <Centred framed role="heading" type="Sys/Title4">
          {Translator.t('matome.ruvan.outingSpots')}
        </Centred>
      </View>
      <BackCircleButton style={[styles.back, { top: top || 6 }]} onPress={onClick} />
    </>
  );
};

/**
 * The empty view at the end is as wide as the arrow's side, which keeps the title in the middle of
 * the bar.
 */
const RuvanPlayListMinHeader = ({ onClickBack }: { onClickBack: () => void }) => (
  <View style={styles.bar}>
    <Touchable role="none" style={styles.side} onPress={onClickBack}>
      <ArrowLeftIcon style={styles.arrow} />
    </Touchable>
    <Centred framed type="Sys/Caption-Emphasis" style={styles.barTitle}>
      {'ルヴァン線・ケストロー線\nおでかけスポットまとめマップ'}
    </Centred>
    <View style={styles.side} />
  </View>
);

/**
 * `overflow: 'hidden'` cuts off what no longer fits as the box shrinks. The titles in `branded`
 * are aligned to the bottom and so rise with its lower edge.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', backgroundColor: Color.GREY_50 },
  bar: { flexDirection: 'row', alignItems: 'center', height: BAR_HEIGHT },
  side: { alignItems: 'center', justifyContent: 'center', width: 50, height: BAR_HEIGHT },
  arrow: { color: Color.GREY_900 },
  barTitle: { flex: 1 },
  branded: { flex: 1, justifyContent: 'flex-end', gap: 2, paddingBottom: 10 },
  back: { position: 'absolute', left: 16 },
});
