import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import type { DateItem } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { dateItems: DateItem[]; tabIndex: number; onTabPress: (tabKey: string) => void };

/** A plan without days has only the one tab, and no bar. */
export const DayTabBar = ({ dateItems, tabIndex, onTabPress }: Props) => {
  const { width, fontScale } = useAppSize();
  const tabWidth = 64 * fontScale;
  const bar = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    bar.current?.scrollTo({ x: Math.max(0, (tabIndex + 0.5) * tabWidth - width / 2) });
  }, [tabIndex, tabWidth, width]);

  if (dateItems.length <= 1) return null;
  return (
    <View role="tablist" style={styles.bar}>
      <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {dateItems.map(({ tabKey, label }, index) => (
          <TabOption
            key={tabKey}
            label={label}
            width={tabWidth}
            active={index === tabIndex}
            onPress={() => onTabPress(tabKey)}
          />
        ))}
      </ScrollView>
    </View>
  );
};

type OptionProps = { label: string; width: number; active: boolean; onPress: () => void };

const TabOption = ({ label, width, active, onPress }: OptionProps) => (
  <Touchable role="tab" selected={active} style={[styles.tab, { width }, active && styles.active]} onPress={onPress}>
    <Text
      type={active ? 'Sys/Caption-Emphasis' : 'Sys/Caption'}
      color={active ? 'GREY_900' : 'GREY_700'}
      numberOfLines={1}
    >
      {label}
    </Text>
  </Touchable>
);

const styles = createStyle({
  bar: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Color.GREY_300, backgroundColor: Color.GREY_50 },
  tabs: { flexGrow: 1, justifyContent: 'center' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  active: { borderColor: Color.GREY_800 },
});
