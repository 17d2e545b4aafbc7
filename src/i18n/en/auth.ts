/*
 * Supplies the English wording for signing up, confirming an email address, logging in and
 * resetting a password. The exported object is plain data grouped by step, and a string is reached
 * by its key path, such as auth.email.emailInvalid. No string here has a placeholder, so each can
 * be shown as it stands.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The key forgotPassword exists at two levels: auth.forgotPassword is the group for the reset
 * steps, while auth.signin.forgotPassword is the question shown at login. Moving or merging them
 * changes what a key path returns. emailOrPswdIncorrect covers both causes in one sentence, so the
 * user is not told which of the two was wrong.
 */
export const auth: Messages['auth'] = {
  confirm: {
    sentMail: 'We have sent you a confirmation email',
    tapAndComplete: 'Tap the link in the email\nto complete your registration',
    signin: 'Go to log in',
    proceedToLogin: 'Once you are done, log in to get started',
  },
  email: {
    email: 'Email address',
    password: 'Password',
    emailInvalid: 'Please enter a valid email address',
    emailAlreadyExists: 'This email address is already registered',
  },
  forgotPassword: {
    forgotPassword: 'Reset your password',
    sendVerifyCode: 'We will send a verification code to your registered email address',
    enterVerifyCode: 'Enter the verification code from the email',
    verifyCode: 'Verification code',
    enterNewPassword: 'Enter a new password',
    newPassword: 'New password',
    incorrectVerifyCode: 'The verification code is incorrect',
    changePassword: 'Password changed',
  },
  signin: {
    loginHaveAccount: 'Log in to your account',
    signInWithApple: 'Continue with Apple',
    signInWithGoogle: 'Continue with Google',
    signInWithFacebook: 'Continue with Facebook',
    passwordWithLimit: 'Password',
    // The link word follows at once, hence the last space.
    forgotPassword: 'Forgot your password? ',
    clickHere: 'Click here',
    login: 'Log in',
    emailOrPswdIncorrect: 'The email address or password is incorrect',
    welcome: 'Welcome to PILVO',
    easyRegistration: 'Quick sign-up',
    or: 'or',
    signupWithEmail: 'Sign up with email',
  },
  signup: {
    guide: {
      title: 'New here?',
      description: "Easy explanation of PILVO's useful functions!",
      viewGuide: 'View guide',
    },
  },
  welcome: {
    subtitle: 'Your planner for outings and trips',
    signUp: 'Sign up',
    login: 'Log in',
  },
};
