/*
 * Offers the three degrees of visibility as a radio group, with a button under the public one that
 * opens the user's page on the web. The component is controlled: `value` decides which row is
 * checked, and a press only reports the chosen type, so nothing changes until the parent passes
 * the new value down.
 */
import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { BanCircleIcon, GlobalLineIcon, LinkIcon, LockIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingItem } from '@/screens/settings/parts/SettingItem';
import { ShareType } from '@/store/user/records';
import { Color } from '@/theme/colors';

/**
 * The order here is the order on screen, from the most open to the most closed. `type` is also the
 * React key, so each may appear once.
 */
const CHOICES = [
  { type: ShareType.everyone, title: 'profile.setting.everyOne', Icon: GlobalLineIcon },
  { type: ShareType.onlyFriend, title: 'profile.setting.connectedWithFriends', Icon: LockIcon },
  { type: ShareType.private, title: 'profile.setting.private', Icon: BanCircleIcon },
] as const;

/**
 * `onOpenWeb` is separate from `onChangeValue`: opening the page doesn't select the public choice.
 */
type Props = { value: ShareType; onChangeValue: (value: ShareType) => void; onOpenWeb: () => void };

/** Who may see the user's lists. */
export const ShareTypeChoice = ({ value, onChangeValue, onOpenWeb }: Props) => {
  // This affects only the button's colours. With a private profile it turns from primary to grey
  // but can still be pressed.
  const isPublic = value === ShareType.everyone;
  return (
    <RowGroup role="radiogroup" aria-label={Translator.t('profile.editProfile.publicationSetting')}>
      {CHOICES.map(({ type, title, Icon }) => (
        <View key={type}>
          <SettingItem
            Icon={Icon}
            title={Translator.t(title)}
            checked={type === value}
            onPress={() => onChangeValue(type)}
          />
          {type === ShareType.everyone && (
            <BorderButton
              type={isPublic ? 'primary' : 'info'}
              text={Translator.t('profile.setting.btnOpenWeb')}
              icon={<LinkIcon style={{ width: 14, color: isPublic ? Color.CORAL_400 : Color.GREY_700 }} />}
              containerStyle={styles.web}
              textStyle={styles.webText}
              onClick={onOpenWeb}
            />
          )}
        </View>
      ))}
    </RowGroup>
  );
};

const styles = StyleSheet.create({
  web: {
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 28,
    marginLeft: 44,
    marginBottom: 12,
    paddingVertical: 0,
    paddingHorizontal: 10,
  },
  webText: { fontSize: 12 },
});
