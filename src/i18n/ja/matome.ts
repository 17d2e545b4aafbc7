/**
 * Holds the Japanese texts for the collection maps and the form for suggesting changes to them. In
 * fixInfo, an addition asks for the spot's name and features, while a correction uses
 * nameOfTheSpot and asks for the reason. The tokens %{channel_name} and %{name} must keep their
 * exact spelling, since values are matched to them by name.
 */
export const matome = {
  addOrModifySpots: 'スポットの追加・修正',
  alsoRecommended: 'こちらもおすすめ',
  savedThisMatomeMap: 'まとめマップをマイページに保存しました',
  watchMoreVideos: '%{channel_name}の他の動画を見る',
  zoomInOnMap: 'マップを拡大',
  fixInfo: {
    add: '追加したい',
    modify: '修正したい',
    nameOfTheSpotYouWantToAdd: '追加したいスポットの名前',
    whatAreTheFeaturesOfTheSpot: 'スポットの特徴を教えてください',
    instagramPostURL: 'Instagramの投稿URL',
    targetMatomeMap: '対象のまとめマップ',
    optional: '※任意：スポットが分かるInstagramの投稿があれば教えてください',
    thanksTitle: 'ご意見ありがとうございます',
    thanks: 'いただいた内容は、\nPILVO編集部が確認いたします。',
    ifTheContentsAreAdopted: '内容を採用させていただいた場合は、\nまとめマップに反映されます。',
    nameOfTheSpot: '修正したいスポットの名前',
    tellMeTheReason: '修正理由を教えてください',
  },
  ruvan: {
    ruvanLineKestrowLine: 'ルヴァン線・ケストロー線',
    outingSpots: 'おでかけスポットまとめマップ',
    evenOnRoutesUsedForCommuting:
      '通勤や通学で毎日乗る路線にも、まだ降りたことのない駅がたくさん。ルヴァン線・ケストロー線沿いのおでかけスポットをまとめました。知らない街を、ふらりと歩いてみませんか？',
  },
  map: {
    title: '%{name}表示中',
  },
};
