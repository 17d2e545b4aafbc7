import type { Messages } from '@/i18n/messages';

export const attrs: Messages['attrs'] = {
  allowLocation: {
    accountRegistrationComplete: '帳號註冊完成',
    turningOn: '開啟定位服務\n使用更方便',
    findNearby: '馬上找到附近的地點',
    suggestingNewly: '推薦附近新開的地點',
    youCanChangeThiSettingLater: '之後可以變更此設定',
  },
  avatar: {
    setPhoto: '設定一張照片吧',
    chooseTheList: '或從清單中選擇',
    doYouChangePhoto: '要更換照片嗎？',
    changeTheSelectedPhoto: '將更換為從清單中選擇的照片。',
  },
  main: {
    whatYourName: '你的暱稱是？',
    enterNickname: '輸入暱稱',
    validation: '最多10個全形字元或20個半形字元',
  },
  segment: {
    tellMeMore: '再多介紹一下你自己吧',
    helloWithName: '%{name}，你好！',
  },
};
