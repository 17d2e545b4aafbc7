import { useRef, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { captureException } from '@/platform/crashReports';
import { confirmEmail, updateUserAttributes } from '@/platform/identity/account';
import { useAuth } from '@/platform/identity/AuthProvider';
import { identityErrorName } from '@/platform/identity/client';
import { prepareSignUp } from '@/platform/identity/prepareSignUp';
import { isValidEmail } from '@/utils/credentials';
import { useOneAtATime } from '@/utils/useOneAtATime';

const NOT_SENT_AGAIN = 'failed_to_prevent_sending_unnecessary_verification_code';

const tell = (text: string, onPress?: () => void) => alert(text, undefined, [{ text: 'OK', onPress }]);

/** `validated` is the last address that passed its code: the pool mails none for it again. */
const writeAddress = (email: string, validated: string) =>
  updateUserAttributes({ userAttributes: { email, 'custom:validated_email': validated } });

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

function reportUnexpected(headline: string, error: unknown) {
  captureException(new Error(`${headline}\ncode: ${identityErrorName(error)}\nmessage: ${messageOf(error)}`));
  tell(Translator.t('alert.accurredError'));
}

function checkEmail(email: string, current: string): MessageKey | undefined {
  if (!email) return 'settings.changeEmail.err.requireEmail';
  if (!isValidEmail(email)) return 'settings.changeEmail.err.invalidFormatEmail';
  if (email === current) return 'settings.changeEmail.err.sameEmail';
}

function checkCode(code: string): MessageKey | undefined {
  if (!code) return 'settings.changeEmail.err.requireCode';
  if (!/^\d{6}$/.test(code)) return 'settings.changeEmail.err.invalidFormatCode';
}

/** Two steps: the new address, then the code that was mailed to it. Until that is accepted the old one holds. */
export function useChangeEmail() {
  const { goBackIfHere } = useAppNavigation();
  const { authUser, authSession, refresh } = useAuth();
  const [oneAtATime, loading] = useOneAtATime();
  const [typedEmail, setTypedEmail] = useState('');
  const [mailedTo, setMailedTo] = useState('');
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState<MessageKey>();
  // A code works once: a press after a later failure must not send it again.
  const isCodeAccepted = useRef(false);

  const requestCode = async () => {
    const current = (authSession ?? (await refresh(true)))?.tokens?.idToken?.payload.email;
    if (typeof current !== 'string') return tell(Translator.t('alert.accurredError'));
    logEvent('click_change_email', { status: 'click' });
    const fault = checkEmail(typedEmail, current);
    setProblem(fault);
    if (fault) return;

    const objection = await prepareSignUp(typedEmail);
    if (objection) return tell(objection);
    try {
      await writeAddress(typedEmail, current);
      logEvent('click_change_email', { status: 'success' });
      setMailedTo(typedEmail);
    } catch (error) {
      const isTaken = identityErrorName(error) === 'AliasExistsException';
      if (isTaken) tell(Translator.t('settings.changeEmail.err.alreadyExists'));
      else reportUnexpected('メールアドレスの変更でエラーが発生しました。', error);
    }
  };

  /** It comes with new tokens. Without a network the old ones stay: without any the account would show no address. */
  const showNewAddress = async () => (await refresh(true)) ?? refresh();

  const onConfirmFailure = async (error: unknown) => {
    const name = identityErrorName(error);
    if (name === 'CodeMismatchException') return setProblem('settings.changeEmail.err.mismatchCode');
    // By then only the new address signs in, whatever failed after it.
    const showing = isCodeAccepted.current && showNewAddress();
    if (name !== 'UserLambdaValidationException' || !messageOf(error).includes(NOT_SENT_AGAIN)) {
      return reportUnexpected('メールアドレスの検証でエラーが発生しました。', error);
    }
    await showing;
    tell(Translator.t('alert.accurredError'), goBackIfHere);
  };

  const confirmCode = async () => {
    logEvent('confirm_code', { status: 'click' });
    const fault = checkCode(code);
    setProblem(fault);
    if (fault) return;
    try {
      if (!isCodeAccepted.current) await confirmEmail({ email: mailedTo, code });
      isCodeAccepted.current = true;
      await writeAddress(mailedTo, mailedTo);
    } catch (error) {
      return onConfirmFailure(error);
    }
    await showNewAddress();
    logEvent('confirm_code', { status: 'success' });
    tell(Translator.t('settings.changeEmail.changedEmail'), goBackIfHere);
  };

  return {
    loading,
    isVerified: !!mailedTo,
    email: mailedTo,
    code,
    error: problem && Translator.t(problem),
    onChangeValueEmail: setTypedEmail,
    onChangeValueCode: setCode,
    onPressChangeEmail: () => authUser && oneAtATime(requestCode),
    onPressConfirmCode: () => authUser && oneAtATime(confirmCode),
  };
}
