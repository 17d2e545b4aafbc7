/**
 * Japanese texts for setting up a new account: nickname, picture, location and a greeting. The
 * validation text counts a full-width character as two half-width ones, so 10 and 20 are the same
 * limit.
 */
export const attrs = {
  allowLocation: {
    accountRegistrationComplete: 'アカウント登録が完了しました',
    turningOn: '位置情報をオンにすると\nもっと便利に！',
    findNearby: '近くのスポットがすぐ見つかる',
    suggestingNewly: '近くの新しいスポットをご提案',
    youCanChangeThiSettingLater: 'この設定はあとから変更できます',
  },
  avatar: {
    setPhoto: '写真を設定しよう',
    chooseTheList: 'または、一覧から選ぶ',
    doYouChangePhoto: '写真を変更しますか？',
    changeTheSelectedPhoto: '一覧から選んだ写真に変更します。',
  },
  main: {
    whatYourName: 'ニックネームを教えてください',
    enterNickname: 'ニックネームを入力',
    validation: '全角10文字以内または半角20文字以内',
  },
  segment: {
    tellMeMore: 'あなたのことをもう少し教えてください',
    helloWithName: '%{name}さん、こんにちは！',
  },
};
