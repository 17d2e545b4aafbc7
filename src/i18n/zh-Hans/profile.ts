import type { Messages } from '@/i18n/messages';

export const profile: Messages['profile'] = {
  changeNickname: {
    nameValidation: '全角10个字符或半角20个字符以内',
  },
  changePublick: {
    connectWithEveryone: '与所有人互动',
    connectWithFriends: '仅与好友互动',
    useOnlyYourself: '仅自己使用',
  },
  editProfile: {
    publicationSetting: '公开设置',
    editProfile: '编辑个人资料',
    changePhoto: '更换照片',
    nickname: '昵称',
    snsAccountName: '社交平台账号',
    pilvo: 'PILVO',
    privateInfomation: '非公开信息',
    gender: '性别',
    age: '年龄段',
    updated: '个人资料已更新',
    changePrivateAlert: {
      title: '要设为私密吗？',
      description:
        '将账号设为“私密”后，\n任何人都无法查看你的“想去”和“去过”列表。\n\n粉丝数也会归零。\n\n确定要更改吗？',
    },
  },
  setting: {
    everyOne: '对所有人公开',
    btnOpenWeb: '网页版个人主页',
    connectedWithFriends: '仅限好友',
    private: '私密',
  },
  'qr-share': {
    title: '分享个人资料',
    friendOnly: '只有经你允许的人\n才能看到你保存的地点',
    private: '你保存的地点\n不会被任何人看到',
  },
  updateProfileImage: {
    takeAPhoto: '拍照',
    chooseFromPhotoLibrary: '从相册中选择',
    deleteCurrentPhoto: '删除当前照片',
  },
};
