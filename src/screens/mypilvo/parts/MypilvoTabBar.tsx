import { View, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { HeaderGround } from '@/screens/mypilvo/parts/HeaderGround';
import { TAB_BAR_HEIGHT, tabs, type TabName } from '@/screens/mypilvo/parts/tabs';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Under the profile, whose ground shows at its corners. */
export const MypilvoTabBar = (bar: TabBarProps<TabName>) => (
  <View pointerEvents="box-none">
    <HeaderGround />
    <TabOptions {...bar} look={centred} />
  </View>
);

export const MypilvoFolderTabBar = (bar: TabBarProps<ListName>) => <TabOptions {...bar} look={fullWidth} />;

type Look = { bar?: ViewStyle; tab: ViewStyle; label?: TextStyle; mark: ViewStyle };

/** The tab in view has its label, and a mark under it, in its own colour. */
function TabOptions<Name extends TabName>({
  tabNames,
  tabIndex,
  onTabPress,
  look,
}: TabBarProps<Name> & { look: Look }) {
  return (
    <View role="tablist" pointerEvents="box-none" style={[styles.bar, look.bar]}>
      {tabNames.map((name, index) => {
        const { label, color } = tabs[name];
        const active = index === tabIndex;
        return (
          <Touchable
            key={name}
            role="tab"
            selected={active}
            dim={1}
            style={[styles.tab, look.tab]}
            onPress={() => onTabPress(name)}
          >
            <Text framed type="Sys/Headline3" color={active ? color : 'GREY_700'} numberOfLines={1} style={look.label}>
              {Translator.t(label)}
            </Text>
            <View style={[look.mark, active && { backgroundColor: Color[color] }]} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', justifyContent: 'center', height: TAB_BAR_HEIGHT, backgroundColor: Color.GREY_50 },
  tab: { alignItems: 'center', justifyContent: 'center' },
});

const centred = createStyle({
  bar: { borderTopLeftRadius: 12, borderTopRightRadius: 12, borderBottomWidth: 1, borderColor: Color.GREY_100 },
  tab: { gap: 4, minWidth: 70, paddingHorizontal: 7 },
  mark: { width: 28, height: 2, borderRadius: 4 },
});

const fullWidth = createStyle({
  tab: { flex: 1 },
  label: { fontSize: 13 },
  mark: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 },
});
