import type { Messages } from '@/i18n/messages';

export const addIgspot: Messages['addIgspot'] = {
  action: {
    updateName: '變更地點名稱',
    updateMap: '變更位置',
    updateGenre: '變更類別',
    updateRegion: '變更都道府縣',
  },
  confirm: {
    successfulLoading: '讀取成功！',
    whosePostIsThis: '這是誰的貼文？',
    othersPost: '別人的貼文',
    myPost: '我的貼文',
  },
  genre: {
    step4: '步驟4：選擇類別',
    other: '其他／不確定',
    updateHeader: '變更類別',
    selectGenre: '選擇類別',
  },
  importError: '讀取失敗',
  importErrorDetail: '無法讀取不公開帳號的貼文或已失效的連結',
  location: {
    changeToThisLocation: '變更為此位置',
  },
  main: {
    title: '儲存 Instagram 貼文',
    step1: '步驟1：讀取 Instagram 貼文',
    howToImport: '讀取方式',
    howTo1: '（1）點選貼文的分享按鈕',
    howTo2: '（2）選擇「複製連結」',
    howTo3: '（3）回到 PILVO 的這個畫面，\n　　選擇「允許貼上」',
    privateAccount: '※無法讀取不公開帳號的貼文',
    openInstagram: '開啟 Instagram',
    clickHereIfSuggest: '希望 PILVO 收錄某個地點？\n請點這裡告訴我們',
    footerText1: '把 Instagram 貼文儲存到 PILVO……',
    footerText2: '就成了方便的「想去」清單！',
    footerText3: '還能查路線、用 Google 搜尋、在地圖上查看！',
  },
  map: {
    help: '說明',
    helpMessage:
      '①不確定確切位置時，請先輸入附近知名的地名並新增，之後可以變更。\n\n②地圖詢問是否開啟其 App 時，請選擇繼續使用網頁版。',
    step2: '步驟2：新增地圖資訊',
    description: '找找看步驟1讀取的貼文在哪裡！',
    submit: '新增此地點',
    updateDescription: '找找看正在新增的 Instagram 貼文在哪裡！',
    seeInstagramPosts: '查看 Instagram 貼文',
    returnToPrevScreen: '返回上一頁',
    notInBrowser: '在瀏覽器中無法從這裡新增地點。\n請使用手機 App。',
  },
  nameEdit: {
    step3: '步驟3：編輯地點名稱',
    description: '名稱中可能含有部分地址。\n請刪除多餘的文字。',
  },
  region: {
    step5: '步驟5：選擇都道府縣',
    selectPrefecture: '選擇都道府縣',
  },
  text: {
    changedSpotInfo: '已變更地點資訊',
  },
};
