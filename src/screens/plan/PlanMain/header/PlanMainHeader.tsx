import { useState } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderBar } from '@/components/headers/HeaderBar';
import { ArrowLeftBiggerIcon, PushPinFillIcon, PushPinIcon } from '@/components/icons';
import { useHeaderMeasurements } from '@/components/lists/TabFrame';
import { Picture } from '@/components/pictures/Picture';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isIOS } from '@/platform/device';
import { AccessRow } from '@/screens/plan/PlanMain/header/AccessRow';
import { PlanButtons } from '@/screens/plan/PlanMain/header/PlanButtons';
import { useInjection } from '@/screens/plan/PlanMain/header/useInjection';
import { HowToEditPlanModal, PlanMemberJoinedModal } from '@/screens/plan/PlanMain/notices';
import type { PlanRecord } from '@/store/plan/records';
import { createStyle, useTheme } from '@/theme/theme';

export const TITLE_BAR_HEIGHT = 40;
const COVER_HEIGHT = 120;

/** How far the header has moved up when the change begins, when the back button is gone, when the title bar is whole. */
const FADE = { from: 100, backGone: 150, barWhole: 200 };

/** iOS gives no touches to a view whose opacity is below 0.01. */
const INVISIBLE = isIOS ? 0.011 : 0;

/** Only its buttons take touches: a drag anywhere else scrolls the tab beneath. */
export const PlanMainHeader = ({ plan }: { plan: PlanRecord }) => {
  const styles = useStyles();
  const { barStyle, backStyle, isFolded } = useFolding();
  const { travelPeriod, busy, notice, onCloseNotice, onSetPin, onPressMembers, ...buttons } = useInjection(plan);
  const Pin = plan.isPinned ? PushPinFillIcon : PushPinIcon;
  return (
    <View pointerEvents="box-none" style={styles.header}>
      <View pointerEvents="none">
        <Picture decorative source={plan.heroImage} style={styles.cover} />
        <View style={styles.texts}>
          <Text role="heading" type="Sys/Title3" color="GREY_900" textAlign="center">
            {plan.title}
          </Text>
          {[plan.overview, travelPeriod].filter(Boolean).map((line, index) => (
            <Text key={index} type="Sys/Caption" color="GREY_700" textAlign="center">
              {line}
            </Text>
          ))}
        </View>
      </View>
      <View pointerEvents={isFolded ? 'none' : 'box-none'} style={styles.controls}>
        <AccessRow plan={plan} onPress={onPressMembers} />
        <PlanButtons plan={plan} isJoining={busy} {...buttons} />
      </View>
      {plan.isMember && (
        <Touchable
          label={Translator.t('general.term.pin')}
          selected={plan.isPinned}
          style={styles.pin}
          onPress={onSetPin}
        >
          {busy ? <Spinner size="small" /> : <Pin style={plan.isPinned ? styles.pinned : styles.icon} />}
        </Touchable>
      )}
      <Animated.View testID="plan-back" style={[styles.back, backStyle]}>
        <BackCircleButton />
      </Animated.View>
      {/* Its arrow is only drawn: a press goes through to the button above, which has faded by then. */}
      <Animated.View testID="plan-title-bar" aria-hidden pointerEvents="none" style={[styles.bar, barStyle]}>
        <HeaderBar
          safeTop
          title={plan.title}
          titleType="Sys/Headline2(1st)"
          left={<ArrowLeftBiggerIcon style={styles.icon} />}
        />
      </Animated.View>
      <HowToEditPlanModal visible={notice === 'howToEdit'} onClose={onCloseNotice} />
      <PlanMemberJoinedModal visible={notice === 'joined'} onClose={onCloseNotice} />
    </View>
  );
};

/** Title bar and back button move down as far as the header moves up, and so stay at the top of the screen. */
const useFolding = () => {
  const { top, height = Infinity } = useHeaderMeasurements();
  const insets = useSafeAreaInsets();

  // The buttons end up behind the title bar, through which they would still be pressed.
  const [isFolded, setFolded] = useState(false);
  const foldedFrom = height - insets.top - TITLE_BAR_HEIGHT - 16;
  useAnimatedReaction(
    () => -top.get() > Math.max(foldedFrom, FADE.from),
    (folded, before) => folded !== before && scheduleOnRN(setFolded, folded),
  );

  return {
    isFolded,
    barStyle: useAnimatedStyle(() => ({
      opacity: interpolate(-top.get(), [FADE.from, FADE.barWhole], [0, 1], 'clamp'),
      transform: [{ translateY: -top.get() }],
    })),
    backStyle: useAnimatedStyle(() => ({
      opacity: Math.max(INVISIBLE, interpolate(-top.get(), [FADE.from, FADE.backGone], [1, 0], 'clamp')),
      transform: [{ translateY: -top.get() }],
    })),
  };
};

const useStyles = () => {
  const { color } = useTheme();
  const { top } = useSafeAreaInsets();
  return createStyle({
    // High enough for the title bar to become whole, however little the plan has to say.
    header: { minHeight: top + TITLE_BAR_HEIGHT + FADE.barWhole, backgroundColor: color.GREY_50 },
    cover: { height: COVER_HEIGHT + top, backgroundColor: color.GREY_200 },
    texts: { gap: 6, paddingTop: 20, paddingHorizontal: 24 },
    controls: { alignItems: 'center', gap: 12, paddingVertical: 12 },
    pin: {
      position: 'absolute',
      top: COVER_HEIGHT + top - 16,
      right: 16,
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: color.GREY_50,
      boxShadow: '0 1px 4px rgba(0,0,0,0.25)',
    },
    pinned: { color: color.CORAL_500 },
    icon: { color: color.GREY_700 },
    back: { position: 'absolute', top: top + 16, left: 16 },
    bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  });
};
