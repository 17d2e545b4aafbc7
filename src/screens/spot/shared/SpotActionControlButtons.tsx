import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { FootIcon, LikeLightIcon, LikePrimaryIcon, NopeFillIcon, ShareAppIcon } from '@/components/icons';
import { useBottomInset } from '@/components/page/useBottomInset';
import { Translator } from '@/i18n/Translator';
import { isAndroid } from '@/platform/device';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  like: boolean;
  nope: boolean;
  visited: boolean;
  onPressLike: () => void;
  onPressNope: () => void;
  onPressVisited: () => void;
  /** What the visited button was pressed for is still loading. */
  isVisitOpening?: boolean;
  /** Without it the button's place stays empty. */
  onPressShare?: () => void;
  style?: StyleProp<ViewStyle>;
};

const BIG_SIZE = isAndroid ? 52 : 56;
const SMALL_SIZE = 40;
const INSET = { top: 12, bottom: 20 };

export const ACTION_BTN_HEIGHT = BIG_SIZE + INSET.top + INSET.bottom;

/** The round buttons under a spot, in the colours of what the user thinks of it. */
export const SpotActionControlButtons = ({ like, nope, visited, isVisitOpening, style, ...on }: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  const LikeIcon = like ? LikeLightIcon : LikePrimaryIcon;
  const VisitedIcon = isVisitOpening ? BusyIcon : FootIcon;
  return (
    <Gradient
      colors={['rgba(245,241,240,0)', 'rgba(245,241,240,0.75)', 'rgb(245,241,240)']}
      style={[styles.container, style]}
    >
      {on.onPressShare ? (
        <RoundButton name={Translator.t('general.term.share')} fill={color.GREY_50} onPress={on.onPressShare}>
          <ShareAppIcon style={[styles.smallIcon, { color: color.GREY_700 }]} />
        </RoundButton>
      ) : (
        <View style={styles.emptySlot} />
      )}
      <RoundButton
        big
        name={Translator.t('a11y.nope')}
        selected={nope}
        fill={nope ? color.ORIENTAL_BLUE_500 : '#FFFFFF'}
        style={styles.nope}
        onPress={on.onPressNope}
      >
        <NopeFillIcon style={[styles.bigIcon, { color: nope ? '#FFFFFF' : color.ORIENTAL_BLUE_400 }]} />
      </RoundButton>
      <RoundButton
        big
        name={Translator.t('general.term.wantToGo')}
        selected={like}
        fill={like ? color.CORAL_400 : color.GREY_50}
        style={styles.like}
        onPress={on.onPressLike}
      >
        <LikeIcon style={[styles.bigIcon, { color: like ? color.GREY_50 : color.CORAL_400 }]} />
      </RoundButton>
      <RoundButton
        name={Translator.t('general.term.visited')}
        selected={visited}
        fill={visited ? color.NAPLES_YELLOW_500 : color.GREY_50}
        onPress={on.onPressVisited}
      >
        <VisitedIcon style={[styles.smallIcon, { color: visited ? color.GREY_50 : color.NAPLES_YELLOW_500 }]} />
      </RoundButton>
    </Gradient>
  );
};

type RoundButtonProps = {
  /** For screen readers. */
  name: string;
  big?: boolean;
  selected?: boolean;
  fill: string;
  style?: ViewStyle;
  onPress: () => void;
  children: ReactNode;
};

const RoundButton = ({ name, big, selected, fill, style, onPress, children }: RoundButtonProps) => {
  const size = big ? BIG_SIZE : SMALL_SIZE;
  return (
    <Touchable
      label={name}
      selected={selected}
      dim={big ? 0.6 : 0.7}
      style={[buttonStyle, { width: size, height: size, borderRadius: size / 2, backgroundColor: fill }, style]}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
};

const buttonStyle: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  boxShadow: '0 5px 10px rgba(0,0,0,0.2)',
};

const useStyles = () => {
  const bottom = useBottomInset();
  const bigIcon = (32 * BIG_SIZE) / 56;
  return createStyle({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      paddingHorizontal: 16,
      paddingTop: INSET.top,
      paddingBottom: INSET.bottom + bottom,
    },
    emptySlot: { width: SMALL_SIZE, height: SMALL_SIZE },
    nope: { marginLeft: 24, marginRight: 16 },
    like: { marginRight: 24 },
    smallIcon: { width: 24, height: 24 },
    bigIcon: { width: bigIcon, height: bigIcon },
  });
};
