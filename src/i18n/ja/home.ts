/**
 * Holds the Japanese texts of the home screen's dialogs, notices and swipe hints. Figures such as
 * 34 voices, five seconds and at most two spots back are typed into the sentences, so a change in
 * behaviour must be copied here by hand. The signs ♡ and ✕ stand for the two ratings throughout.
 */
export const home = {
  vessa: {
    playVoice: 'ボイスを再生する',
    mannerMode: '※マナーモードを解除してお楽しみください。',
    voiceWhenSwipe: 'スワイプ時のボイス',
    vessa: 'ヴェッサ',
    overview: '声優・ナレーターとして活動中。\n旅と喫茶店めぐりが大好き。',
    description: 'PILVOでは、スポットの✕♡評価時に\n様々なボイスが流れます。\n\nボイスは全34種類です。',
  },
  likeToNopeModal: {
    likeToNope: '♡から✕に変更されました',
    preview: '1つ前に戻る',
  },
  notification: {
    dearAll: 'みなさまへ',
    forYou: 'あなたへ',
    readAll: 'すべて既読にする',
  },
  quickGuideModal: {
    findSpots: '🔍 スポットを探そう',
    findSpotsNearBy: '近くのスポットを5秒で発見！',
    searchByArea: 'エリア・スポット名で検索',
    swipe: '直感でスワイプ',
    discoverByMatome: 'まとめから見つける',
    plan: '📝 計画を立てよう',
    createPlan: '旅のしおりを作る',
    memories: '📷 思い出を残そう',
    visitedReview: '「行ったレビュー」を見る',
    doNotShowAgain: '次回から表示しない',
  },
  pilvoMsgModal: {
    title: 'PILVO編集部から\nメッセージが届きました',
    viewContents: '内容を見る',
  },
  swipeBackDescription: {
    wantToSwipeBack: '前のスポットをもう一度見たい？',
    swipeBack: '下にスワイプすると\n前のスポットに戻れます',
    limit: '（最大2つ前まで）',
  },
};
