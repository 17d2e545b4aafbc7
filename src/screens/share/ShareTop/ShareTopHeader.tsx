/*
 * Draws the header over the friend lists: the user's name, which leads to the profile editor, and
 * buttons for messages, for adding a friend and for help. The hook reads the name and the unread
 * count from the store and returns them with the handlers. Each press is logged before it
 * navigates or opens the help dialog, which is rendered here as well.
 */
import { useState } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import { AddUserIcon, DirectMessageIcon, HelpIcon, PencilIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { NotificationCountBadge } from '@/components/NotificationBadge';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { HeartFootHelpModal } from '@/screens/share/ShareTop/HeartFootHelpModal';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';

export const ShareTopHeader = () => {
  const styles = useStyles();
  // The rest of the object, that is the handlers, is gathered in `on`. Another plain value
  // returned by the hook must be named here, or it lands among them.
  const { userName, unreadCount, visible, ...on } = useInjection();
  return (
    <RowColumn style={styles.header}>
      <Touchable
        label={`${userName} ${Translator.t('general.btn.edit')}`}
        style={styles.profile}
        onPress={on.onPressEdit}
      >
        <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1} style={styles.name}>
          {userName}
        </Text>
        <PencilIcon style={styles.pencil} />
      </Touchable>
      <RowColumn>
        <Touchable label={Translator.t('general.term.message')} style={styles.button} onPress={on.onPressMessage}>
          <NotificationCountBadge count={unreadCount} badgeStyle={styles.badge}>
            <DirectMessageIcon style={styles.icon} />
          </NotificationCountBadge>
        </Touchable>
        <Touchable label={Translator.t('share.label.addFriend')} style={styles.button} onPress={on.onPressAddFriend}>
          <AddUserIcon style={styles.icon} />
        </Touchable>
        <Touchable label={Translator.t('share.label.help')} style={styles.button} onPress={on.onPressHelpIcon}>
          <HelpIcon style={styles.icon} />
        </Touchable>
      </RowColumn>
      <HeartFootHelpModal visible={visible} onClose={on.onCloseModal} />
    </RowColumn>
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  // Read from the store, so the header follows a change of name while it stays mounted.
  const userName = useAppSelector(({ user }) => user.user.display_name);
  const unreadCount = useAppSelector(({ userNotification }) => userNotification.dmUnreadCount);
  const [visible, setVisible] = useState(false);
  return {
    userName,
    unreadCount,
    visible,
    // The editor sits inside the `common` navigator, so it is named as a nested screen; the routes
    // below are reached directly.
    onPressEdit() {
      logEvent('click_profile_edit');
      navigation.navigate('common', { screen: 'profile/edit' });
    },
    onPressMessage() {
      logEvent('click_dm');
      navigation.navigate('direct-message/list');
    },
    // Leads to the invitation route, not to a search for people.
    onPressAddFriend() {
      logEvent('click_add_friend');
      navigation.navigate('app/share/invitation');
    },
    onPressHelpIcon() {
      logEvent('click_heart_foot_help');
      setVisible(true);
    },
    // Closing is not logged, unlike the presses above.
    onCloseModal: () => setVisible(false),
  };
};

const useStyles = () => {
  const { color } = useTheme();
  // The measures depend on each other. An icon of 24 with a padding of 10 on both sides makes a
  // button 44 wide, as much as the header is high. The header's 6 at the right and the button's 10
  // put the last icon 16 from the edge, like the name at the left. A long name shrinks and is cut,
  // while the pencil keeps its size.
  return createStyle({
    header: { height: 44, justifyContent: 'space-between', gap: 8, paddingLeft: 16, paddingRight: 6 },
    profile: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4, minWidth: 100, height: 44 },
    name: { flexShrink: 1 },
    pencil: { padding: 2, flexShrink: 0, color: color.GREY_700 },
    button: { padding: 10 },
    icon: { width: 24, color: color.GREY_800 },
    badge: { right: -17 },
  });
};
