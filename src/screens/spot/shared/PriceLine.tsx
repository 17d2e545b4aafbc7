import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CoinIcon, HalfMoonIcon, SunIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import type { ColorName } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  priceDay?: string | null;
  priceNight?: string | null;
  /** Free words on prices, perhaps on several lines: shown where there is neither of the two. */
  priceOption?: string | null;
  type: FontType;
  color: ColorName;
  style?: StyleProp<ViewStyle>;
};

export const PriceLine = ({ priceDay, priceNight, priceOption, type, color, style }: Props) => {
  const styles = useStyles(color);
  const prices = [
    { key: 'day', Icon: SunIcon, text: priceDay },
    { key: 'night', Icon: HalfMoonIcon, text: priceNight },
  ].filter(({ text }) => text);
  const option = priceOption?.replace(/\r?\n/g, ' ');
  const shown = prices.length === 0 && option ? [{ key: 'option', Icon: CoinIcon, text: option }] : prices;
  if (shown.length === 0) return null;
  return (
    <View style={[styles.container, style]}>
      {shown.map(({ key, Icon, text }) => (
        <View key={key} style={styles.price}>
          <Icon style={styles.icon} />
          <Text type={type} color={color} numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
};

const useStyles = (color: ColorName) => {
  const theme = useTheme();
  return createStyle({
    container: { flexDirection: 'row', gap: 8 },
    price: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
    icon: { width: 16, height: 16, color: theme.color[color] },
    text: { flexShrink: 1 },
  });
};
