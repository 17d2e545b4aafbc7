import { useEffect } from 'react';

import { Button } from '@/components/buttons/Button';
import { NoConnectionIcon } from '@/components/icons';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { isConnected } from '@/platform/network';
import { hideSplash } from '@/platform/splash';
import { createStyle, useTheme } from '@/theme/theme';

/** `retryConnection` checks anew what may be shown. */
type Props = { retryConnection: () => Promise<void> };

/** Stands outside the navigation. */
export const Offline = (props: Props) => {
  const { onPressRetry } = useInjection(props);
  const styles = useStyles();
  return (
    <Page safe="both" style={styles.body}>
      <NoConnectionIcon style={styles.icon} />
      <Text type="Sys/Headline2(1st)" color="GREY_900">
        {Translator.t('offline.noNetworkConnection')}
      </Text>
      <Text color="GREY_900" textAlign="center" style={styles.text}>
        {Translator.t('offline.tryAgain')}
      </Text>
      <Button
        type="primary"
        text={Translator.t('offline.retry')}
        containerStyle={styles.retry}
        textStyle={styles.label}
        onClick={onPressRetry}
      />
    </Page>
  );
};

const useInjection = ({ retryConnection }: Props) => {
  useEffect(() => {
    hideSplash();
  }, []);

  const onPressRetry = async () => {
    if (await isConnected().catch(() => false)) retryConnection();
    else alert(Translator.t('offline.noConnectedNetwork'));
  };
  return { onPressRetry };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    body: { alignItems: 'center', justifyContent: 'center' },
    icon: { width: 40, height: 40, marginBottom: 32, color: color.GREY_700 },
    text: { marginTop: 32, marginBottom: 40, fontSize: 13, lineHeight: 20 },
    retry: { width: 200, minHeight: 48 },
    label: { fontSize: 14 },
  });
};
