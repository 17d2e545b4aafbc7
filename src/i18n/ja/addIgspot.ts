/**
 * Holds the Japanese texts for saving an Instagram post as a spot. The user goes through five
 * numbered steps: load the post, add the map place, edit the name, choose a genre, choose a
 * prefecture. Their headings are spread over main, map, nameEdit, genre and region, not in step
 * order, so adding a step means renumbering several groups. The map description also names step ①
 * in its sentence. In howTo3 a full-width space after the line break indents the second line under
 * the first.
 */
export const addIgspot = {
  action: {
    updateName: 'スポット名を変更',
    updateMap: '場所を変更',
    updateGenre: 'ジャンルを変更',
    updateRegion: '都道府県を変更',
  },
  confirm: {
    successfulLoading: '読み込みに成功しました！',
    whosePostIsThis: 'これは誰の投稿ですか？',
    othersPost: 'ほかの人の投稿',
    myPost: '自分の投稿',
  },
  genre: {
    step4: '手順④ ジャンルを選択',
    other: 'その他・わからない',
    updateHeader: '登録するジャンルを変更',
    selectGenre: 'ジャンルを選択',
  },
  importError: '読み込みエラー',
  importErrorDetail: '非公開アカウントの投稿や\nリンク切れの投稿は読み込めません',
  location: {
    changeToThisLocation: 'この場所に変更する',
  },
  main: {
    title: 'インスタの投稿を保存',
    step1: '手順① インスタの投稿を読み込み',
    howToImport: '読み込み方法',
    howTo1: '（1）投稿のシェアボタンをタップ',
    howTo2: '（2）「リンクをコピー」を選択',
    howTo3: '（3）PILVOのこの画面に戻り、\n　「ペーストを許可」を選択',
    privateAccount: '※非公開アカウントの投稿は読み込めません',
    openInstagram: 'Instagramを開く',
    clickHereIfSuggest: 'PILVO に載せてほしいスポットが\nある方はこちらから',
    footerText1: 'インスタの投稿をPILVOに保存すると…',
    footerText2: '便利な「行きたい」リストに！',
    footerText3: '経路検索・Google検索・マップ表示が\nできるようになります！',
  },
  map: {
    help: 'ヘルプ',
    helpMessage:
      '①場所がはっきりしないときは、近くの有名な地名を入力して登録してください。場所はあとから変更できます。\n\n②「アプリで開く」か聞かれたときは、「ウェブ版を使う」を選んでください。',
    step2: '手順② マップ情報を追加',
    description: '手順①で読み込んだ投稿の場所を探そう！',
    submit: 'この場所を登録する',
    updateDescription: '登録中のインスタ投稿の場所を探そう！',
    seeInstagramPosts: 'インスタの投稿を見る',
    returnToPrevScreen: '前の画面に戻る',
    notInBrowser: 'ブラウザではここから場所を登録できません。\nスマートフォンのアプリをお使いください。',
  },
  nameEdit: {
    step3: '手順③ スポット名を編集',
    description: '住所の一部が含まれている場合があります。\n不要な文字は削除してください。',
  },
  region: {
    step5: '手順⑤ 都道府県を選択',
    selectPrefecture: '都道府県を選択',
  },
  text: {
    changedSpotInfo: 'スポット情報を変更しました',
  },
};
