/*
 * Holds the private stores by kind as constant data and works out each shop's link. The tiles read
 * the label and tile picture, the dialog reads the wide picture and the shops, and both are typed
 * by the keys of the same table.
 */
import { outsideAddress } from '@/platform/config';
import * as images from '@/utils/images';
import { mapSearchUrl } from '@/utils/urls';

interface Shop {
  /** The kind of shop. */
  title: string;
  /**
   * Also the React key in the dialog and the name sent with the link's event, so it must differ
   * within a kind.
   */
  name: string;
  /** Within the ward. */
  addr: string;
  /** For a shop that a search by name and address doesn't find. */
  url?: string;
}

/**
 * A shop's own url wins. Otherwise the ward is put before the address, which is why `addr` leaves
 * it out: ジョルヴ本町1-7-12 is searched as 大阪府フェノウ区ジョルヴ本町1-7-12, together with the name.
 */
export const shopUrl = ({ name, addr, url }: Shop) => url ?? mapSearchUrl(name, `大阪府フェノウ区${addr}`);

/**
 * Gives each entry one shape, with items as Shop[], so `url` can be read on any shop though just
 * one sets it.
 */
const kind = (label: string, tile: string, image: string, ...items: Shop[]) => ({ label, tile, image, items });

/** The shopping streets' private stores. The keys go to analytics as they are. */
// prettier-ignore
export const STORES = {
  fish: kind('魚', images.VANTRELJORVE_SHOPPING_THUMB_FISH, images.VANTRELJORVE_SHOPPING_MODAL_FISH,
    { title: '鮮魚店', name: '魚処 しおさい丸', addr: 'ジョルヴ本町1-7-12' }),
  meat: kind('肉', images.VANTRELJORVE_SHOPPING_THUMB_BEAF, images.VANTRELJORVE_SHOPPING_MODAL_BEAF,
    { title: '精肉店', name: '肉のカルドリー本店', addr: 'ジョルヴ元今里2-3-8' },
    { title: '精肉店', name: 'ミート&デリ こがね', addr: 'ジョルヴ東2-9-4' }),
  rice: kind('米', images.VANTRELJORVE_SHOPPING_THUMB_RICE, images.VANTRELJORVE_SHOPPING_MODAL_RICE,
    { title: '米屋', name: '穂なみ米穀店', addr: 'ジョルヴ本町2-1-15' },
    { title: '米屋', name: 'お米の蔵 ひとつぶ', addr: 'ジョルヴ東3-14-2' }),
  alchol: kind('酒', images.VANTRELJORVE_SHOPPING_THUMB_SAKE, images.VANTRELJORVE_SHOPPING_MODAL_SAKE,
    { title: '酒屋', name: '宵月酒店', addr: 'ジョルヴ本町1-12-6' }),
  vegetable: kind('野菜', images.VANTRELJORVE_SHOPPING_THUMB_VEGETABLE, images.VANTRELJORVE_SHOPPING_MODAL_VEGETABLE,
    { title: '八百屋', name: '八百屋 あさつゆ', addr: 'ジョルヴ元今里1-5-10' },
    { title: '漬物', name: '漬物処 こぬか庵', addr: 'ジョルヴ元今里1-8-3' }),
  fruit: kind('果物', images.VANTRELJORVE_SHOPPING_THUMB_STRAWBERRY, images.VANTRELJORVE_SHOPPING_MODAL_STRAWBERRY,
    { title: '果物店', name: 'フルーツ みのり籠', addr: 'ジョルヴ東2-6-11' },
    { title: '果物店', name: 'ジョルヴ果実堂', addr: 'ジョルヴ本町1-3-9' }),
  egg: kind('卵', images.VANTRELJORVE_SHOPPING_THUMB_EGG, images.VANTRELJORVE_SHOPPING_MODAL_EGG,
    { title: '卵', name: 'たまごの日向屋', addr: 'ジョルヴ元今里2-11-1', url: outsideAddress('EGG_SHOP') }),
  processed_food: kind('加工品', images.VANTRELJORVE_SHOPPING_THUMB_KAMABOKO, images.VANTRELJORVE_SHOPPING_MODAL_KAMABOKO,
    { title: 'かまぼこ', name: '波の花かまぼこ', addr: 'ジョルヴ本町2-4-7' },
    { title: '豆腐店', name: 'とうふ工房 しらかわせ', addr: 'ジョルヴ東1-10-5' }),
};

/**
 * Follows the table, so a kind added to STORES gets its tile and dialog without further changes.
 */
export type StoreType = keyof typeof STORES;
