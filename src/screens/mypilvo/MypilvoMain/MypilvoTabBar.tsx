/*
 * Draws the tabs' labels in a centred row over the header's ground and reports presses by tab
 * name. It keeps no state: `tabIndex` from the props decides which tab is active, and `onTabPress`
 * hands the wish back. The space around the tabs lets touches through to what lies behind.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { HeaderGround } from '@/screens/mypilvo/MypilvoMain/HeaderGround';
import { TAB_BAR_HEIGHT, tabs, type TabName } from '@/screens/mypilvo/parts/tabs';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const MypilvoTabBar = ({ tabNames, tabIndex, onTabPress }: TabBarProps<TabName>) => (
  <View pointerEvents="box-none">
    <HeaderGround />
    <View role="tablist" pointerEvents="box-none" style={styles.bar}>
      {tabNames.map((name, index) => {
        const { label, color } = tabs[name];
        // Compared by position, so `tabIndex` must count in the order of `tabNames`.
        const active = index === tabIndex;
        return (
          <Touchable
            key={name}
            role="tab"
            selected={active}
            dim={1}
            style={styles.tab}
            onPress={() => onTabPress(name)}
          >
            <Text type="Sys/Headline3" color={active ? color : 'GREY_700'} numberOfLines={1}>
              {Translator.t(label)}
            </Text>
            <View style={[styles.indicator, active && { backgroundColor: Color[color] }]} />
          </Touchable>
        );
      })}
    </View>
  </View>
);

/**
 * The indicator keeps its height of 2 in an inactive tab as well and just gains a colour when
 * active, so the labels do not move on a change.
 */
const styles = createStyle({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: TAB_BAR_HEIGHT,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomWidth: 1,
    borderColor: Color.GREY_100,
    backgroundColor: Color.GREY_50,
  },
  tab: { alignItems: 'center', justifyContent: 'center', gap: 4, minWidth: 70, paddingHorizontal: 4 },
  indicator: { width: 28, height: 2, borderRadius: 4 },
});
