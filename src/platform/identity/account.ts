import {
  confirmResetPassword as confirmReset,
  confirmUserAttribute,
  fetchUserAttributes,
  getCurrentUser,
  signIn as enter,
  type SignInInput,
  signUp as register,
  updatePassword as changePassword,
  updateUserAttributes as changeAttributes,
} from 'aws-amplify/auth';
import { unlessDone, withNewChallenge } from '@/platform/identity/lostAnswers';
import { fetchIdToken } from '@/platform/identity/tokens';
import { trySignIn } from '@/platform/identity/trySignIn';

export { resetPassword } from 'aws-amplify/auth';

export const signIn = (input: SignInInput) => withNewChallenge(() => enter(input));

/** An account that was there before has been confirmed, or has another password. */
export const signUp = unlessDone(
  'SignUp',
  register,
  async ({ username, password }) => (await trySignIn({ username, password })) === 'CONFIRM_SIGN_UP',
);

export const confirmResetPassword = unlessDone(
  'ConfirmForgotPassword',
  confirmReset,
  async ({ username, newPassword }) => (await trySignIn({ username, password: newPassword })) === 'DONE',
);

/** Amplify changes the account of the stored sign-in, which must be the one that this window shows. */
const ofShownUser =
  <Input>(change: (input: Input) => Promise<unknown>) =>
  async (input: Input) => {
    await fetchIdToken();
    await change(input);
  };

export const updateUserAttributes = ofShownUser(changeAttributes);

export const updatePassword = unlessDone('ChangePassword', ofShownUser(changePassword), async ({ newPassword }) => {
  const { username } = await getCurrentUser();
  return (await trySignIn({ username, password: newPassword })) === 'DONE';
});

/** Takes the code that was mailed to a new address. */
export const confirmEmail = unlessDone(
  'VerifyUserAttribute',
  ofShownUser(({ code }: { email: string; code: string }) =>
    confirmUserAttribute({ userAttributeKey: 'email', confirmationCode: code }),
  ),
  async ({ email }) => {
    const stored = await fetchUserAttributes();
    return stored.email === email && stored.email_verified === 'true';
  },
);
