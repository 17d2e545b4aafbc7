import { useState } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { HelpIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { AddSpotHelpModal } from '@/screens/plan/shared/AddSpotHelpModal';
import { tellsPlaces } from '@/screens/plan/shared/mapSite';
import { createStyle, useTheme } from '@/theme/theme';

const useInjection = () => {
  const navigation = useAppNavigation();
  const [help, setHelp] = useState(() => tellsPlaces());
  return {
    help,
    onPressCancel: () => {
      logEvent('click_cancel');
      navigation.goBackIfHere();
    },
    onPressHelp: () => {
      logEvent('click_help');
      setHelp(true);
    },
    onCloseHelp: () => setHelp(false),
  };
};

export const ScheduleMakeSpotHeader = () => {
  const { help, onPressCancel, onPressHelp, onCloseHelp } = useInjection();
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <Touchable hitSlop={10} onPress={onPressCancel}>
        <Text framed type="Sys/Body3" color="GREY_700">
          {Translator.t('general.btn.cancel')}
        </Text>
      </Touchable>
      <Text framed role="heading" type="Sys/Headline3" color="GREY_900" textAlign="center" style={styles.title}>
        {Translator.t('plan.addSched.selectMySpot.mannualyRegister')}
      </Text>
      <Touchable hitSlop={10} style={styles.help} onPress={onPressHelp}>
        <HelpIcon style={styles.icon} />
        <Text framed type="Sys/Body3" color="GREY_700">
          {Translator.t('general.term.howToUse')}
        </Text>
      </Touchable>
      <AddSpotHelpModal visible={help} onClose={onCloseHelp} />
    </View>
  );
};

const useStyles = () => {
  const { color, spaceSize } = useTheme();
  return createStyle({
    bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: spaceSize.regular },
    title: { flex: 1, marginHorizontal: spaceSize.small },
    help: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    icon: { width: 18, height: 18, color: color.GREY_700 },
  });
};
