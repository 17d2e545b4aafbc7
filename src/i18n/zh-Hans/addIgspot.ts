import type { Messages } from '@/i18n/messages';

export const addIgspot: Messages['addIgspot'] = {
  action: {
    updateName: '更改地点名称',
    updateMap: '更改位置',
    updateGenre: '更改类别',
    updateRegion: '更改都道府县',
  },
  confirm: {
    successfulLoading: '读取成功！',
    whosePostIsThis: '这是谁的帖子？',
    othersPost: '别人的帖子',
    myPost: '我的帖子',
  },
  genre: {
    step4: '步骤4：选择类别',
    other: '其他／不确定',
    updateHeader: '更改类别',
    selectGenre: '选择类别',
  },
  importError: '读取失败',
  importErrorDetail: '无法读取私密账号的帖子或已失效的链接',
  location: {
    changeToThisLocation: '更改为此位置',
  },
  main: {
    title: '保存 Instagram 帖子',
    step1: '步骤1：读取 Instagram 帖子',
    howToImport: '读取方法',
    howTo1: '（1）点击帖子的分享按钮',
    howTo2: '（2）选择“复制链接”',
    howTo3: '（3）回到 PILVO 的此页面，\n　　选择“允许粘贴”',
    privateAccount: '※无法读取私密账号的帖子',
    openInstagram: '打开 Instagram',
    clickHereIfSuggest: '希望 PILVO 收录某个地点？\n请点这里告诉我们',
    footerText1: '把 Instagram 帖子保存到 PILVO……',
    footerText2: '就成了方便的“想去”清单！',
    footerText3: '还能查路线、用 Google 搜索、在地图上查看！',
  },
  map: {
    help: '帮助',
    helpMessage:
      '①不确定具体位置时，请先输入附近知名的地名并添加，之后可以更改。\n\n②地图询问是否打开其应用时，请选择继续使用网页版。',
    step2: '步骤2：添加地图信息',
    description: '找一找步骤1中读取的帖子在哪里！',
    submit: '添加此地点',
    updateDescription: '找一找正在添加的 Instagram 帖子在哪里！',
    seeInstagramPosts: '查看 Instagram 帖子',
    returnToPrevScreen: '返回上一页',
    notInBrowser: '在浏览器中无法从这里添加地点。\n请使用手机 App。',
  },
  nameEdit: {
    step3: '步骤3：编辑地点名称',
    description: '名称中可能含有部分地址。\n请删除多余的文字。',
  },
  region: {
    step5: '步骤5：选择都道府县',
    selectPrefecture: '选择都道府县',
  },
  text: {
    changedSpotInfo: '已更改地点信息',
  },
};
