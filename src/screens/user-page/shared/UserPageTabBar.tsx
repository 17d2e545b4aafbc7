/*
 * Draws one tab for each given name and reports a press by that name. The caller owns the
 * selection: `tabIndex` refers to a position in `tabNames`, so both must change together. Looks
 * come from the `tabs` table, keyed by name and not by position, so the order or number of tabs
 * can differ between callers.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FootIcon, LikeLightIcon, LikePrimaryIcon } from '@/components/icons';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { TabName } from '@/store/ui/userPage/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/**
 * Includes the bar's bottom border of 1, since React Native counts borders within the height; 40
 * are left for the tabs.
 */
export const TAB_BAR_HEIGHT = 41;

/**
 * `color` must name an entry of both the text colours and `Color`, as `TabOption` uses it for
 * each. `visited` has one icon for both states, so there colour alone tells them apart.
 */
const tabs = {
  pilvo: { ActiveIcon: LikePrimaryIcon, IdleIcon: LikeLightIcon, label: 'general.term.want', color: 'CORAL_400' },
  visited: { ActiveIcon: FootIcon, IdleIcon: FootIcon, label: 'general.term.visited', color: 'NAPLES_YELLOW_500' },
} as const;

/** The two saved lists, on a user's page and in the chat's spot picker. */
export const UserPageTabBar = ({ tabNames, tabIndex, onTabPress }: TabBarProps<TabName>) => (
  <View role="tablist" style={styles.bar}>
    {tabNames.map((name, index) => (
      <TabOption key={name} name={name} active={index === tabIndex} onPress={() => onTabPress(name)} />
    ))}
  </View>
);

const TabOption = ({ name, active, onPress }: { name: TabName; active: boolean; onPress: () => void }) => {
  const { ActiveIcon, IdleIcon, label, color } = tabs[name];
  const Icon = active ? ActiveIcon : IdleIcon;
  return (
    <Touchable
      role="tab"
      selected={active}
      dim={1}
      style={[styles.tab, active && { borderColor: Color[color] }]}
      onPress={onPress}
    >
      <Icon style={{ width: 18, color: Color[active ? color : 'GREY_500'] }} />
      <Text type="Sys/Headline2(1st)" color={active ? color : 'GREY_700'}>
        {Translator.t(label)}
      </Text>
    </Touchable>
  );
};

/**
 * The idle tab has a transparent border as thick as the coloured one, so icon and text don't shift
 * when the selection changes.
 */
const styles = createStyle({
  bar: {
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    borderBottomWidth: 1,
    borderColor: Color.GREY_200,
    backgroundColor: Color.GREY_50,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
});
