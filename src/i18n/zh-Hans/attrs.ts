import type { Messages } from '@/i18n/messages';

export const attrs: Messages['attrs'] = {
  allowLocation: {
    accountRegistrationComplete: '账号注册完成',
    turningOn: '开启定位服务\n使用更方便',
    findNearby: '马上找到附近的地点',
    suggestingNewly: '推荐附近新开的地点',
    youCanChangeThiSettingLater: '之后可以更改此设置',
  },
  avatar: {
    setPhoto: '设置一张照片吧',
    chooseTheList: '或从列表中选择',
    doYouChangePhoto: '要更换照片吗？',
    changeTheSelectedPhoto: '将更换为从列表中选择的照片。',
  },
  main: {
    whatYourName: '你的昵称是？',
    enterNickname: '输入昵称',
    validation: '最多10个全角字符或20个半角字符',
  },
  segment: {
    tellMeMore: '再多介绍一下你自己吧',
    helloWithName: '%{name}，你好！',
  },
};
