import type { ComponentType } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { PointerIcon, RouteFillIcon, RouteIcon, type IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isIOS } from '@/platform/device';
import { Color } from '@/theme/colors';

type Props = { onClick: () => void; style?: StyleProp<ViewStyle> };

type MapButtonsProps = {
  /** The map reaches down to the home bar. */
  hasSafeBottom?: boolean;
  routeDisabled?: boolean;
  onPressCurrentLocation: () => void;
  onPressRoute: () => void;
};

/** The two round buttons, at the lower right of the view that they stand in. */
export const MapButtons = ({ hasSafeBottom, routeDisabled, onPressCurrentLocation, onPressRoute }: MapButtonsProps) => {
  const { bottom } = useSafeAreaInsets();
  const at = (height: number) => [styles.corner, { bottom: height + (hasSafeBottom ? bottom : 0) }];
  return (
    <>
      <CurrentLocationButton style={at(100)} onClick={onPressCurrentLocation} />
      <RouteIconButton style={at(30)} disabled={routeDisabled} onClick={onPressRoute} />
    </>
  );
};

const CurrentLocationButton = (props: Props) => (
  <RoundButton
    {...props}
    Icon={PointerIcon}
    text={Translator.t('general.term.currentLocation')}
    color={Color.ORIENTAL_BLUE_500}
    ground={Color.GREY_50}
  />
);

const RouteIconButton = (props: Props & { disabled?: boolean }) => (
  <RoundButton
    {...props}
    Icon={props.disabled ? RouteIcon : RouteFillIcon}
    text={Translator.t('general.term.route')}
    color={props.disabled ? Color.GREY_500 : Color.GREY_50}
    ground={props.disabled ? Color.GREY_50 : Color.ORIENTAL_BLUE_500}
  />
);

type RoundButtonProps = Props & {
  Icon: ComponentType<IconProps>;
  text: string;
  color: string;
  ground: string;
  disabled?: boolean;
};

const RoundButton = ({ Icon, text, color, ground, disabled, onClick, style }: RoundButtonProps) => (
  <Touchable disabled={disabled} style={[styles.button, { backgroundColor: ground }, style]} onPress={onClick}>
    <Icon style={[styles.icon, { color }]} />
    <Text framed type="Sys/Caption2-Emphasis" textAlign="center" numberOfLines={1} style={{ color }}>
      {text}
    </Text>
  </Touchable>
);

const SIZE = isIOS ? 56 : 50;

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    // Android's `elevation` would lift them over the veil of a map that loads.
    boxShadow: '0 3px 4px rgba(0,0,0,0.2)',
  },
  icon: { width: 28, height: 28 },
});
