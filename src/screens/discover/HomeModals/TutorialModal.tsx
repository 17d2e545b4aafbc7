/*
 * Leads the user through three full-screen pages, each a single touch area that moves on when
 * pressed. The page number is the one piece of state: the first two pages raise it, and the third
 * calls `onClose` instead, so the owner decides when the modal goes. All three are built on
 * `Page`, which reports the page to analytics when it appears. Sizes come from a shared style
 * hook, because they depend on the width of the app and the bottom inset.
 */
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { LikePrimaryIcon, NopeFillIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { type MessageKey, Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { somethingOpens } from '@/platform/secondTap';
import {
  FingerLeftIcon,
  FingerRightIcon,
  FingerSwipeDownIcon,
  FingerSwipeLeftIcon,
  FingerSwipeRightIcon,
  FingerSwipeUpIcon,
} from '@/screens/discover/HomeModals/fingerIcons';
import type { ColorName } from '@/theme/colors';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; onClose: () => void };

/** Three pages over the deck that show how it is used. Only the last one closes it. */
export const TutorialModal = ({ visible, onClose }: Props) => {
  // Counts from 1, and the same numbers go to analytics. Closing leaves it at 3, so the last page
  // stays the content while `visible` turns false.
  const [page, setPage] = useState(1);
  // The modal's own backdrop is fully transparent because the pages bring their darkness
  // themselves. With a backdrop on top of that, the clear band of the third page would no longer
  // show the buttons beneath.
  return (
    <AnimatedModal visible={visible} place="full" backdropOpacity={0} label={Translator.t('general.term.howToUse')}>
      {page === 1 && <Page1 onPress={() => setPage(2)} />}
      {page === 2 && <Page2 onPress={() => setPage(3)} />}
      {page === 3 && <Page3 onPress={onClose} />}
    </AnimatedModal>
  );
};

/**
 * `style` comes last in each page's style list, so what a caller passes wins over the page's own
 * values.
 */
type PageProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** A tap anywhere goes on. */
const Page = ({ number, onPress, style, children }: PageProps & { number: number; children: ReactNode }) => {
  // `Page1`, `Page2` and `Page3` are different component types, so going on unmounts one `Page`
  // and mounts another. That is why an empty dependency list still gives one call per page. As a
  // layout effect it runs right after the new page is committed, ahead of the passive effect
  // below.
  useLayoutEffect(somethingOpens, []);
  // Logged on appearance and not on press, so a page that is seen but never tapped is counted too.
  useEffect(() => {
    logEvent('show_tutorial', { page: number });
  }, [number]);
  // `children` lie inside the touch area and have no press handlers of their own, so icons and
  // texts need no wiring to move on.
  return (
    <Touchable dim={1} style={style} onPress={onPress}>
      {children}
    </Touchable>
  );
};

/**
 * Takes a message key, not finished text, so the translation is looked up at each render. The
 * colour is a theme name, near white unless given.
 */
const Title = ({ text, color = 'GREY_50' }: { text: MessageKey; color?: ColorName }) => (
  <Text type="Sys/Title3" color={color} textAlign="center">
    {Translator.t(text)}
  </Text>
);

/** The taps on a card. */
const Page1 = ({ onPress, style }: PageProps) => {
  const styles = useStyles();
  // The dotted picture is positioned absolutely, so it takes no part in the row: the two fingers
  // alone are pushed to the left and right by `space-between`.
  return (
    <Page number={1} style={[styles.page, styles.page1, style]} onPress={onPress}>
      <View style={styles.photo}>
        <Picture decorative source={require('@/assets/images/tutorial-dot.png')} style={styles.dots} />
        <View style={styles.tap}>
          <FingerLeftIcon />
          <Title text="tutorial.page1.preview" />
        </View>
        <View style={styles.tap}>
          <FingerRightIcon />
          <Title text="tutorial.page1.next" />
        </View>
      </View>
      <View>
        <Title text="tutorial.page1.detail" />
        <View style={styles.detailFinger}>
          <FingerRightIcon />
        </View>
      </View>
    </Page>
  );
};

/** The four swipes. */
const Page2 = ({ onPress, style }: PageProps) => {
  const styles = useStyles();
  // The icons need a real colour value, while `Title` takes the name of one. Both must be changed
  // together, or a swipe's hand and its label no longer match.
  const { color } = useTheme();
  return (
    <Page number={2} style={[styles.page, styles.page2, style]} onPress={onPress}>
      <View style={styles.swipes}>
        <View style={styles.swipe}>
          <Title text="tutorial.page2.next" />
          <FingerSwipeUpIcon />
        </View>
        <View style={styles.sides}>
          <View style={styles.swipe}>
            <FingerSwipeLeftIcon color={color.ORIENTAL_BLUE_200} />
            <View style={styles.choice}>
              <NopeFillIcon style={[styles.icon, { color: color.ORIENTAL_BLUE_200 }]} />
              <Title text="tutorial.page2.nope" color="ORIENTAL_BLUE_200" />
            </View>
          </View>
          <View style={styles.swipe}>
            <FingerSwipeRightIcon color={color.CORAL_400} />
            <View style={styles.choice}>
              <LikePrimaryIcon style={[styles.icon, { color: color.CORAL_400 }]} />
              <Title text="general.term.want" color="CORAL_400" />
            </View>
          </View>
        </View>
        <View style={styles.swipe}>
          <FingerSwipeDownIcon />
          <Title text="tutorial.page2.preview" />
        </View>
      </View>
    </Page>
  );
};

/**
 * Serves as the background of the first two pages and as the dark part of the third page's
 * gradient, so the pages look equally dark.
 */
const dark = 'rgba(0,0,0,0.8)';
/**
 * Black with no opacity, so that a blend with `dark` changes the opacity alone and brings in no
 * other hue.
 */
const clear = 'rgba(0,0,0,0.0)';

/** The round buttons, in their order. `gap` is the room before the arrow that points to one. */
const buttons: { name: MessageKey; text: ColorName; fill: ColorName; arrow: number; gap: number }[] = [
  {
    name: 'general.term.share',
    text: 'GREY_700',
    fill: 'GREY_50',
    arrow: require('@/assets/images/arrows-share.png'),
    gap: 0,
  },
  {
    name: 'tutorial.page2.nope',
    text: 'GREY_50',
    fill: 'ORIENTAL_BLUE_500',
    arrow: require('@/assets/images/arrows-nope.png'),
    gap: 56,
  },
  {
    name: 'general.term.want',
    text: 'GREY_50',
    fill: 'CORAL_400',
    arrow: require('@/assets/images/arrows-like.png'),
    gap: 53,
  },
  {
    name: 'tutorial.page3.review',
    text: 'GREY_50',
    fill: 'NAPLES_YELLOW_400',
    arrow: require('@/assets/images/arrows-review.png'),
    gap: 56,
  },
];

/** The buttons under the deck, which show through. */
const Page3 = ({ onPress, style }: PageProps) => {
  const styles = useStyles();
  // Needed for the badges, whose fill is stored in `buttons` as a theme name and must be turned
  // into a value for `backgroundColor`.
  const { color } = useTheme();
  // The gradient gives way to two clear entries near the end of its list and then turns dark
  // again, which leaves a see-through band. Badges and arrows are two separate rows made from the
  // same list: the badges spread with the screen, while the arrows keep their fixed gaps around
  // the centre. A new entry in `buttons` therefore also needs a new badge width and new gaps.
  return (
    <Page number={3} style={[styles.fill, style]} onPress={onPress}>
      <Gradient
        colors={[dark, dark, dark, dark, dark, dark, dark, 'rgba(0,0,0,0.4)', clear, clear, dark]}
        style={[styles.fill, styles.centred]}
      >
        <Title text="tutorial.page3.bottomButton" />
        <View style={styles.labels}>
          <View style={styles.badges}>
            {buttons.map(({ name, text, fill }) => (
              <View key={name} style={[styles.badge, { backgroundColor: color[fill] }]}>
                <Text type="Sys/Headline3" color={text} textAlign="center">
                  {Translator.t(name)}
                </Text>
              </View>
            ))}
          </View>
          <View style={styles.arrows}>
            {buttons.map(({ name, arrow, gap }) => (
              <Picture decorative key={name} source={arrow} style={[styles.arrow, { marginLeft: gap }]} />
            ))}
          </View>
        </View>
      </Gradient>
    </Page>
  );
};

/**
 * A hook and not a constant, since width and inset are known only while rendering and can change,
 * for example when the device is turned.
 */
const useStyles = () => {
  const { width } = useAppSize();
  const { bottom } = useSafeAreaInsets();
  // The badge width leaves 16 between badges: at a width of 375 each is (375 - 80) / 4 = 73.75, so
  // four take 295, the side padding 32, and the remaining 48 makes three gaps. `labels` is lifted
  // by the inset: with 34 at the bottom it sits at 164. `detailFinger` is out of the flow so that
  // the text stays centred; its icon is 54 wide, so with `right: -60` it begins 6 beyond the text.
  // `dots` repeats the size of `photo` and must follow it.
  return createStyle({
    fill: { flex: 1 },
    centred: { alignItems: 'center', justifyContent: 'center' },
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: dark },
    page1: { gap: 40, paddingBottom: 32 },
    photo: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      width: 252,
      height: 209,
      paddingTop: 44,
      paddingHorizontal: 24,
    },
    dots: { position: 'absolute', top: 0, left: 0, width: 252, height: 209 },
    tap: { alignItems: 'center' },
    detailFinger: { position: 'absolute', right: -60 },
    page2: { paddingBottom: 80 },
    swipes: { alignItems: 'center', justifyContent: 'space-between', width: width - 64, height: width - 32 },
    sides: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
    swipe: { alignItems: 'center', gap: 8 },
    choice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    icon: { width: 24, height: 24 },
    labels: { position: 'absolute', left: 0, right: 0, bottom: 130 + bottom, gap: 8 },
    badges: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
    badge: { alignItems: 'center', justifyContent: 'center', width: (width - 80) / 4, height: 40, borderRadius: 8 },
    arrows: { flexDirection: 'row', justifyContent: 'center' },
    arrow: { width: 16.7, height: 19.6 },
  });
};
