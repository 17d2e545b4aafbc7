/*
 * Draws the bar above the two notice lists: a back button, one chip for each tab with its unread
 * count, and a button that marks the shown tab's notices as read. The tab frame owns the selection
 * and passes it in as `tabIndex`; a press on a chip only reports the tab's name back. The counts
 * come straight from the store, so chips and button follow it without any state here.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { ArrowLeftIcon } from '@/components/icons';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { NoticeAction } from '@/store/notices/NoticeAction';
import { Color } from '@/theme/colors';

/**
 * Ties each tab to its message key, to the count's field in the notices state and to the
 * `NoticeAction` method that clears it. `as const` keeps these strings as literal types, which
 * lets them index the state and the action class below with type checking.
 */
const TABS = {
  all: { title: 'home.notification.dearAll', unread: 'allUserUnreadCountNotices', readAll: 'readAllEveryoneNotices' },
  personal: {
    title: 'home.notification.forYou',
    unread: 'personalUnreadCountNotices',
    readAll: 'readAllPersonalNotices',
  },
} as const;

export const NotificationTabBar = ({ tabNames, tabIndex, onTabPress }: TabBarProps<keyof typeof TABS>) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const notices = useAppSelector((state) => state.notices);
  // `tabIndex` has to lie within `tabNames`; the `!` silences the compiler but checks nothing at
  // run time.
  const shown = TABS[tabNames[tabIndex]!];
  // This looks at the shown tab alone. With 0 unread for everyone and 3 personal ones, the button
  // is disabled on the first tab and enabled on the second.
  const hasUnread = notices[shown.unread] !== 0;
  return (
    <View style={styles.bar}>
      <RowColumn style={styles.top}>
        <HeaderButton
          Icon={ArrowLeftIcon}
          label={Translator.t('general.btn.goBack')}
          onPress={() => navigation.goBack()}
        />
        <View role="tablist" style={styles.tabs}>
          {tabNames.map((name, index) => (
            <TabOption
              key={name}
              title={Translator.t(TABS[name].title)}
              unread={notices[TABS[name].unread]}
              active={index === tabIndex}
              onPress={() => onTabPress(name)}
            />
          ))}
        </View>
      </RowColumn>
      <Touchable
        disabled={!hasUnread}
        style={styles.readAll}
        onPress={() => new NoticeAction(dispatch)[shown.readAll]()}
      >
        <Text type="Sys/Caption" color={hasUnread ? 'GREY_800' : 'GREY_500'}>
          {Translator.t('home.notification.readAll')}
        </Text>
      </Touchable>
    </View>
  );
};

type OptionProps = { title: string; unread: number; active: boolean; onPress: () => void };

/**
 * The count is left out at 0 and capped above 99, which keeps the chip narrow: 0 gives "Title", 99
 * gives "Title(99)" and 120 gives "Title(99+)".
 */
const TabOption = ({ title, unread, active, onPress }: OptionProps) => (
  <Touchable role="tab" selected={active} style={[styles.chip, active && styles.active]} onPress={onPress}>
    <Text framed color={active ? 'GREY_50' : 'CORAL_400'} style={styles.label}>
      {unread === 0 ? title : `${title}(${unread > 99 ? '99+' : unread})`}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderColor: Color.GREY_200, backgroundColor: Color.GREY_50 },
  // The right side keeps as much free as the arrow takes, so that the chips stand in the middle.
  top: { height: 48, paddingLeft: 16, paddingRight: 36 },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  chip: { justifyContent: 'center', height: 32, paddingHorizontal: 14, borderRadius: 16 },
  active: { backgroundColor: Color.CORAL_400 },
  label: { fontSize: 14, fontWeight: 'bold' },
  readAll: { alignSelf: 'flex-end', paddingVertical: 10, paddingHorizontal: 16 },
});
