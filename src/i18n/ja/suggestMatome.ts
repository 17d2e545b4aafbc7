/**
 * Japanese texts for proposing a collection map idea, with two sample ideas on separate lines.
 */
export const suggestMatome = {
  description:
    'PILVOでは、まとめマップのアイデアを募集しています！採用された場合は、PILVO編集部からお礼のメッセージをお送りいたします。',
  example: '例）雨の日でも楽しめるデートスポットが知りたい！\n例）子どもと行けるおしゃれなカフェをまとめてほしい！',
  thanksModal: {
    description: 'アイデアをありがとうございます。\n採用された場合は、お知らせします。',
  },
  title: 'まとめマップアイデアを投稿',
};
