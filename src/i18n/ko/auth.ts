/*
 * Supplies the Korean texts for signing up, logging in and resetting a password.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Some key names say less than their texts. In forgotPassword, changePassword reports that the
 * password has been changed and is not a button label, while the inner forgotPassword is the
 * heading for the reset. The signin entry of that name is a question that runs on into clickHere.
 * The message emailOrPswdIncorrect leaves open which of the two was wrong.
 */
export const auth: Messages['auth'] = {
  confirm: {
    sentMail: '확인 메일을 보냈어요',
    tapAndComplete: '메일에 있는 링크를 눌러\n가입을 완료해 주세요',
    signin: '로그인하러 가기',
    proceedToLogin: '완료했다면 로그인해 주세요',
  },
  email: {
    email: '이메일 주소',
    password: '비밀번호',
    emailInvalid: '올바른 이메일 주소를 입력해 주세요',
    emailAlreadyExists: '이미 등록된 이메일 주소예요',
  },
  forgotPassword: {
    forgotPassword: '비밀번호 재설정',
    sendVerifyCode: '가입한 이메일 주소로 인증 코드를 보내 드려요',
    enterVerifyCode: '메일로 받은 인증 코드를 입력해 주세요',
    verifyCode: '인증 코드',
    enterNewPassword: '새 비밀번호를 입력해 주세요',
    newPassword: '새 비밀번호',
    incorrectVerifyCode: '인증 코드가 올바르지 않아요',
    changePassword: '비밀번호를 변경했어요',
  },
  signin: {
    loginHaveAccount: '기존 계정으로 로그인',
    signInWithApple: 'Apple로 계속하기',
    signInWithGoogle: 'Google로 계속하기',
    signInWithFacebook: 'Facebook으로 계속하기',
    passwordWithLimit: '비밀번호',
    // The link word follows at once, hence the last space.
    forgotPassword: '비밀번호를 잊으셨나요? ',
    clickHere: '재설정하기',
    login: '로그인',
    emailOrPswdIncorrect: '이메일 주소 또는 비밀번호가 올바르지 않아요',
    welcome: 'PILVO에 오신 것을 환영해요',
    easyRegistration: '간편 가입',
    or: '또는',
    signupWithEmail: '이메일로 가입하기',
  },
  signup: {
    guide: {
      title: '처음이신가요?',
      description: 'PILVO의 편리한 기능을\n쉽게 알려 드려요!',
      viewGuide: '가이드 보기',
    },
  },
  welcome: {
    subtitle: '나들이와 여행을 위한 플래너',
    signUp: '회원가입',
    login: '로그인',
  },
};
