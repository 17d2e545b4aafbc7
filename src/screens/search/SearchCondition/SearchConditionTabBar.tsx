import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Touchable } from '@/components/buttons/Touchable';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

const labels = { spots: 'general.term.spot', playlists: 'general.term.matomeMap' } as const;
export type SearchTab = keyof typeof labels;

export const SearchConditionTabBar = ({ tabNames, tabIndex, position, onTabPress }: TabBarProps<SearchTab>) => {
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
          style={styles.tab}
          onPress={() => onTabPress(name)}
        >
          <Text type="Sys/Headline3" color={index === tabIndex ? 'GREY_900' : 'GREY_700'}>
            {Translator.t(labels[name])}
          </Text>
        </Touchable>
      ))}
      <Animated.View style={[styles.indicator, { width }, sliding]} />
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: color.GREY_200, backgroundColor: color.GREY_50 },
    tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
    indicator: { position: 'absolute', left: 0, bottom: -1, height: 1, backgroundColor: color.GREY_900 },
  });
};
