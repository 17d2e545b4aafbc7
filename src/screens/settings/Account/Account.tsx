import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { useAuth } from '@/platform/identity/AuthProvider';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { SettingItem } from '@/screens/settings/parts/SettingItem';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';
import { showErrorBanner } from '@/utils/AlertHelper';

/** Whoever signs in through a provider has neither an address nor a password here. */
const getSections = (email: string | null) => {
  const credentials = [
    { title: 'auth.email.email', navigateKey: 'app/settings/account/change-email', value: email ?? '' },
    { title: 'auth.email.password', navigateKey: 'app/settings/account/change-password', value: '' },
  ] as const;
  const deletion = [
    { title: 'settings.account.deleteAccount', navigateKey: 'app/settings/account/delete-account', value: '' },
  ] as const;
  return email ? [credentials, deletion] : [deletion];
};

export const Account = () => {
  const navigation = useAppNavigation();
  const email = useEmail();
  return (
    <SettingsPage header={<BasicHeader title={Translator.t('settings.account.account')} />}>
      {getSections(email).map((rows) => (
        <RowGroup key={rows[0].title}>
          {rows.map(({ title, navigateKey, value }) => (
            <SettingItem
              rightArrow
              key={title}
              title={Translator.t(title)}
              value={value}
              onPress={() => navigation.navigate(navigateKey)}
            />
          ))}
        </RowGroup>
      ))}
    </SettingsPage>
  );
};

/** After a failed renewal the session is unknown, and with it the address: it is asked for again. */
function useEmail() {
  const { authUser, authSession, authUserEmail, refresh } = useAuth();
  const isMissing = useIsFocused() && !!authUser && !authSession;
  const renew = useEffectEvent(async () => {
    if (!(await refresh(true))) showErrorBanner();
  });
  useEffect(() => {
    if (isMissing) renew();
  }, [isMissing]);
  return authUserEmail;
}
