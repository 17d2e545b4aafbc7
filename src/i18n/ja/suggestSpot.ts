/**
 * Japanese wording of the form for proposing a new spot, where only the Google Maps field is
 * marked as required and the thank-you dialog promises word only if the proposal is used.
 */
export const suggestSpot = {
  reference: '参考情報として、Instagramの投稿のURLを貼り付けることもできます！',
  tellMeInfo:
    '新しくオープンしたお店やスポットの情報をお寄せください！採用された場合は、PILVO編集部からお礼のメッセージをお送りいたします。',
  title: '掲載リクエスト',
  urlHomepage: 'ホームページのURL',
  thanksModal: {
    title: 'ご提案ありがとうございます！',
    description: '情報をお寄せいただき、ありがとうございます。\n採用された場合は、お知らせします。',
  },
  name: {
    title: 'スポット名',
    placeholder: '例）表参道カフェ',
  },
  gogolemapUrl: {
    title: 'GoogleマップのURL',
    required: '*必須',
  },
  instagramUrl: {
    title: '公式InstagramのURL',
    placeholder: 'https://www.instagram.com/XXXXXX',
  },
  recommendPoint: {
    title: 'おすすめポイント',
    placeholder: '例）窓が大きくて、海を眺めながらゆっくりできます。',
  },
};
