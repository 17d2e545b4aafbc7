import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextBox } from '@/components/forms/TextBox';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { DeletionPage, Paragraph } from '@/screens/settings/DeleteAccount/DeletionPage';
import { actions } from '@/store/deleteAccount/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export const DeleteAccountReason = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const text = useAppSelector(({ deleteAccount }) => deleteAccount.text);
  return (
    <DeletionPage name="settings.account.deleteAccount" step={1} title="settings.deleteAccount.thankyou">
      <Picture decorative source={require('@/assets/images/rose.png')} style={styles.rose} />
      <Paragraph text="settings.deleteAccount.whatYouThink" />
      <TextBox
        multiline
        height={120}
        textAlignVertical="top"
        defaultValue={text}
        placeholder={Translator.t('settings.deleteAccount.reason')}
        onChangeText={(typed) => dispatch(actions.setText(typed))}
      />
      <Button
        type="primary"
        text={Translator.t('general.btn.next')}
        onClick={() => navigation.navigate('app/settings/account/delete-account/ask-interview')}
      />
    </DeletionPage>
  );
};

const styles = StyleSheet.create({ rose: { alignSelf: 'center', width: 80, height: 80 } });
