import type { Messages } from '@/i18n/messages';

export const auth: Messages['auth'] = {
  confirm: {
    sentMail: '確認信已寄出',
    tapAndComplete: '請點選信中的連結\n完成註冊',
    signin: '前往登入',
    proceedToLogin: '完成後請登入',
  },
  email: {
    email: '電子郵件地址',
    password: '密碼',
    emailInvalid: '請輸入有效的電子郵件地址',
    emailAlreadyExists: '此電子郵件地址已註冊',
  },
  forgotPassword: {
    forgotPassword: '重設密碼',
    sendVerifyCode: '我們會將驗證碼寄到你註冊的電子郵件地址',
    enterVerifyCode: '請輸入信中的驗證碼',
    verifyCode: '驗證碼',
    enterNewPassword: '請輸入新密碼',
    newPassword: '新密碼',
    incorrectVerifyCode: '驗證碼不正確',
    changePassword: '密碼已變更',
  },
  signin: {
    loginHaveAccount: '登入現有帳號',
    signInWithApple: '使用 Apple 帳號繼續',
    signInWithGoogle: '使用 Google 帳號繼續',
    signInWithFacebook: '使用 Facebook 帳號繼續',
    passwordWithLimit: '密碼',
    forgotPassword: '忘記密碼？',
    clickHere: '請點這裡',
    login: '登入',
    emailOrPswdIncorrect: '電子郵件地址或密碼不正確',
    welcome: '歡迎來到 PILVO',
    easyRegistration: '快速註冊',
    or: '或',
    signupWithEmail: '使用電子郵件註冊',
  },
  signup: {
    guide: {
      title: '第一次使用嗎？',
      description: '輕鬆了解\nPILVO 的實用功能！',
      viewGuide: '查看指南',
    },
  },
  welcome: {
    subtitle: '出遊和旅行的規劃好幫手',
    signUp: '註冊',
    login: '登入',
  },
};
