import { useEffect } from 'react';
import { View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { screenViewEvent } from '@/platform/screenViewEvent';
import { hideSplash } from '@/platform/splash';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** Stands outside the navigation. It goes away when a later check finds the service well. */
export const Maintenance = () => {
  const styles = useStyles();
  useEffect(() => {
    screenViewEvent('maintenance', 'maintenance');
    hideSplash();
  }, []);
  return (
    <Page safe="none">
      <Picture decorative source={require('@/assets/images/maintenance.png')} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="Sys/Headline2(1st)" color="GREY_900" style={styles.title}>
          {Translator.t('maintenance.nowMaintenance')}
        </Text>
        <Text color="GREY_900" textAlign="center" style={styles.text}>
          {Translator.t('maintenance.wait')}
        </Text>
      </View>
    </Page>
  );
};

const useStyles = () => {
  const { width } = useAppSize();
  return createStyle({
    picture: { width, height: (width * 212) / 390 },
    texts: { alignItems: 'center', paddingHorizontal: 38 },
    title: { fontSize: 16, marginVertical: 56 },
    text: { fontSize: 13, lineHeight: 20 },
  });
};
