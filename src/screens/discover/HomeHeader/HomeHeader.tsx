import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BellIcon, SettingIcon, type IconProps } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { PilvoLogo } from '@/components/PilvoLogo';
import { Translator } from '@/i18n/Translator';
import { DiscoverStep } from '@/screens/discover/HomeHeader/DiscoverStep';
import { SwipeSettingBar } from '@/screens/discover/HomeHeader/SwipeSettingBar';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  /** The index of the deck's first card not yet passed. */
  currentIndex: number;
};

export const HomeHeader = ({ currentIndex }: Props) => {
  const styles = useStyles();
  const { hasNewMessage, onPressSetting, onPressNotification } = useInjection();
  return (
    <View style={styles.container}>
      <View style={styles.logoColumn}>
        <PilvoLogo style={styles.logo} />
      </View>
      <View style={styles.middle}>
        <DiscoverStep name="hello" order={1} text={'スワイプ条件が\n変更できます'}>
          <SwipeSettingBar currentIndex={currentIndex} />
        </DiscoverStep>
      </View>
      <View style={styles.buttons}>
        <HeaderButton name={Translator.t('a11y.settings')} Icon={SettingIcon} onPress={onPressSetting} />
        <HeaderButton
          name={Translator.t('a11y.notices')}
          Icon={BellIcon}
          hasBadge={hasNewMessage}
          onPress={onPressNotification}
        />
      </View>
    </View>
  );
};

type HeaderButtonProps = { name: string; Icon: ComponentType<IconProps>; hasBadge?: boolean; onPress: () => void };

const HeaderButton = ({ name, Icon, hasBadge, onPress }: HeaderButtonProps) => {
  const styles = useStyles();
  return (
    <Touchable label={name} hitSlop={5} onPress={onPress}>
      <Icon style={styles.icon} />
      {hasBadge && <View style={styles.badge} />}
    </Touchable>
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const hasNewMessage = useAppSelector(({ notices }) => notices.hasNewMessage);
  return {
    hasNewMessage,
    onPressSetting: () => {
      logClick('setting');
      navigation.navigate('app/settings/main');
    },
    onPressNotification: () => {
      logClick('notification');
      navigation.navigate('app/settings/notifications', {});
    },
  };
};

const useStyles = () => {
  const { color } = useTheme();
  // On a narrow phone the switch between the columns needs the room.
  const sideWidth = useAppSize().width < 390 ? 68 : 80;
  return createStyle({
    container: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 16 },
    logoColumn: { width: sideWidth, alignItems: 'center' },
    logo: { width: 56, height: 20 },
    middle: { flex: 1 },
    buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20, width: sideWidth },
    icon: { width: 20, height: 20, color: color.GREY_700 },
    badge: {
      position: 'absolute',
      top: -1,
      right: -1,
      width: 9,
      height: 9,
      borderRadius: 4.5,
      borderWidth: 1.5,
      borderColor: color.GREY_100,
      backgroundColor: color.RED,
    },
  });
};
