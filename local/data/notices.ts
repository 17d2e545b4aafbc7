import { text, type Text } from './text';

interface Notice {
  id: number;
  forEveryone: boolean;
  daysAgo: number;
  title: Text;
  overview: Text;
  message: Text;
  picture?: string;
}

export const NOTICES: Notice[] = [
  {
    id: 1,
    forEveryone: true,
    daysAgo: 1,
    title: text('冬の夜景特集を公開しました', 'Winter night views: our new picks'),
    overview: text('空気が澄むいまだけの景色', 'Views for the clearest air of the year'),
    message: text(
      '編集部が選んだ、冬にこそ行きたい展望スポットをまとめました。あたたかい服装でお出かけください。',
      'Our editors picked lookouts that are at their best in winter. Dress warmly.',
    ),
    picture: 'covers/3.svg',
  },
  {
    id: 2,
    forEveryone: true,
    daysAgo: 9,
    title: text('年末年始の営業時間について', 'Opening hours around New Year'),
    overview: text('お店の営業時間が変わることがあります', 'Places may change their hours'),
    message: text(
      '12月29日から1月4日までは、多くのお店が休業または時間を短縮します。お出かけの前にご確認ください。',
      'Many places close or shorten their hours from December 29 to January 4. Please check before you go.',
    ),
  },
  {
    id: 3,
    forEveryone: true,
    daysAgo: 30,
    title: text('旅のしおりを友だちと編集できるようになりました', 'Plan trips together'),
    overview: text('プランの共同編集', 'Shared editing of plans'),
    message: text(
      'プラン画面の「メンバー」から友だちを招待すると、いっしょに予定を組み立てられます。',
      'Invite friends under “Members” on a plan’s page and put the trip together.',
    ),
    picture: 'covers/6.svg',
  },
  {
    id: 101,
    forEveryone: false,
    daysAgo: 3,
    title: text('PILVOへようこそ', 'Welcome to PILVO'),
    overview: text('気になる場所を見つけて保存しましょう', 'Find places you like and save them'),
    message: text(
      'カードを右にスワイプすると「行きたい」に保存されます。保存した場所はマイページからいつでも見られます。',
      'Swipe a card to the right to save it. Your saved places are always on your page.',
    ),
  },
];
