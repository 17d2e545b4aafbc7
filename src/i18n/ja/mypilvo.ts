/**
 * Holds the Japanese texts of the personal page: folders, saved spots, collections, travel plans
 * and visited spots. Keys that look alike can differ in role: createdFolder reports a finished
 * action, while createdNewFolder is the label that starts one. The deletion texts keep two cases
 * apart, since deleting a spot also loses its review, whereas deleting a folder leaves its spots
 * in place. In planTab, emptySubText quotes the wording of create, so the two must change
 * together. Both selectedLimit and selectedCount take %{number}, the first as the maximum and the
 * second as the current count.
 */
export const mypilvo = {
  common: {
    copiedPilvoID: 'PILVO IDをコピーしました',
    pinnedSpot: 'スポットをピン留めしました',
  },
  dummy: {
    letsCompleteProfile: 'プロフィールを完成させて\nマイページを使ってみよう！',
    proceedToProfileSetting: 'プロフィール設定へ',
  },
  fanModal: {
    suggestSpot: 'スポット掲載リクエスト',
    suggestMtome: 'まとめマップ提案',
    saveInstagram: 'インスタ投稿を保存',
    howToRegisterReview: '行ったレビュー登録方法',
  },
  folders: {
    enterFolderName: 'フォルダ名を入力',
    changeFolderName: 'フォルダ名を変更',
    deleteFolder: 'フォルダを削除',
    deleteTheSpotItself: 'スポット自体を削除',
    deleteFromTheFolder: 'フォルダから削除',
    spotsAreNotSelected: 'スポットが選択されていません',
    deleteSpot: 'スポットを削除',
    confirmDeleteSpot:
      'スポットを削除すると、\n記入済みのレビューも削除されます。\nデータは復元できませんがよろしいですか？',
    confirmDeleteFolder: 'このフォルダを削除しますか？\n（スポット自体は削除されませんので\nご安心ください）',
    selectedLimit: '一度に選択可能なスポットは%{number}件までです。',
    selectedCount: '選択中のスポット：%{number}件',
    empty: {
      letsAddSpots: 'さっそくスポットを追加しよう！',
      howToAdd: 'フォルダにスポットを追加する方法はこちら',
    },
  },
  likeMap: {
    title: '行きたいスポットを表示中',
  },
  likeTab: {
    emptyTitle: '行きたいスポットを\n見つけよう！',
    emptyText: '「♡」を付けたスポットが\nここに保存されます',
  },
  matomeTab: {
    emptyTitle: '見返したいまとめマップを\n保存しよう',
  },
  planTab: {
    emptyTitle: '旅のしおりを\n作ってみよう！',
    emptySubText: '「しおり作成」から作れるよ！',
    create: 'しおり作成',
    dateUndecided: '日付未定',
    deletePlan: 'しおりを削除',
    deletedPlan: 'しおりを削除しました',
  },
  selectSpot: {
    addToFolder: 'フォルダに追加',
  },
  tabsFolder: {
    createdFolder: 'フォルダを作成しました',
    selectFolderToSave: '保存先のフォルダを選択',
    createdNewFolder: '新しいフォルダを作成',
    addedToFolder: 'フォルダに追加しました',
    folderList: 'フォルダ一覧',
    deletedFolder: 'フォルダを削除しました',
    changedFolderName: 'フォルダ名を変更しました',
  },
  top: {
    createFolderModal: {
      title: 'フォルダを作成',
      example: '例）夏の沖縄旅行\n例）週末カフェめぐり',
    },
    savedPlan: 'しおりを保存しました',
  },
  visitedFilter: {
    orderDate: '評価日が新しい順',
    orderRate: '評価が高い順（☆5 → ☆1）',
  },
  visitedMap: {
    title: '行ったスポットを表示中',
  },
  visitedTab: {
    emptyTitle: '行ったスポットを\n記録しよう！',
    emptyText: '「行った」に登録したスポットが\nここに並びます',
  },
};
