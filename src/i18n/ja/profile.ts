/**
 * Holds the Japanese texts for viewing, editing and sharing a profile. Three levels of visibility,
 * everyone, friends and only oneself, recur in changePublick and setting, so their wording should
 * stay in step. The alert for going private warns that the lists become hidden and the follower
 * count returns to 0. The key qr-share contains a hyphen, so it needs quotes here and bracket
 * access in code.
 */
export const profile = {
  changeNickname: {
    nameValidation: '全角10文字または半角20文字以内',
  },
  changePublick: {
    connectWithEveryone: 'みんなとつながる',
    connectWithFriends: '友だちとだけつながる',
    useOnlyYourself: 'ひとりで使う',
  },
  editProfile: {
    publicationSetting: '公開設定',
    editProfile: 'プロフィールを編集',
    changePhoto: '写真を変更',
    nickname: 'ニックネーム',
    snsAccountName: 'SNSアカウント名',
    pilvo: 'ピルヴォ',
    privateInfomation: '非公開の情報',
    gender: '性別',
    age: '年代',
    updated: 'プロフィールを更新しました',
    changePrivateAlert: {
      title: '非公開にしますか？',
      description:
        'アカウントを「非公開」にすると、\n「行きたい」「行った」リストは\n誰からも見られなくなります。\n\nまた、フォロワー数は0にリセットされます。\n\n本当に変更しますか？',
    },
  },
  setting: {
    everyOne: '全員に公開',
    btnOpenWeb: 'Webプロフィール',
    connectedWithFriends: '友だちのみ',
    private: '非公開',
  },
  'qr-share': {
    title: 'プロフィールをシェア',
    friendOnly: '許可した人にだけ\n保存したスポットを共有できます',
    private: 'あなたが保存したスポットは\n誰にも見られません',
  },
  updateProfileImage: {
    takeAPhoto: '写真を撮る',
    chooseFromPhotoLibrary: 'ライブラリから選ぶ',
    deleteCurrentPhoto: '現在の写真を削除',
  },
};
