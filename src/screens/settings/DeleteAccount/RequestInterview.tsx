import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { outsideAddress } from '@/platform/config';
import { DeletionPage, Paragraph } from '@/screens/settings/DeleteAccount/DeletionPage';
import { useAppSelector } from '@/store/hooks';
import { showErrorBanner } from '@/utils/AlertHelper';
import { openUrl } from '@/utils/openUrl';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** In ms: the browser takes a moment to come up. */
const REST = 1000;

export const RequestInterview = () => {
  const { locale, onPressOpenForm } = useInjection();
  return (
    <DeletionPage name="settings.deleteAccount.howToApply" title="settings.deleteAccount.contactUs">
      {([1, 2, 3] as const).map((step) => (
        <View key={step}>
          <Text type="Sys/Headline3" color="GREY_900">
            {Translator.t(`settings.deleteAccount.interviewStep${step}Title`)}
          </Text>
          {step === 1 && locale === 'ja' ? (
            <Text type="Sys/Body3" color="GREY_900">
              最後の項目に
              <Text type="Sys/Headline3" color="RED">
                連絡が取れるメールアドレス
              </Text>
              を入力し、送信してください。
            </Text>
          ) : (
            <Paragraph text={`settings.deleteAccount.interviewStep${step}text`} />
          )}
        </View>
      ))}
      <View style={{ gap: 8 }}>
        <Button type="primary" text={Translator.t('settings.deleteAccount.openForm')} onClick={onPressOpenForm} />
        <Text type="Sys/Caption" color="GREY_700" textAlign="center">
          {Translator.t('settings.deleteAccount.browserWillOpen')}
        </Text>
      </View>
      <Text type="Sys/Caption" color="GREY_700">
        {Translator.t('settings.deleteAccount.mayNotBeConducted')}
      </Text>
    </DeletionPage>
  );
};

const useInjection = () => {
  const [oneAtATime] = useOneAtATime();
  const { external_id, display_name } = useAppSelector(({ user }) => user.user);

  const openForm = async () => {
    logEvent('open_interview_form', { external_id });
    // The keys are the form service's own names of its fields.
    const answers = new URLSearchParams({
      'entry.722381440': `[pilvoID]${external_id} [お名前]${display_name}`,
      'entry.154366269': 'インタビューについて',
      'entry.2112698289': '退会インタビューに協力します',
    });
    openUrl(`${outsideAddress('INTERVIEW_FORM')}?${answers}`, showErrorBanner);
    await sleep(REST);
  };

  return { locale: useAppSelector(({ appParam }) => appParam.locale), onPressOpenForm: () => oneAtATime(openForm) };
};
