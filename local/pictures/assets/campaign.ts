/*
 * Draws the pictures of a shopping street's coupon campaign and the screens of a ticket shop. The
 * table at the end gives a function for each file name, so a picture is put together only when its
 * function is called. The coupon and the header are composed from shapes and dishes, while the
 * shop's screens are lists of lines that `mockScreen` lays out.
 */
import { DISHES } from '../dishes';
import { bunting } from '../figures';
import { type Line, mockScreen } from '../mockScreens';
import { box, circle, moved, row } from '../shapes';
import { framed, lettering, type Sheet, sheet, view } from '../sheet';

/**
 * Returns a function and not a sheet: the calls in the table only store height and lines.
 */
const shop = (height: number, lines: Line[]) => () => mockScreen(height, 'しまチケット', '#12808a', lines);

const BROWN = '#7a3f00';

/**
 * The holes run down x = 212 from y = 5 to 174, like a tear-off line. The lettering is centred at
 * 106, the middle of the part to their left.
 */
export const coupon = () =>
  sheet(
    358,
    179,
    box(0, 0, 358, 179, '#f5a400'),
    framed([226, 32, 116, 116], view(DISHES.coffee, 'noon', 18), { round: 58 }),
    row(14, (hole) => circle(212, 5 + hole * 13, 2.5, '#fff')),
    lettering(106, 52, 'ベルモア通りクーポン', { size: 15, fill: BROWN }),
    lettering(106, 96, 'ドリンク', { size: 34 }),
    lettering(106, 136, '1杯無料', { size: 34 }),
  );

/**
 * The dishes sit 90 apart, with centres at x = 60, 150, 240 and 330. Each frame is 76 wide with
 * corners of 38, hence round, and the circle of radius 41 beneath it leaves a white rim of 3.
 */
const belmor = () =>
  sheet(
    390,
    248,
    box(0, 0, 390, 248, '#ffc23d'),
    bunting(390, ['#fff', '#e5645c', '#3f8f8a']),
    lettering(195, 66, 'ベルモア大学前商店街', { size: 14, fill: BROWN }),
    lettering(195, 104, 'ベルモア通り', { size: 34, outline: BROWN }),
    lettering(195, 138, 'クーポンキャンペーン', { size: 25, outline: BROWN }),
    ...[DISHES.ramen, DISHES.cake, DISHES.burger, DISHES.curry].map(
      (dish, index) =>
        circle(60 + index * 90, 196, 41, '#fff') +
        framed([22 + index * 90, 158, 76, 76], moved(-40, -90, view(dish, 'noon', 18), 1.25), { round: 38 }),
    ),
  );

// prettier-ignore
export const campaignAssets: Record<string, () => Sheet> = {
  'belmor-header_ja.png': belmor,
  'coupon.svg': coupon,
  'velora-ticket1.png': shop(487, [
    ['heading', 'ケルトバス 路線バス乗り放題券'], ['text', '島内の路線バスに、何度でも乗り降りできます'],
    ['choice', '1日券', '¥2,100', true], ['choice', '2日券', '¥3,150'], ['choice', '3日券', '¥4,200'],
    ['heading', '数量'], ['field', 'おとな', '－　1　＋', true], ['field', 'こども', '－　0　＋'], ['button', '購入手続きへ'],
  ]),
  'velora-ticket2.png': shop(225, [['field', 'メールアドレス'], ['button', 'ログイン', '', true], ['button', 'はじめての方はアカウント登録']]),
  'velora-ticket3.png': shop(273, [['field', 'お名前', '島野 ひかり', true], ['field', '電話番号', '090-0000-0000'], ['field', 'ご利用予定日', '7月20日'], ['button', '次へ']]),
  'velora-ticket4.png': shop(338, [
    ['heading', 'お支払い方法'], ['choice', 'クレジットカード', '', true], ['field', 'カード番号', '•••• •••• •••• 0000'], ['field', '有効期限', '月 / 年'],
    ['text', '1日券 おとな1枚', '合計 ¥2,100'], ['button', 'チケットを購入する', '', true],
  ]),
};
