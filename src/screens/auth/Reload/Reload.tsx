import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { captureException } from '@/platform/crashReports';
import { getCurrentUser, identityErrorName } from '@/platform/identity/client';
import { tryAgain } from '@/platform/tryAgain';
import { useAppDispatch } from '@/store/hooks';
import { firebaseAuthenticate } from '@/store/messages/firebaseAuthenticate';
import { leaveAccount } from '@/store/user/leaveAccount';
import { fetchMyUser } from '@/store/user/thunks';
import { createStyle, useTheme } from '@/theme/theme';
import { inTime } from '@/utils/inTime';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** For a signed-in user whose record didn't arrive. Once it does, the root opens the app by itself. */
export const Reload = () => {
  const { busy, onPressReload, onPressReLogin } = useInjection();
  const styles = useStyles();
  return (
    <Page safe="none" scroll={{ bounces: false }} style={styles.content}>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('reload.loadFailed')}
      </Text>
      <Text type="Sys/Body3" color="GREY_900" textAlign="center">
        {Translator.t('reload.soryMessage')}
      </Text>
      <Picture decorative source={require('@/assets/images/retry.png')} style={styles.picture} />
      <Button
        type="primary"
        text={Translator.t('reload.retry')}
        busy={busy}
        containerStyle={styles.retry}
        onClick={onPressReload}
      />
      <Touchable hitSlop={10} onPress={onPressReLogin}>
        <Text type="Sys/Headline3" color="GREY_700">
          {Translator.t('reload.reLogin')}
        </Text>
      </Touchable>
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const [run, busy] = useOneAtATime();

  useEffect(() => logEvent('visit_page', { screen }), [screen]);

  const leave = () => dispatch(leaveAccount());

  const load = async () => {
    await getCurrentUser();
    if (!(await dispatch(fetchMyUser()))) throw new Error('fetch user failed');
    logEvent('reload', { status: 'success', screen });
    firebaseAuthenticate().catch(() => undefined);
  };
  /** As a thunk: whoever has signed in as somebody else meanwhile hears nothing of it. */
  const reload = () => dispatch(() => inTime(load()));

  // Nobody has asked for this one, so nobody is told if it fails too.
  const onDue = useEffectEvent(() => run(() => reload().catch(() => undefined)));
  useEffect(() => tryAgain(() => void onDue()), []);

  const onPressReload = () =>
    run(async () => {
      logClick('reload');
      try {
        await reload();
      } catch (reason) {
        const error = identityErrorName(reason);
        logEvent('reload', { status: 'failed', screen, error });
        if (error === 'UserUnAuthenticatedException') return leave();
        captureException(reason);
        alert(Translator.t('reload.reloadError'));
      }
    });

  return {
    busy,
    onPressReload,
    onPressReLogin: () => {
      logClick('relogin');
      leave();
    },
  };
};

const useStyles = () => {
  const { spaceSize } = useTheme();
  return createStyle({
    content: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: spaceSize.large,
      padding: spaceSize.extraLarge,
    },
    picture: { width: 162, height: 170 },
    retry: { alignSelf: 'stretch', minHeight: 48 },
  });
};
