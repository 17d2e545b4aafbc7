import {
  confirmResetPassword as confirmReset,
  confirmUserAttribute,
  fetchUserAttributes,
  signIn as enter,
  type SignInInput,
  signUp as register,
  updatePassword as changePassword,
  updateUserAttributes as changeAttributes,
} from 'aws-amplify/auth';
import { OtherSignInError } from '@/platform/identity/configuration';
import { isAnswerLost, unlessDone } from '@/platform/identity/lostAnswers';
import { fetchIdToken } from '@/platform/identity/tokens';

export { resetPassword } from 'aws-amplify/auth';

/** A sign-in whose answer was lost has used up its challenge: sent again, it is refused like a wrong password. */
export const signIn = (input: SignInInput) =>
  enter(input).catch((error) => {
    if (!isAnswerLost('RespondToAuthChallenge') || error instanceof OtherSignInError) throw error;
    return enter(input);
  });

/** An account that was there before has been confirmed, or has another password. */
export const signUp = unlessDone('SignUp', register, async ({ username, password }) => {
  const { nextStep } = await signIn({ username, password });
  return nextStep.signInStep === 'CONFIRM_SIGN_UP';
});

/** Only a sign-in can prove that the new password holds: after a lost answer the user is in. */
export const confirmResetPassword = unlessDone('ConfirmForgotPassword', confirmReset, async (input) => {
  const { isSignedIn } = await signIn({ username: input.username, password: input.newPassword });
  return isSignedIn;
});

/** Amplify changes the account of the stored sign-in, which must be the one that this window shows. */
const ofShownUser =
  <Input>(change: (input: Input) => Promise<unknown>) =>
  async (input: Input) => {
    await fetchIdToken();
    await change(input);
  };

export const updateUserAttributes = ofShownUser(changeAttributes);

const replacePassword = ofShownUser(changePassword);
export const updatePassword = unlessDone('ChangePassword', replacePassword, async ({ newPassword }) => {
  await replacePassword({ oldPassword: newPassword, newPassword });
  return true;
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
