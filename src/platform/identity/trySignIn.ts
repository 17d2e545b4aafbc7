import { createAmplifyContext } from 'aws-amplify';
import { createUserPoolsTokenProvider } from 'aws-amplify/adapter-core';
import { signIn, type SignInInput } from 'aws-amplify/auth';
import { COGNITO_ORIGIN_CONFIG } from '@/platform/config';
import { withNewChallenge } from '@/platform/identity/lostAnswers';

/** Forgets all that it is given. */
const nowhere = {
  setItem: async () => undefined,
  getItem: async () => null,
  removeItem: async () => undefined,
  clear: async () => undefined,
};

/** What a sign-in would lead to. It only proves the password: nobody is signed in or out by it, in this tab or another. */
export async function trySignIn(input: SignInInput) {
  const { Auth } = COGNITO_ORIGIN_CONFIG;
  const context = createAmplifyContext(
    { Auth },
    { Auth: { tokenProvider: createUserPoolsTokenProvider(Auth, nowhere) } },
  );
  try {
    const { nextStep } = await withNewChallenge(() => signIn(context, input));
    return nextStep.signInStep;
  } catch (error) {
    // Amplify misses the tokens that it has just been given.
    if (error instanceof Error && error.name === 'UnexpectedSignInInterruptionException') return 'DONE';
    throw error;
  }
}
