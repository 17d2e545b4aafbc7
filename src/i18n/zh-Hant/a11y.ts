import type { Messages } from '@/i18n/messages';

/** Names of controls that show only a picture, for screen readers. */
export const a11y: Messages['a11y'] = {
  showPassword: '顯示密碼',
  clearHistory: '清除全部搜尋紀錄',
  searchGuide: '搜尋使用方法',
  hidePassword: '隱藏密碼',
  previousPhoto: '上一張照片',
  nextPhoto: '下一張照片',
  enlargePhoto: '放大照片',
  cover: '封面圖片 %{number}',
  removePhoto: '刪除照片',
  startTime: '開始時間',
  endTime: '結束時間',
  hour: '時',
  minute: '分',
  showInCalendar: '在日曆中查看',
  playVideo: '播放影片',
  loading: '載入中',
  pinned: '已置頂',
  selectSpots: '選擇地點',
  sendByMessage: '透過訊息傳送',
  folderMenu: '資料夾選單',
  shareProfile: '分享個人檔案',
  nope: '不感興趣',
  settings: '設定',
  notices: '通知',
};
