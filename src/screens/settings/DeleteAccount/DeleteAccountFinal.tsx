import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { WarningIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { DeletionPage, Paragraph } from '@/screens/settings/DeleteAccount/DeletionPage';
import { deleteAccount } from '@/store/deleteAccount/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { leaveAccount } from '@/store/user/leaveAccount';
import { Color } from '@/theme/colors';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const DeleteAccountFinal = () => {
  const { loading, onPressDelete, onPressCancel } = useInjection();
  return (
    <DeletionPage name="settings.account.deleteAccount" step={3} title="settings.deleteAccount.finally">
      <WarningIcon style={styles.warning} />
      <View style={styles.losses}>
        <Paragraph text="settings.deleteAccount.accoution" />
        <Paragraph text="settings.deleteAccount.canNotBeRestored" />
      </View>
      <Paragraph text="settings.deleteAccount.invalidAccount" textAlign="center" />
      <Button
        type="primary"
        disabled={loading}
        text={Translator.t('settings.account.deleteAccount')}
        containerStyle={!loading && styles.delete}
        onClick={onPressDelete}
      />
      <BorderButton type="info" text={Translator.t('general.btn.cancel')} onClick={onPressCancel} />
    </DeletionPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime, loading] = useOneAtATime();
  const reason = useAppSelector((state) => state.deleteAccount.text);
  const userId = useAppSelector(({ user }) => user.user.external_id);

  const leave = () => {
    logEvent('delete_account', { userId });
    dispatch(leaveAccount());
  };

  // Wherever the user has gone meanwhile: the account is no more.
  const remove = async () => {
    if (!(await dispatch(deleteAccount(reason)))) return showErrorBanner();
    alert(Translator.t('settings.deleteAccount.successfully'), '', [{ text: 'OK', onPress: leave }]);
  };

  return {
    loading,
    onPressDelete: () => oneAtATime(remove),
    onPressCancel: () => navigation.navigate('app/settings/main'),
  };
};

const styles = StyleSheet.create({
  warning: { alignSelf: 'center', width: 64, color: Color.WARN },
  losses: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: Color.GREY_100 },
  delete: { backgroundColor: Color.RED },
});
