import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import {
  ArrowRightIcon,
  BookIcon,
  CloseIcon,
  FootIcon,
  type IconProps,
  LocationAndMapIcon,
  SearchIcon,
  SwipeScreenLineIcon,
  WrittingIcon,
} from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { type MessageKey, Translator } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';
import type { ColorName } from '@/theme/colors';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Shortcut =
  'onPressNear' | 'onPresAreaAndSpot' | 'onPressSwipe' | 'onPressMatome' | 'onPressPlan' | 'onPressReview';

type Props = Record<Shortcut | 'onClose' | 'onPressNever', () => void> & { visible: boolean };

/** Six ways into the app. */
export const QuickGuideModal = ({ visible, onClose, onPressNever, ...shortcuts }: Props) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={visible} swipe="down" closeOnBackdrop={false} onClose={onClose}>
      <View style={styles.card}>
        <Picture
          decorative
          source={require('@/assets/images/quick-guide-background.png')}
          style={[StyleSheet.absoluteFill, styles.background]}
        />
        <View style={styles.header}>
          <Touchable label={Translator.t('general.btn.close')} hitSlop={12} onPress={onClose}>
            <CloseIcon style={styles.close} />
          </Touchable>
        </View>
        {sections.map(({ title, rows }) => (
          <View key={title}>
            <Text type="Sys/Headline3" color="GREY_700">
              {Translator.t(title)}
            </Text>
            {rows.map((row) => (
              <Row key={row.press} {...row} onPress={shortcuts[row.press]} />
            ))}
          </View>
        ))}
        <Touchable hitSlop={10} style={styles.never} onPress={onPressNever}>
          <Text type="Sys/Body3" color="GREY_700">
            {Translator.t('home.quickGuideModal.doNotShowAgain')}
          </Text>
        </Touchable>
      </View>
    </AnimatedModal>
  );
};

type RowFacts = {
  press: Shortcut;
  Icon: ComponentType<IconProps>;
  /** The Japanese name, in drawn letters. */
  picture: number;
  name: MessageKey;
  accent: ColorName;
  text: ColorName;
};

const sections: { title: MessageKey; rows: RowFacts[] }[] = [
  {
    title: 'home.quickGuideModal.findSpots',
    rows: [
      {
        press: 'onPressNear',
        Icon: LocationAndMapIcon,
        picture: require('@/assets/images/quick-guide-label-near.png'),
        name: 'home.quickGuideModal.findSpotsNearBy',
        accent: 'NAPLES_YELLOW_300',
        text: 'NAPLES_YELLOW_500',
      },
      {
        press: 'onPresAreaAndSpot',
        Icon: SearchIcon,
        picture: require('@/assets/images/quick-guide-label-area-spot.png'),
        name: 'home.quickGuideModal.searchByArea',
        accent: 'ORIENTAL_BLUE_500',
        text: 'ORIENTAL_BLUE_500',
      },
      {
        press: 'onPressSwipe',
        Icon: SwipeScreenLineIcon,
        picture: require('@/assets/images/quick-guide-label-swipe.png'),
        name: 'home.quickGuideModal.swipe',
        accent: 'CORAL_300',
        text: 'CORAL_400',
      },
      {
        press: 'onPressMatome',
        Icon: BookIcon,
        picture: require('@/assets/images/quick-guide-label-matome.png'),
        name: 'home.quickGuideModal.discoverByMatome',
        accent: 'YELLOW_GREEN_500',
        text: 'YELLOW_GREEN_700',
      },
    ],
  },
  {
    title: 'home.quickGuideModal.plan',
    rows: [
      {
        press: 'onPressPlan',
        Icon: WrittingIcon,
        picture: require('@/assets/images/quick-guide-label-plan.png'),
        name: 'home.quickGuideModal.createPlan',
        accent: 'ORIENTAL_BLUE_500',
        text: 'ORIENTAL_BLUE_500',
      },
    ],
  },
  {
    title: 'home.quickGuideModal.memories',
    rows: [
      {
        press: 'onPressReview',
        Icon: FootIcon,
        picture: require('@/assets/images/quick-guide-label-review.png'),
        name: 'home.quickGuideModal.visitedReview',
        accent: 'NAPLES_YELLOW_300',
        text: 'NAPLES_YELLOW_500',
      },
    ],
  },
];

const Row = ({ Icon, picture, name, accent, text, onPress }: RowFacts & { onPress: () => void }) => {
  const { color } = useTheme();
  const { locale } = useInjection();
  const icon = { width: 20, height: 20, color: color[accent] };
  const label = Translator.t(name);
  return (
    <Touchable label={label} style={rowStyles.row} onPress={onPress}>
      <Icon style={icon} />
      {locale === 'ja' ? (
        <Picture decorative source={picture} contentFit="contain" style={rowStyles.picture} />
      ) : (
        <Text type="Sys/Caption-Emphasis" color={text} textAlign="center" style={rowStyles.text}>
          {label}
        </Text>
      )}
      <ArrowRightIcon style={icon} />
    </Touchable>
  );
};

const useInjection = () => ({ locale: useAppSelector(({ appParam }) => appParam.locale) });

const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 56,
    marginTop: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  picture: { flex: 1, height: 18 },
  text: { flex: 1 },
});

const useStyles = () => {
  const { color } = useTheme();
  const { width, height } = useAppSize();
  return createStyle({
    card: {
      gap: 24,
      width: width * 0.85,
      // On a tall screen the rows come within the thumb's reach.
      marginTop: Math.max(height - 720, 0),
      paddingHorizontal: 16,
      paddingBottom: 24,
    },
    background: { borderRadius: 14 },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', height: 44, marginBottom: -24 },
    close: { width: 20, height: 20, color: color.GREY_800 },
    never: { alignSelf: 'center' },
  });
};
