import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { TAB_BAR_HEIGHT, tabs } from '@/screens/mypilvo/parts/tabs';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const MypilvoFolderTabBar = ({ tabNames, tabIndex, onTabPress }: TabBarProps<ListName>) => (
  <View role="tablist" style={styles.bar}>
    {tabNames.map((name, index) => {
      const { label, color } = tabs[name];
      const active = index === tabIndex;
      return (
        <Touchable
          key={name}
          role="tab"
          selected={active}
          dim={1}
          style={[styles.tab, active && { borderColor: Color[color] }]}
          onPress={() => onTabPress(name)}
        >
          <Text color={active ? color : 'GREY_700'} style={styles.label}>
            {Translator.t(label)}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = createStyle({
  bar: { flexDirection: 'row', height: TAB_BAR_HEIGHT, backgroundColor: Color.GREY_50 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  label: { fontSize: 13, fontWeight: 'bold' },
});
