import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Touchable } from '@/components/buttons/Touchable';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props<Name extends string> = TabBarProps<Name> & {
  labelOf: (name: Name) => string;
  height: number;
  lineHeight: number;
};

/** A bar for `TabFrame`: tabs of equal width, and a line that slides under the one in view. */
export function LineTabBar<Name extends string>({
  tabNames,
  tabIndex,
  position,
  onTabPress,
  labelOf,
  height,
  lineHeight,
}: Props<Name>) {
  const styles = useStyles();
  const width = useAppSize().width / tabNames.length;
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * width }] }));
  return (
    <View role="tablist" style={styles.bar}>
      {tabNames.map((name, index) => (
        <Touchable
          key={name}
          role="tab"
          selected={index === tabIndex}
          dim={1}
          style={[styles.tab, { height }]}
          onPress={() => onTabPress(name)}
        >
          <Text
            type="Sys/Headline3"
            color={index === tabIndex ? 'GREY_900' : 'GREY_700'}
            numberOfLines={1}
            {...shrinkToFit(labelOf(name))}
          >
            {labelOf(name)}
          </Text>
        </Touchable>
      ))}
      <Animated.View style={[styles.indicator, { width, height: lineHeight }, sliding]} />
    </View>
  );
}

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: color.GREY_200, backgroundColor: color.GREY_50 },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    indicator: { position: 'absolute', left: 0, bottom: -1, backgroundColor: color.GREY_900 },
  });
};
