/*
 * Traditional Chinese texts for editing the profile, choosing who may see it, sharing it and
 * changing its photo.
 */
import type { Messages } from '@/i18n/messages';

/**
 * `qr-share` is quoted because a hyphen can't stand in a bare key. `changePrivateAlert` names the
 * consequences of going private, hidden lists and a follower count back at zero, so it has to
 * follow the actual behaviour.
 */
export const profile: Messages['profile'] = {
  changeNickname: {
    nameValidation: '全形10個字元或半形20個字元以內',
  },
  changePublick: {
    connectWithEveryone: '與所有人互動',
    connectWithFriends: '僅與好友互動',
    useOnlyYourself: '僅自己使用',
  },
  editProfile: {
    publicationSetting: '公開設定',
    editProfile: '編輯個人檔案',
    changePhoto: '更換照片',
    nickname: '暱稱',
    snsAccountName: '社群平台帳號',
    pilvo: 'PILVO',
    privateInfomation: '不公開的資訊',
    gender: '性別',
    age: '年齡層',
    updated: '個人檔案已更新',
    changePrivateAlert: {
      title: '要設為不公開嗎？',
      description:
        '將帳號設為「不公開」後，\n任何人都無法查看你的「想去」和「去過」清單。\n\n粉絲數也會歸零。\n\n確定要變更嗎？',
    },
  },
  setting: {
    everyOne: '對所有人公開',
    btnOpenWeb: '網頁版個人檔案',
    connectedWithFriends: '僅限好友',
    private: '不公開',
  },
  'qr-share': {
    title: '分享個人檔案',
    friendOnly: '只有經你允許的人\n才能看到你儲存的地點',
    private: '你儲存的地點\n不會被任何人看到',
  },
  updateProfileImage: {
    takeAPhoto: '拍照',
    chooseFromPhotoLibrary: '從相簿選擇',
    deleteCurrentPhoto: '刪除目前的照片',
  },
};
