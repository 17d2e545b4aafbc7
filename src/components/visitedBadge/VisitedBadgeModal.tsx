import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
} from 'react-native-reanimated';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { CloseIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { useVisitedBadge } from '@/components/visitedBadge/VisitedBadgeProvider';
import { VisitedRegionTransparentBadge } from '@/components/visitedBadge/VisitedRegionTransparentBadge';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store/hooks';
import type { RegionRecord } from '@/store/masters/records';
import { selectSelectedRegion } from '@/store/masters/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** Congratulates on the first visit to a region. */
export const VisitedBadgeModal = () => {
  const { region, mypageDisabled, onClose, onPressMyPage, onHidden } = useInjection();
  return (
    <AnimatedModal visible={!!region} onClose={onClose} onHidden={onHidden}>
      {region && (
        <BadgeCard region={region} onClose={onClose} onPressMyPage={mypageDisabled ? undefined : onPressMyPage} />
      )}
    </AnimatedModal>
  );
};

function useInjection() {
  const { navigate } = useAppNavigation();
  const { regionId, mypageDisabled, closeModal } = useVisitedBadge();
  const region = useAppSelector((state) => selectSelectedRegion(state, regionId));
  const [goesToMyPage, setGoesToMyPage] = useState(false);

  const onClose = () => {
    logEvent('close_visited_badge');
    closeModal();
  };
  const onPressMyPage = () => {
    logEvent('show_mypage');
    closeModal();
    setGoesToMyPage(true);
  };
  // An iPhone doesn't turn the pages under a modal that is still leaving.
  const onHidden = () => {
    if (!goesToMyPage) return;
    setGoesToMyPage(false);
    const rand = Math.floor(Math.random() * 1001);
    navigate('app/mypilvo', { screen: 'app/mypilvo/main', params: { initialTab: 'visited', rand } });
  };
  return { region, mypageDisabled, onClose, onPressMyPage, onHidden };
}

type CardProps = { region: RegionRecord; onClose: () => void; onPressMyPage?: () => void };

const BadgeCard = ({ region, onClose, onPressMyPage }: CardProps) => {
  const styles = useStyles();
  const { badge, frames } = useAnimations();
  return (
    <View style={styles.card}>
      <Touchable label={Translator.t('general.btn.close')} hitSlop={12} style={styles.close} onPress={onClose}>
        <CloseIcon style={styles.closeIcon} />
      </Touchable>
      <Animated.View style={[styles.badge, badge]}>
        <VisitedRegionTransparentBadge regionId={region.id} style={styles.picture} />
      </Animated.View>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center" style={styles.text}>
        {Translator.t('visitedBadgeModal.gotBadge', { region: region.name })}
      </Text>
      <Text type="Sys/Body3" color="GREY_900" textAlign="center" style={styles.text}>
        {Translator.t('visitedBadgeModal.yourVisitedListHasGrown')}
      </Text>
      {onPressMyPage && (
        <Touchable style={styles.myPage} onPress={onPressMyPage}>
          <Text type="Sys/Headline3" color="GREY_900">
            {Translator.t('visitedBadgeModal.viewMyPage')}
          </Text>
        </Touchable>
      )}
      {framePictures.map(({ source, place }, index) => (
        <Animated.View key={index} pointerEvents="none" style={[styles.frame, place, frames[index]]}>
          <Picture decorative source={source} style={styles.picture} />
        </Animated.View>
      ))}
    </View>
  );
};

/** Streamers at the card's edges, and from where they fly in. */
const framePictures = [
  {
    source: require('@/assets/images/pilvo-frame-top-left.png'),
    place: { left: 0, top: 0, width: 126, height: 50 },
    from: { x: -100, y: -100 },
  },
  {
    source: require('@/assets/images/pilvo-frame-bottom-left.png'),
    place: { left: 0, bottom: 0, width: 120, height: 40 },
    from: { x: -100, y: 100 },
  },
  {
    source: require('@/assets/images/pilvo-frame-right.png'),
    place: { right: 0, top: 170, width: 50, height: 150 },
    from: { x: 100, y: 0 },
  },
] as const;

/** The badge is stamped onto the card, then the streamers come. */
function useAnimations() {
  const badgeProgress = useSharedValue(0);
  const frameProgress = useSharedValue(0);
  useEffect(() => {
    const stamped = (finished?: boolean) => {
      'worklet';
      if (finished) frameProgress.set(withSpring(1));
    };
    badgeProgress.set(withDelay(400, withSpring(1, undefined, stamped)));
  }, [badgeProgress, frameProgress]);

  const badge = useAnimatedStyle(() => {
    const progress = badgeProgress.get();
    return {
      opacity: interpolate(progress, [0, 0.1], [0, 1], Extrapolation.CLAMP),
      transform: [{ scale: interpolate(progress, [0, 1], [1.4, 1], Extrapolation.CLAMP) }],
    };
  });
  const [topLeft, bottomLeft, right] = framePictures;
  return {
    badge,
    frames: [
      useFlight(frameProgress, topLeft.from),
      useFlight(frameProgress, bottomLeft.from),
      useFlight(frameProgress, right.from),
    ],
  };
}

const useFlight = (progress: SharedValue<number>, { x, y }: { x: number; y: number }) =>
  useAnimatedStyle(() => {
    const away = interpolate(progress.get(), [0, 1], [1, 0], Extrapolation.CLAMP);
    return { transform: [{ translateX: x * away }, { translateY: y * away }] };
  });

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    card: {
      width: width - 80,
      padding: 16,
      paddingBottom: 40,
      borderRadius: 16,
      alignItems: 'center',
      overflow: 'hidden',
      backgroundColor: color.GREY_50,
    },
    close: { alignSelf: 'flex-end', height: 20, zIndex: 1 },
    closeIcon: { width: 20, height: 20, color: color.GREY_900 },
    badge: { width: width - 200, height: width - 200, marginTop: 16 },
    picture: { width: '100%', height: '100%' },
    text: { marginTop: 24 },
    myPage: {
      height: 40,
      marginTop: 24,
      paddingHorizontal: 24,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: color.GREY_900,
      justifyContent: 'center',
    },
    frame: { position: 'absolute' },
  });
};
