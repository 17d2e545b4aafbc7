import type { Messages } from '@/i18n/messages';

/** Names of controls that show only a picture, for screen readers. */
export const a11y: Messages['a11y'] = {
  showPassword: '显示密码',
  clearHistory: '清除全部搜索记录',
  searchGuide: '搜索使用方法',
  hidePassword: '隐藏密码',
  previousPhoto: '上一张照片',
  nextPhoto: '下一张照片',
  enlargePhoto: '放大照片',
  cover: '封面图片 %{number}',
  removePhoto: '删除照片',
  startTime: '开始时间',
  endTime: '结束时间',
  hour: '时',
  minute: '分',
  showInCalendar: '在日历中查看',
  playVideo: '播放视频',
  loading: '加载中',
  pinned: '已置顶',
  selectSpots: '选择地点',
  sendByMessage: '通过私信发送',
  folderMenu: '文件夹菜单',
  shareProfile: '分享个人资料',
  nope: '不感兴趣',
  settings: '设置',
  notices: '通知',
};
