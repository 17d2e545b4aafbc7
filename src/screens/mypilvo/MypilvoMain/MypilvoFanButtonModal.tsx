/*
 * Lays a small menu over the page, with up to three entries set around a close button in the lower
 * right corner. `entries` holds what differs between them: label, icon, offsets and where a press
 * leads. An entry's press runs through `choose`, which closes the menu first and navigates
 * afterwards; the dark layer and the close button just call `onClose`. Visibility belongs to the
 * parent, so the menu goes away when the parent answers `onClose` with a new `visible`.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { BookIcon, CloseIcon, FootIcon, InstagramIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { isAndroid } from '@/platform/device';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { sleep } from '@/utils/sleep';

type Props = { visible: boolean; guideDisabled: boolean; onClose: () => void };

/**
 * `entries` stands outside the component, where no hook can run, so `choose` passes the navigation
 * in and this type describes it.
 */
type Navigation = ReturnType<typeof useAppNavigation>;

/** From the top. `above` is counted from the close button's lower edge. */
const entries = [
  {
    name: 'playlist-idea',
    label: 'mypilvo.fanModal.suggestMtome',
    Icon: BookIcon,
    above: 64,
    right: 94,
    open: ({ navigate }: Navigation) => navigate('common', { screen: 'playlist-idea' }),
  },
  {
    name: 'add-igspot',
    label: 'mypilvo.fanModal.saveInstagram',
    Icon: InstagramIcon,
    above: 6,
    right: 120,
    open: ({ navigate }: Navigation) => navigate('app/add-igspot/main'),
  },
  {
    name: 'review-guide',
    label: 'mypilvo.fanModal.howToRegisterReview',
    Icon: FootIcon,
    above: -50,
    right: 94,
    open: ({ navigate }: Navigation) => navigate('app/mypilvo/how-to-register-review'),
  },
] as const;

/** In ms: the menu begins to fade before the next screen comes. */
const CLOSING = 100;

/** Where the add button stands, above the tab bar. */
const baseOf = (inset: number) => 20 + inset + 24 + (isAndroid ? (inset === 0 ? 30 : 18) : 22);

export const MypilvoFanButtonModal = ({ visible, guideDisabled, onClose }: Props) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  // With a bottom inset of 34 on an iPhone the base is 20 + 34 + 24 + 22 = 100, so the entries
  // stand at 164, 106 and 50. On Android an inset of 0 gives 20 + 0 + 24 + 30 = 74, and one of 24
  // gives 20 + 24 + 24 + 18 = 86.
  const base = baseOf(useSafeAreaInsets().bottom);

  // The order matters: the menu is told to close, the pause lets its fade begin, and then the
  // event is logged and the screen changes. Navigating first would bring the next screen while the
  // menu still stands open.
  async function choose({ name, open }: (typeof entries)[number]) {
    onClose();
    await sleep(CLOSING);
    logEvent('fan_button', { name, screen });
    open(navigation);
  }

  return (
    <AnimatedModal visible={visible} place="full" backdropOpacity={0.1} onClose={onClose}>
      <Touchable role="none" dim={1} style={[StyleSheet.absoluteFill, styles.layer]} onPress={onClose} />
      {entries
        .filter(({ name }) => !guideDisabled || name !== 'review-guide')
        .map((entry) => (
          <Touchable
            key={entry.name}
            style={[styles.entry, { bottom: base + entry.above, right: entry.right }]}
            onPress={() => choose(entry)}
          >
            <Text color="GREY_50" textAlign="right" style={styles.label}>
              {Translator.t(entry.label)}
            </Text>
            <View style={styles.disc}>
              <entry.Icon style={styles.icon} />
            </View>
          </Touchable>
        ))}
      <Touchable label={Translator.t('general.btn.close')} style={[styles.close, { bottom: base }]} onPress={onClose}>
        <CloseIcon style={styles.cross} />
      </Touchable>
    </AnimatedModal>
  );
};

/**
 * Half the size as radius makes the square round: 44 gives 22, 56 gives 28. `as const` keeps
 * 'center' a literal, which the style types ask for.
 */
const circle = (size: number) =>
  ({ alignItems: 'center', justifyContent: 'center', width: size, height: size, borderRadius: size / 2 }) as const;

const styles = createStyle({
  layer: { backgroundColor: 'rgba(0,0,0,0.8)' },
  entry: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { maxWidth: 176, fontSize: 13, fontWeight: 'bold' },
  disc: { ...circle(44), backgroundColor: Color.GREY_50 },
  icon: { width: 24, color: Color.GREY_700 },
  close: { ...circle(56), position: 'absolute', right: 20, backgroundColor: Color.GREY_700 },
  cross: { width: 24, color: Color.GREY_50 },
});
