import type { ComponentType, ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { shrinkToFit } from '@/platform/shrinkToFit';
import type { ColorName } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  title?: string;
  titleType: FontType;
  titleSize?: number;
  color?: ColorName;
  background?: ColorName;
  left?: ReactNode;
  right?: ReactNode;
  safeTop?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The frame that the headers share: two narrow slots keep the title centred whichever of them is filled. */
export const HeaderBar = ({
  title = '',
  titleType,
  titleSize,
  color = 'GREY_900',
  background = 'GREY_50',
  ...props
}: Props) => {
  const styles = useStyles(background, props.safeTop);
  return (
    <View style={[styles.bar, props.style]}>
      <View style={styles.slot}>{props.left}</View>
      <Text
        role={title ? 'heading' : undefined}
        type={titleType}
        color={color}
        textAlign="center"
        numberOfLines={1}
        ellipsizeMode="tail"
        {...shrinkToFit(title)}
        style={[styles.title, titleSize ? { fontSize: titleSize } : undefined]}
      >
        {title || ' '}
      </Text>
      <View style={[styles.slot, styles.right]}>{props.right}</View>
    </View>
  );
};

type ButtonProps = {
  Icon: ComponentType<IconProps>;
  label: string;
  color?: ColorName;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const HeaderButton = ({ Icon, label, color = 'GREY_700', disabled, onPress, style }: ButtonProps) => {
  const theme = useTheme();
  return (
    <Touchable label={label} disabled={disabled} style={style} hitSlop={10} onPress={onPress}>
      <Icon style={{ width: 20, height: 20, color: theme.color[disabled ? 'GREY_400' : color] }} />
    </Touchable>
  );
};

const useStyles = (background: ColorName, safeTop = false) => {
  const { color, spaceSize } = useTheme();
  const insets = useSafeAreaInsets();
  const top = safeTop ? insets.top : 0;
  return createStyle({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      minHeight: 40 + top,
      paddingTop: top,
      paddingHorizontal: spaceSize.regular,
      backgroundColor: color[background],
    },
    slot: { width: 20 },
    right: { alignItems: 'flex-end' },
    title: { flex: 1, marginHorizontal: spaceSize.small },
  });
};
