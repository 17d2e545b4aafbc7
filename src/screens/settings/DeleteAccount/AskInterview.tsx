import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { DeletionPage, Paragraph } from '@/screens/settings/DeleteAccount/DeletionPage';

export const AskInterview = () => {
  const navigation = useAppNavigation();
  return (
    <DeletionPage name="settings.deleteAccount.request" step={2} title="settings.deleteAccount.interview">
      <Paragraph text="settings.deleteAccount.background" />
      <Button
        type="primary"
        text={Translator.t('settings.deleteAccount.apply')}
        onClick={() => navigation.navigate('app/settings/account/delete-account/request-interview')}
      />
      <BorderButton
        type="info"
        text={Translator.t('settings.deleteAccount.continueDeleetingAccount')}
        onClick={() => navigation.navigate('app/settings/account/delete-account/delete')}
      />
    </DeletionPage>
  );
};
