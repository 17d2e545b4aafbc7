import type { Messages } from '@/i18n/messages';

export const auth: Messages['auth'] = {
  confirm: {
    sentMail: '确认邮件已发送',
    tapAndComplete: '请点击邮件中的链接\n完成注册',
    signin: '前往登录',
    proceedToLogin: '完成后请登录',
  },
  email: {
    email: '邮箱地址',
    password: '密码',
    emailInvalid: '请输入有效的邮箱地址',
    emailAlreadyExists: '该邮箱地址已注册',
  },
  forgotPassword: {
    forgotPassword: '重置密码',
    sendVerifyCode: '我们会向你注册的邮箱发送验证码',
    enterVerifyCode: '请输入邮件中的验证码',
    verifyCode: '验证码',
    enterNewPassword: '请输入新密码',
    newPassword: '新密码',
    incorrectVerifyCode: '验证码不正确',
    changePassword: '密码已更改',
  },
  signin: {
    loginHaveAccount: '登录已有账号',
    signInWithApple: '通过 Apple 继续',
    signInWithGoogle: '通过 Google 继续',
    signInWithFacebook: '通过 Facebook 继续',
    passwordWithLimit: '密码',
    forgotPassword: '忘记密码？',
    clickHere: '点这里',
    login: '登录',
    emailOrPswdIncorrect: '邮箱地址或密码不正确',
    welcome: '欢迎来到 PILVO',
    easyRegistration: '快捷注册',
    or: '或',
    signupWithEmail: '用邮箱注册',
  },
  signup: {
    guide: {
      title: '初次使用？',
      description: '轻松了解\nPILVO 的实用功能！',
      viewGuide: '查看指南',
    },
  },
  welcome: {
    subtitle: '出游和旅行的计划帮手',
    signUp: '注册',
    login: '登录',
  },
};
