/*
 * Traditional Chinese texts for the user's own page: its tabs for liked and visited spots, matome
 * and plans, the folders, and the maps of saved spots. Texts with `%{number}` get their count when
 * they are shown, so the placeholder has to survive any rewording.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Two kinds of removal must stay distinct in `folders`. `deleteTheSpotItself` deletes the spot,
 * and `confirmDeleteSpot` warns that its review goes too and can't be restored.
 * `deleteFromTheFolder` only takes it out of the folder, just as `confirmDeleteFolder` promises
 * that the spots themselves remain.
 */
export const mypilvo: Messages['mypilvo'] = {
  common: {
    copiedPilvoID: '已複製 PILVO ID',
    pinnedSpot: '已置頂地點',
  },
  dummy: {
    letsCompleteProfile: '完成個人檔案，開始使用「我的頁面」吧！',
    proceedToProfileSetting: '設定個人檔案',
  },
  fanModal: {
    suggestSpot: '申請收錄地點',
    suggestMtome: '提議合輯主題',
    saveInstagram: '儲存 Instagram 貼文',
    howToRegisterReview: '如何新增造訪評論',
  },
  folders: {
    enterFolderName: '輸入資料夾名稱',
    changeFolderName: '變更資料夾名稱',
    deleteFolder: '刪除資料夾',
    deleteTheSpotItself: '刪除地點本身',
    deleteFromTheFolder: '從資料夾中移除',
    spotsAreNotSelected: '尚未選擇地點',
    deleteSpot: '刪除地點',
    confirmDeleteSpot: '刪除地點後，已填寫的評論也會一併刪除，且無法復原。確定要刪除嗎？',
    confirmDeleteFolder: '確定要刪除此資料夾嗎？\n（地點本身不會被刪除，請放心）',
    selectedLimit: '一次最多可選擇%{number}個地點。',
    selectedCount: '已選擇的地點：%{number}個',
    empty: {
      letsAddSpots: '馬上加入地點吧！',
      howToAdd: '查看如何將地點加入資料夾',
    },
  },
  likeMap: {
    title: '正在顯示想去的地點',
  },
  likeTab: {
    emptyTitle: '去發現想去的地方吧！',
    emptyText: '標記「♡」的地點會儲存在這裡',
  },
  matomeTab: {
    emptyTitle: '把想再看的精選合輯儲存起來吧',
  },
  planTab: {
    emptyTitle: '來建立旅行行程吧！',
    emptySubText: '點一下「建立行程」就能開始！',
    create: '建立行程',
    dateUndecided: '日期未定',
    deletePlan: '刪除行程',
    deletedPlan: '已刪除行程',
  },
  selectSpot: {
    addToFolder: '加入資料夾',
  },
  tabsFolder: {
    createdFolder: '已建立資料夾',
    selectFolderToSave: '選擇要存入的資料夾',
    createdNewFolder: '新增資料夾',
    addedToFolder: '已加入資料夾',
    folderList: '資料夾清單',
    deletedFolder: '已刪除資料夾',
    changedFolderName: '已變更資料夾名稱',
  },
  top: {
    createFolderModal: {
      title: '建立資料夾',
      example: '例：夏天的沖繩之旅\n例：週末咖啡廳巡禮',
    },
    savedPlan: '已儲存行程',
  },
  visitedFilter: {
    orderDate: '評價日期由新到舊',
    orderRate: '評分由高到低（☆5 → ☆1）',
  },
  visitedMap: {
    title: '正在顯示去過的地點',
  },
  visitedTab: {
    emptyTitle: '記錄去過的地方吧！',
    emptyText: '標記為「去過」的地點會顯示在這裡',
  },
};
