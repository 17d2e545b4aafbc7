/*
 * Holds the table of areas and the stations in them. Each area is written as a short positional
 * call, and the helper turns its rows into full records: it computes the station ids and copies
 * the area's id, region and railway flag down to each station. The partner towns go through the
 * same helper at the end of the table and are then flagged, so both kinds have one shape. The
 * table is built once, when the module loads, so the partner rows must be ready by then. Ids carry
 * the links to other data, which makes the order of rows part of the contract.
 */
import type { GenreKey } from './genres';
import { PARTNER_AREAS } from './partnerAreas';
import { text, type Text } from './text';

/**
 * A stop that spots and plans can refer to, or a town that takes the place of one where no railway
 * runs. `area` builds these from its rows. It takes `hasTrains` once for the whole area, true
 * unless the call ends in `false` as for area 156, so one area cannot mix railway stations with
 * towns without trains. To mix them, split the area or extend the row.
 */
export interface Station {
  /**
   * The area's id times ten plus the index in its rows, counted from 0. Kyoto is the fourth row of
   * area 23, so it gets 23 * 10 + 3 = 233, the number that the Kyoto plan in `plans.ts` uses for
   * its meeting point. One digit is left for the index, so an area has room for ten stations: an
   * eleventh in area 1 would get 1 * 10 + 10 = 20, which already belongs to Shinjuku in area 2.
   */
  id: number;
  /**
   * The id of the area whose `stations` list holds this one. It is a number and not a reference to
   * the `Area`, so the records form a tree without cycles and can be turned into JSON as they are.
   * `area` sets it from the same argument as the area's own id; a station moved to another area's
   * rows gets a new `areaId` and a new `id` together.
   */
  areaId: number;
  /**
   * Copied from the area, so that a station, or a spot that holds one, can be filtered by region
   * without looking up its area first. `plans.ts` does this when it searches for a closed spot
   * whose station has region 26, which is Kyoto. The copy has to equal the area's own `regionId`,
   * and `area` ensures that by using one argument for both.
   */
  regionId: number;
  /**
   * Built by `text` from the first two cells of the row, Japanese before English. It is a label
   * and no key: 札幌 is the name of area 41 and also of its first station, 410. References therefore
   * go by id, and a name can be reworded without breaking the ids in the plans.
   */
  name: Text;
  /** False for a town without a railway: its spots name no station. */
  hasTrains: boolean;
  /**
   * Decimal degrees, positive to the north. The rows written out here run from 24.3408 (Ishigaki)
   * to 43.7628 (Asahikawa). Latitude comes before longitude in a row, and as both are plain
   * numbers the compiler accepts them in the wrong order. A value above 90 here is a sure sign
   * that the two were swapped.
   */
  latitude: number;
  /**
   * Decimal degrees, positive to the east, from 124.1602 (Ishigaki) to 142.4623 (Biei) in the rows
   * written out here. Most values have four decimals, which is a step of roughly ten metres on the
   * ground. A shorter one such as 139.27 has merely lost its trailing zeros, since a number
   * literal does not need them.
   */
  longitude: number;
  /** Municipality and quarter around it. */
  address: Text;
}

/**
 * A group of neighbouring stations under one heading, and the unit by which `plans.ts` picks spots
 * for its tours. A region may have several areas, as Tokyo has six, and each region from 1 to 47
 * has at least one, so every region that `newPerson` can draw for a traveller exists here too.
 * `isPartner` is left out of the ordinary areas, so test it for truth and do not compare it with
 * `false`.
 */
export interface Area {
  /**
   * Chosen by hand and unique, since the station ids are derived from it. Changing it renumbers
   * all stations of the area: if area 23 became 25, Kyoto would move from 233 to 253, and the plan
   * that names 233 would no longer point to it. The tours name areas by this number too, such as
   * 12 for Kamakura. Area ids and station ids are separate series that overlap: 233 is also the
   * area of Okayama and Kurashiki.
   */
  id: number;
  /**
   * The prefecture, from 1 to 47, in a numbering of its own: Tokyo is 1 and Hokkaido 2, whereas
   * the standard prefecture codes have 13 and 1. From Kanagawa, 14, up to Okinawa, 47, the two
   * agree, so a wrong number is easy to miss when it is taken from a standard list. For areas
   * numbered from 203 to 246 it is the id minus 200: 217 is Kanazawa in region 17.
   */
  regionId: number;
  /**
   * A heading that often joins several places, with ・ in Japanese and with commas and & in
   * English. It need not match the stations below it: 盛岡・平泉 has a station row for Morioka alone.
   * Do not split it to find stations; read `stations` instead.
   */
  name: Text;
  /** What people come here for. */
  knownFor: GenreKey[];
  /**
   * Kept in the order of the rows, and that order fixes the ids. Removing or sorting rows shifts
   * the ids just as inserting does: without the first row of area 23, Kyoto would drop from 233 to
   * 232, and 233 would be free for the next station added. The areas written out here have between
   * one and five.
   */
  stations: Station[];
  /** A town of the partner pages: each of its places has just what it is known for, close by. */
  isPartner?: boolean;
}

/**
 * What has to be written by hand for one station; `area` adds the id, the area, the region and the
 * railway flag. The cells are read by position, and the labels exist only for the reader and the
 * editor. A missing or extra cell fails to compile, but two swapped strings do not, so keep
 * Japanese before English in both pairs. The row for 渋谷, first in area 1, becomes station 10 with
 * its last two cells joined into one `address`.
 */
export type AreaRow = [
  ja: string,
  en: string,
  latitude: number,
  longitude: number,
  addressJa: string,
  addressEn: string,
];

/** Station ids follow from the area's id and the place in its list: new stations go to the end. */
const area = (
  id: number,
  regionId: number,
  ja: string,
  en: string,
  knownFor: GenreKey[],
  rows: AreaRow[],
  hasTrains = true,
): Area => ({
  id,
  regionId,
  name: text(ja, en),
  knownFor,
  stations: rows.map(([stationJa, stationEn, latitude, longitude, addressJa, addressEn], index) => ({
    id: id * 10 + index,
    areaId: id,
    regionId,
    name: text(stationJa, stationEn),
    hasTrains,
    latitude,
    longitude,
    address: text(addressJa, addressEn),
  })),
});

// prettier-ignore
export const AREAS: Area[] = [
  // Tokyo
  area(1, 1, '渋谷・原宿・下北沢', 'Shibuya, Harajuku & Shimokitazawa', ['cafe', 'shopping', 'view', 'burger'], [
    ['渋谷', 'Shibuya', 35.6581, 139.7017, '渋谷区道玄坂', 'Dogenzaka, Shibuya-ku'],
    ['原宿', 'Harajuku', 35.6702, 139.7027, '渋谷区神宮前', 'Jingumae, Shibuya-ku'],
    ['恵比寿', 'Ebisu', 35.6467, 139.7101, '渋谷区恵比寿', 'Ebisu, Shibuya-ku'],
    ['代官山', 'Daikanyama', 35.648, 139.7032, '渋谷区代官山町', 'Daikanyamacho, Shibuya-ku'],
    ['下北沢', 'Shimokitazawa', 35.6613, 139.6682, '世田谷区北沢', 'Kitazawa, Setagaya-ku'],
  ]),
  area(2, 1, '新宿・中野・神楽坂', 'Shinjuku, Nakano & Kagurazaka', ['izakaya', 'ramen', 'view', 'garden', 'bar'], [
    ['新宿', 'Shinjuku', 35.6896, 139.7006, '新宿区西新宿', 'Nishi-Shinjuku, Shinjuku-ku'],
    ['神楽坂', 'Kagurazaka', 35.7038, 139.734, '新宿区神楽坂', 'Kagurazaka, Shinjuku-ku'],
    ['中野', 'Nakano', 35.7058, 139.6657, '中野区中野', 'Nakano, Nakano-ku'],
    ['高円寺', 'Koenji', 35.7053, 139.6497, '杉並区高円寺南', 'Koenji-Minami, Suginami-ku'],
  ]),
  area(3, 1, '浅草・上野・谷中', 'Asakusa, Ueno & Yanaka', ['temple', 'wagashi', 'museum', 'zoo', 'boat'], [
    ['浅草', 'Asakusa', 35.7119, 139.7983, '台東区浅草', 'Asakusa, Taito-ku'],
    ['上野', 'Ueno', 35.7141, 139.7774, '台東区上野公園', 'Ueno Park, Taito-ku'],
    ['日暮里', 'Nippori', 35.7281, 139.7707, '台東区谷中', 'Yanaka, Taito-ku'],
    ['蔵前', 'Kuramae', 35.7031, 139.7907, '台東区蔵前', 'Kuramae, Taito-ku'],
    ['押上', 'Oshiage', 35.7101, 139.8127, '墨田区押上', 'Oshiage, Sumida-ku'],
  ]),
  area(4, 1, '銀座・日本橋・清澄白河', 'Ginza, Nihombashi & Kiyosumi', ['sushi', 'french', 'museum', 'cafe', 'garden'], [
    ['銀座', 'Ginza', 35.6717, 139.764, '中央区銀座', 'Ginza, Chuo-ku'],
    ['日本橋', 'Nihombashi', 35.682, 139.7745, '中央区日本橋', 'Nihombashi, Chuo-ku'],
    ['東京', 'Tokyo', 35.6812, 139.7671, '千代田区丸の内', 'Marunouchi, Chiyoda-ku'],
    ['清澄白河', 'Kiyosumi-Shirakawa', 35.6822, 139.7989, '江東区白河', 'Shirakawa, Koto-ku'],
  ]),
  area(5, 1, '六本木・お台場・豊洲', 'Roppongi, Odaiba & Toyosu', ['view', 'museum', 'amusement', 'bar', 'seafood'], [
    ['六本木', 'Roppongi', 35.6628, 139.7314, '港区六本木', 'Roppongi, Minato-ku'],
    ['お台場海浜公園', 'Odaiba-kaihinkoen', 35.6299, 139.7786, '港区台場', 'Daiba, Minato-ku'],
    ['豊洲', 'Toyosu', 35.6549, 139.7963, '江東区豊洲', 'Toyosu, Koto-ku'],
  ]),
  area(6, 1, '吉祥寺・高尾', 'Kichijoji & Takao', ['garden', 'nature', 'zoo', 'soba', 'bakery'], [
    ['吉祥寺', 'Kichijoji', 35.7031, 139.5798, '武蔵野市吉祥寺南町', 'Kichijoji-Minamicho, Musashino'],
    ['高尾山口', 'Takaosanguchi', 35.6324, 139.27, '八王子市高尾町', 'Takaomachi, Hachioji'],
  ]),
  // Kanagawa
  area(11, 14, '横浜・みなとみらい', 'Yokohama & Minatomirai', ['view', 'chinese', 'amusement', 'museum', 'bar'], [
    ['みなとみらい', 'Minatomirai', 35.4577, 139.6323, '横浜市西区みなとみらい', 'Minatomirai, Nishi-ku, Yokohama'],
    ['元町・中華街', 'Motomachi-Chukagai', 35.4424, 139.6504, '横浜市中区山下町', 'Yamashitacho, Naka-ku, Yokohama'],
    ['桜木町', 'Sakuragicho', 35.4509, 139.631, '横浜市中区桜木町', 'Sakuragicho, Naka-ku, Yokohama'],
    ['横浜', 'Yokohama', 35.4658, 139.6223, '横浜市西区高島', 'Takashima, Nishi-ku, Yokohama'],
  ]),
  area(12, 14, '鎌倉・江の島', 'Kamakura & Enoshima', ['temple', 'beach', 'shrine', 'aquarium', 'wagashi'], [
    ['鎌倉', 'Kamakura', 35.319, 139.5505, '鎌倉市小町', 'Komachi, Kamakura'],
    ['長谷', 'Hase', 35.3123, 139.5361, '鎌倉市長谷', 'Hase, Kamakura'],
    ['七里ヶ浜', 'Shichirigahama', 35.3063, 139.5133, '鎌倉市七里ガ浜', 'Shichirigahama, Kamakura'],
    ['片瀬江ノ島', 'Katase-Enoshima', 35.3093, 139.4832, '藤沢市片瀬海岸', 'Katase-Kaigan, Fujisawa'],
  ]),
  area(13, 14, '箱根・小田原', 'Hakone & Odawara', ['onsen', 'museum', 'nature', 'castle', 'soba'], [
    ['箱根湯本', 'Hakone-Yumoto', 35.2333, 139.1037, '箱根町湯本', 'Yumoto, Hakone'],
    ['強羅', 'Gora', 35.2501, 139.0487, '箱根町強羅', 'Gora, Hakone'],
    ['小田原', 'Odawara', 35.2563, 139.1553, '小田原市城内', 'Jonai, Odawara'],
  ]),
  // Kyoto
  area(21, 26, '祇園・東山', 'Gion & Higashiyama', ['temple', 'wagashi', 'washoku', 'shrine', 'kissaten'], [
    ['祇園四条', 'Gion-Shijo', 35.0037, 135.7724, '京都市東山区祇園町', 'Gionmachi, Higashiyama-ku, Kyoto'],
    ['東山', 'Higashiyama', 35.0092, 135.7793, '京都市東山区三条通', 'Sanjo-dori, Higashiyama-ku, Kyoto'],
    ['清水五条', 'Kiyomizu-Gojo', 34.9959, 135.7686, '京都市東山区清水', 'Kiyomizu, Higashiyama-ku, Kyoto'],
  ]),
  area(22, 26, '嵐山・嵯峨野', 'Arashiyama & Sagano', ['temple', 'garden', 'boat', 'nature', 'soba'], [
    ['嵯峨嵐山', 'Saga-Arashiyama', 35.0186, 135.6813, '京都市右京区嵯峨', 'Saga, Ukyo-ku, Kyoto'],
    ['嵐山', 'Arashiyama', 35.0101, 135.6806, '京都市西京区嵐山', 'Arashiyama, Nishikyo-ku, Kyoto'],
  ]),
  area(23, 26, '河原町・二条・京都駅', 'Kawaramachi, Nijo & Kyoto Station', ['kissaten', 'castle', 'washoku', 'izakaya', 'shopping'], [
    ['京都河原町', 'Kyoto-Kawaramachi', 35.0037, 135.7687, '京都市下京区四条通', 'Shijo-dori, Shimogyo-ku, Kyoto'],
    ['二条城前', 'Nijojo-mae', 35.0109, 135.7518, '京都市中京区二条城町', 'Nijojocho, Nakagyo-ku, Kyoto'],
    ['出町柳', 'Demachiyanagi', 35.0303, 135.7735, '京都市左京区田中', 'Tanaka, Sakyo-ku, Kyoto'],
    ['京都', 'Kyoto', 34.9858, 135.7588, '京都市下京区東塩小路町', 'Higashi-Shiokojicho, Shimogyo-ku, Kyoto'],
  ]),
  area(24, 26, '宇治・天橋立', 'Uji & Amanohashidate', ['wagashi', 'temple', 'beach', 'boat'], [
    ['宇治', 'Uji', 34.8905, 135.8006, '宇治市宇治', 'Uji, Uji'],
    ['天橋立', 'Amanohashidate', 35.5576, 135.1822, '宮津市文珠', 'Monju, Miyazu'],
  ]),
  // Osaka
  area(31, 27, '梅田・中之島', 'Umeda & Nakanoshima', ['view', 'cafe', 'museum', 'bar', 'french'], [
    ['大阪', 'Osaka', 34.7025, 135.4959, '大阪市北区梅田', 'Umeda, Kita-ku, Osaka'],
    ['中崎町', 'Nakazakicho', 34.7068, 135.5052, '大阪市北区中崎西', 'Nakazaki-Nishi, Kita-ku, Osaka'],
    ['淀屋橋', 'Yodoyabashi', 34.6925, 135.5014, '大阪市中央区北浜', 'Kitahama, Chuo-ku, Osaka'],
  ]),
  area(32, 27, '難波・心斎橋', 'Namba & Shinsaibashi', ['takoyaki', 'izakaya', 'shopping', 'ramen'], [
    ['なんば', 'Namba', 34.6659, 135.5005, '大阪市中央区難波', 'Namba, Chuo-ku, Osaka'],
    ['心斎橋', 'Shinsaibashi', 34.6751, 135.5006, '大阪市中央区心斎橋筋', 'Shinsaibashi-suji, Chuo-ku, Osaka'],
  ]),
  area(33, 27, '天王寺・ベイエリア', 'Tennoji & Bay Area', ['aquarium', 'zoo', 'view', 'takoyaki', 'amusement'], [
    ['天王寺', 'Tennoji', 34.6469, 135.5135, '大阪市天王寺区茶臼山町', 'Chausuyamacho, Tennoji-ku, Osaka'],
    ['動物園前', 'Dobutsuen-mae', 34.6484, 135.5046, '大阪市浪速区恵美須東', 'Ebisu-Higashi, Naniwa-ku, Osaka'],
    ['大阪港', 'Osakako', 34.6543, 135.4337, '大阪市港区海岸通', 'Kaigan-dori, Minato-ku, Osaka'],
  ]),
  // Hokkaido
  area(41, 2, '札幌', 'Sapporo', ['ramen', 'curry', 'seafood', 'garden', 'ice'], [
    ['札幌', 'Sapporo', 43.0687, 141.3508, '札幌市北区北六条西', 'Kita 6-jo Nishi, Kita-ku, Sapporo'],
    ['大通', 'Odori', 43.0605, 141.3537, '札幌市中央区大通西', 'Odori Nishi, Chuo-ku, Sapporo'],
    ['円山公園', 'Maruyama-koen', 43.0548, 141.3175, '札幌市中央区円山', 'Maruyama, Chuo-ku, Sapporo'],
  ]),
  area(42, 2, '小樽・函館', 'Otaru & Hakodate', ['seafood', 'sushi', 'view', 'sweets', 'museum'], [
    ['小樽', 'Otaru', 43.1975, 140.9936, '小樽市稲穂', 'Inaho, Otaru'],
    ['函館', 'Hakodate', 41.7737, 140.7264, '函館市若松町', 'Wakamatsucho, Hakodate'],
  ]),
  area(43, 2, '旭川・美瑛・富良野', 'Asahikawa, Biei & Furano', ['nature', 'zoo', 'curry', 'garden'], [
    ['旭川', 'Asahikawa', 43.7628, 142.3585, '旭川市宮下通', 'Miyashita-dori, Asahikawa'],
    ['美瑛', 'Biei', 43.59, 142.4623, '美瑛町本町', 'Honcho, Biei'],
    ['富良野', 'Furano', 43.3469, 142.3937, '富良野市日の出町', 'Hinodecho, Furano'],
  ]),
  // Fukuoka
  area(51, 40, '博多・中洲', 'Hakata & Nakasu', ['ramen', 'izakaya', 'shrine', 'washoku'], [
    ['博多', 'Hakata', 33.5897, 130.4207, '福岡市博多区博多駅前', 'Hakataekimae, Hakata-ku, Fukuoka'],
    ['中洲川端', 'Nakasu-Kawabata', 33.5949, 130.4061, '福岡市博多区中洲', 'Nakasu, Hakata-ku, Fukuoka'],
  ]),
  area(52, 40, '天神・大濠', 'Tenjin & Ohori', ['cafe', 'shopping', 'garden', 'italian'], [
    ['天神', 'Tenjin', 33.5914, 130.3989, '福岡市中央区天神', 'Tenjin, Chuo-ku, Fukuoka'],
    ['大濠公園', 'Ohorikoen', 33.5893, 130.3784, '福岡市中央区大濠', 'Ohori, Chuo-ku, Fukuoka'],
    ['薬院', 'Yakuin', 33.5822, 130.4015, '福岡市中央区薬院', 'Yakuin, Chuo-ku, Fukuoka'],
  ]),
  area(53, 40, '太宰府・糸島・門司港', 'Dazaifu, Itoshima & Mojiko', ['shrine', 'beach', 'wagashi', 'seafood'], [
    ['太宰府', 'Dazaifu', 33.5195, 130.5316, '太宰府市宰府', 'Saifu, Dazaifu'],
    ['筑前前原', 'Chikuzen-Maebaru', 33.5579, 130.1992, '糸島市前原中央', 'Maebaru-Chuo, Itoshima'],
    ['門司港', 'Mojiko', 33.9459, 130.9617, '北九州市門司区西海岸', 'Nishi-Kaigan, Moji-ku, Kitakyushu'],
  ]),
  // Nagano
  area(61, 20, '長野・小布施', 'Nagano & Obuse', ['temple', 'soba', 'museum', 'wagashi'], [
    ['長野', 'Nagano', 36.6431, 138.1887, '長野市南長野', 'Minami-Nagano, Nagano'],
    ['小布施', 'Obuse', 36.6977, 138.3123, '小布施町小布施', 'Obuse, Obuse'],
  ]),
  area(62, 20, '松本・諏訪', 'Matsumoto & Suwa', ['castle', 'kissaten', 'onsen', 'soba'], [
    ['松本', 'Matsumoto', 36.2308, 137.9644, '松本市中央', 'Chuo, Matsumoto'],
    ['上諏訪', 'Kami-Suwa', 36.047, 138.1176, '諏訪市諏訪', 'Suwa, Suwa'],
  ]),
  area(63, 20, '軽井沢・白馬', 'Karuizawa & Hakuba', ['nature', 'bakery', 'onsen', 'french', 'garden'], [
    ['軽井沢', 'Karuizawa', 36.3427, 138.6352, '軽井沢町軽井沢', 'Karuizawa, Karuizawa'],
    ['中軽井沢', 'Naka-Karuizawa', 36.3482, 138.5972, '軽井沢町長倉', 'Nagakura, Karuizawa'],
    ['白馬', 'Hakuba', 36.6967, 137.8637, '白馬村北城', 'Hokujo, Hakuba'],
  ]),
  // Okinawa: the app knows these five areas by their ids
  area(155, 47, '那覇・国際通り', 'Naha & Kokusai-dori', ['izakaya', 'shopping', 'castle', 'ice'], [
    ['牧志', 'Makishi', 26.2176, 127.6885, '那覇市牧志', 'Makishi, Naha'],
    ['県庁前', 'Kenchomae', 26.2145, 127.6793, '那覇市久茂地', 'Kumoji, Naha'],
    ['首里', 'Shuri', 26.2192, 127.7256, '那覇市首里鳥堀町', 'Shuri-Torihoricho, Naha'],
  ]),
  area(156, 47, '本島中部', 'Central Okinawa', ['beach', 'burger', 'cafe', 'view'], [
    ['北谷', 'Chatan', 26.3166, 127.7566, '北谷町美浜', 'Mihama, Chatan'],
    ['読谷', 'Yomitan', 26.3961, 127.7444, '読谷村座喜味', 'Zakimi, Yomitan'],
  ], false),
  area(157, 47, '離島', 'Outer islands', ['beach', 'boat', 'seafood', 'nature'], [
    ['石垣島', 'Ishigaki Island', 24.3408, 124.1602, '石垣市美崎町', 'Misakicho, Ishigaki'],
    ['宮古島', 'Miyako Island', 24.8055, 125.2811, '宮古島市平良', 'Hirara, Miyakojima'],
  ], false),
  area(158, 47, '名護・北部', 'Nago & the north', ['aquarium', 'nature', 'beach', 'soba'], [
    ['名護', 'Nago', 26.5935, 127.9814, '名護市城', 'Gusuku, Nago'],
    ['本部', 'Motobu', 26.6585, 127.8987, '本部町渡久地', 'Toguchi, Motobu'],
  ], false),
  area(159, 47, '豊見城・南部', 'Tomigusuku & the south', ['beach', 'cafe', 'garden'], [
    ['豊見城', 'Tomigusuku', 26.1773, 127.6819, '豊見城市豊崎', 'Toyosaki, Tomigusuku'],
    ['南城', 'Nanjo', 26.1521, 127.7782, '南城市知念', 'Chinen, Nanjo'],
  ], false),
  // One area for each of the others, under the region's id and 200
  area(203, 3, '青森・弘前', 'Aomori & Hirosaki', ['castle', 'seafood', 'museum'], [
    ['青森', 'Aomori', 40.8289, 140.7347, '青森市新町', 'Shinmachi, Aomori'],
    ['弘前', 'Hirosaki', 40.5991, 140.4849, '弘前市下白銀町', 'Shimo-Shiroganecho, Hirosaki'],
  ]),
  area(204, 4, '盛岡・平泉', 'Morioka & Hiraizumi', ['temple', 'soba'], [
    ['盛岡', 'Morioka', 39.7016, 141.1363, '盛岡市盛岡駅前通', 'Moriokaekimae-dori, Morioka'],
  ]),
  area(205, 5, '秋田・角館', 'Akita & Kakunodate', ['garden', 'soba'], [
    ['秋田', 'Akita', 39.7172, 140.1296, '秋田市中通', 'Nakadori, Akita'],
  ]),
  area(206, 6, '仙台・松島', 'Sendai & Matsushima', ['yakiniku', 'boat', 'temple'], [
    ['仙台', 'Sendai', 38.2601, 140.8824, '仙台市青葉区中央', 'Chuo, Aoba-ku, Sendai'],
    ['松島海岸', 'Matsushima-Kaigan', 38.3694, 141.0603, '松島町松島', 'Matsushima, Matsushima'],
  ]),
  area(207, 7, '山形・山寺', 'Yamagata & Yamadera', ['onsen', 'soba'], [
    ['山形', 'Yamagata', 38.2485, 140.3278, '山形市香澄町', 'Kasumicho, Yamagata'],
  ]),
  area(208, 8, '福島・会津', 'Fukushima & Aizu', ['castle', 'ramen'], [
    ['福島', 'Fukushima', 37.7543, 140.4597, '福島市栄町', 'Sakaemachi, Fukushima'],
  ]),
  area(209, 9, '水戸・大洗', 'Mito & Oarai', ['garden', 'aquarium'], [
    ['水戸', 'Mito', 36.3708, 140.4764, '水戸市宮町', 'Miyamachi, Mito'],
  ]),
  area(210, 10, '宇都宮・日光', 'Utsunomiya & Nikko', ['shrine', 'chinese'], [
    ['宇都宮', 'Utsunomiya', 36.5592, 139.8984, '宇都宮市駅前通り', 'Ekimae-dori, Utsunomiya'],
    ['東武日光', 'Tobu-Nikko', 36.7482, 139.6191, '日光市松原町', 'Matsubaracho, Nikko'],
  ]),
  area(211, 11, '高崎・草津', 'Takasaki & Kusatsu', ['onsen', 'italian'], [
    ['高崎', 'Takasaki', 36.3227, 139.0128, '高崎市八島町', 'Yashimacho, Takasaki'],
  ]),
  area(212, 12, '千葉・成田', 'Chiba & Narita', ['temple', 'beach', 'amusement'], [
    ['千葉', 'Chiba', 35.6131, 140.1134, '千葉市中央区新千葉', 'Shin-Chiba, Chuo-ku, Chiba'],
    ['成田', 'Narita', 35.7771, 140.3144, '成田市花崎町', 'Hanasakicho, Narita'],
  ]),
  area(213, 13, '大宮・川越', 'Omiya & Kawagoe', ['wagashi', 'museum', 'shopping'], [
    ['大宮', 'Omiya', 35.9063, 139.6239, 'さいたま市大宮区桜木町', 'Sakuragicho, Omiya-ku, Saitama'],
    ['本川越', 'Hon-Kawagoe', 35.9139, 139.4813, '川越市新富町', 'Shintomicho, Kawagoe'],
  ]),
  area(215, 15, '新潟・長岡', 'Niigata & Nagaoka', ['sushi', 'izakaya'], [
    ['新潟', 'Niigata', 37.9122, 139.0619, '新潟市中央区花園', 'Hanazono, Chuo-ku, Niigata'],
  ]),
  area(216, 16, '富山・高岡', 'Toyama & Takaoka', ['sushi', 'museum'], [
    ['富山', 'Toyama', 36.7013, 137.2133, '富山市明輪町', 'Meirincho, Toyama'],
  ]),
  area(217, 17, '金沢', 'Kanazawa', ['garden', 'sushi', 'museum', 'wagashi'], [
    ['金沢', 'Kanazawa', 36.5781, 136.6478, '金沢市木ノ新保町', 'Kinoshinbomachi, Kanazawa'],
    ['野町', 'Nomachi', 36.5484, 136.6471, '金沢市野町', 'Nomachi, Kanazawa'],
  ]),
  area(218, 18, '福井・敦賀', 'Fukui & Tsuruga', ['museum', 'soba'], [
    ['福井', 'Fukui', 36.0621, 136.2235, '福井市中央', 'Chuo, Fukui'],
  ]),
  area(219, 19, '甲府・河口湖', 'Kofu & Kawaguchiko', ['nature', 'bar', 'onsen'], [
    ['甲府', 'Kofu', 35.6669, 138.5688, '甲府市丸の内', 'Marunouchi, Kofu'],
    ['河口湖', 'Kawaguchiko', 35.4983, 138.7687, '富士河口湖町船津', 'Funatsu, Fujikawaguchiko'],
  ]),
  area(221, 21, '岐阜・高山', 'Gifu & Takayama', ['castle', 'yakiniku'], [
    ['高山', 'Takayama', 36.1412, 137.2518, '高山市昭和町', 'Showamachi, Takayama'],
  ]),
  area(222, 22, '静岡・熱海', 'Shizuoka & Atami', ['onsen', 'seafood', 'nature'], [
    ['静岡', 'Shizuoka', 34.9717, 138.3891, '静岡市葵区黒金町', 'Kuroganecho, Aoi-ku, Shizuoka'],
    ['熱海', 'Atami', 35.1037, 139.0778, '熱海市田原本町', 'Tawarahoncho, Atami'],
  ]),
  area(223, 23, '名古屋・犬山', 'Nagoya & Inuyama', ['castle', 'kissaten', 'aquarium', 'washoku'], [
    ['名古屋', 'Nagoya', 35.1709, 136.8815, '名古屋市中村区名駅', 'Meieki, Nakamura-ku, Nagoya'],
    ['栄', 'Sakae', 35.1697, 136.9085, '名古屋市中区栄', 'Sakae, Naka-ku, Nagoya'],
    ['大須観音', 'Osu-Kannon', 35.1596, 136.8995, '名古屋市中区大須', 'Osu, Naka-ku, Nagoya'],
  ]),
  area(224, 24, '伊勢・鳥羽', 'Ise & Toba', ['shrine', 'aquarium', 'seafood'], [
    ['伊勢市', 'Iseshi', 34.4913, 136.7095, '伊勢市吹上', 'Fukiage, Ise'],
  ]),
  area(225, 25, '大津・彦根', 'Otsu & Hikone', ['castle', 'boat'], [
    ['大津', 'Otsu', 35.0031, 135.8647, '大津市春日町', 'Kasugacho, Otsu'],
  ]),
  area(228, 28, '神戸・姫路', 'Kobe & Himeji', ['view', 'yakiniku', 'bakery', 'castle'], [
    ['三ノ宮', 'Sannomiya', 34.6946, 135.1956, '神戸市中央区三宮町', 'Sannomiyacho, Chuo-ku, Kobe'],
    ['元町', 'Motomachi', 34.6898, 135.1874, '神戸市中央区元町通', 'Motomachi-dori, Chuo-ku, Kobe'],
    ['姫路', 'Himeji', 34.8276, 134.6905, '姫路市駅前町', 'Ekimaecho, Himeji'],
  ]),
  area(229, 29, '奈良', 'Nara', ['temple', 'garden', 'wagashi'], [
    ['近鉄奈良', 'Kintetsu-Nara', 34.6843, 135.8275, '奈良市東向中町', 'Higashimuki-Nakamachi, Nara'],
  ]),
  area(230, 30, '和歌山・白浜', 'Wakayama & Shirahama', ['beach', 'onsen', 'ramen'], [
    ['和歌山', 'Wakayama', 34.2322, 135.1918, '和歌山市美園町', 'Misonocho, Wakayama'],
  ]),
  area(231, 31, '鳥取・米子', 'Tottori & Yonago', ['beach', 'seafood'], [
    ['鳥取', 'Tottori', 35.4939, 134.2257, '鳥取市東品治町', 'Higashi-Honjicho, Tottori'],
  ]),
  area(232, 32, '松江・出雲', 'Matsue & Izumo', ['shrine', 'castle', 'soba'], [
    ['松江', 'Matsue', 35.4642, 133.0637, '松江市朝日町', 'Asahimachi, Matsue'],
  ]),
  area(233, 33, '岡山・倉敷', 'Okayama & Kurashiki', ['garden', 'museum', 'shopping'], [
    ['岡山', 'Okayama', 34.6664, 133.9179, '岡山市北区駅元町', 'Ekimotomachi, Kita-ku, Okayama'],
    ['倉敷', 'Kurashiki', 34.6019, 133.7657, '倉敷市阿知', 'Achi, Kurashiki'],
  ]),
  area(234, 34, '広島・宮島', 'Hiroshima & Miyajima', ['takoyaki', 'shrine', 'museum'], [
    ['広島', 'Hiroshima', 34.3978, 132.4752, '広島市南区松原町', 'Matsubaracho, Minami-ku, Hiroshima'],
    ['宮島口', 'Miyajimaguchi', 34.3121, 132.3026, '廿日市市宮島口', 'Miyajimaguchi, Hatsukaichi'],
  ]),
  area(235, 35, '山口・下関', 'Yamaguchi & Shimonoseki', ['seafood', 'aquarium'], [
    ['下関', 'Shimonoseki', 33.9505, 130.9224, '下関市竹崎町', 'Takezakicho, Shimonoseki'],
  ]),
  area(236, 36, '徳島・鳴門', 'Tokushima & Naruto', ['boat', 'ramen'], [
    ['徳島', 'Tokushima', 34.0745, 134.5513, '徳島市寺島本町', 'Terashima-Honcho, Tokushima'],
  ]),
  area(237, 37, '高松・小豆島', 'Takamatsu & Shodoshima', ['soba', 'garden', 'museum'], [
    ['高松', 'Takamatsu', 34.3505, 134.0469, '高松市浜ノ町', 'Hamanocho, Takamatsu'],
  ]),
  area(238, 38, '松山・道後', 'Matsuyama & Dogo', ['onsen', 'castle'], [
    ['道後温泉', 'Dogo-Onsen', 33.8506, 132.7856, '松山市道後湯之町', 'Dogo-Yunomachi, Matsuyama'],
  ]),
  area(239, 39, '高知・四万十', 'Kochi & Shimanto', ['izakaya', 'nature'], [
    ['高知', 'Kochi', 33.5672, 133.5436, '高知市栄田町', 'Sakaedacho, Kochi'],
  ]),
  area(241, 41, '佐賀・唐津', 'Saga & Karatsu', ['shopping', 'seafood'], [
    ['佐賀', 'Saga', 33.2642, 130.2973, '佐賀市駅前中央', 'Ekimae-Chuo, Saga'],
  ]),
  area(242, 42, '長崎', 'Nagasaki', ['view', 'chinese', 'sweets'], [
    ['長崎', 'Nagasaki', 32.7527, 129.8693, '長崎市尾上町', 'Onouemachi, Nagasaki'],
  ]),
  area(243, 43, '熊本・阿蘇', 'Kumamoto & Aso', ['castle', 'nature', 'ramen'], [
    ['熊本', 'Kumamoto', 32.7903, 130.6889, '熊本市西区春日', 'Kasuga, Nishi-ku, Kumamoto'],
  ]),
  area(244, 44, '別府・由布院', 'Beppu & Yufuin', ['onsen', 'museum', 'sweets'], [
    ['別府', 'Beppu', 33.2797, 131.5004, '別府市駅前町', 'Ekimaecho, Beppu'],
    ['由布院', 'Yufuin', 33.2629, 131.3547, '由布市湯布院町川北', 'Kawakita, Yufuincho, Yufu'],
  ]),
  area(245, 45, '宮崎・日南', 'Miyazaki & Nichinan', ['beach', 'yakiniku'], [
    ['宮崎', 'Miyazaki', 31.9157, 131.4321, '宮崎市錦町', 'Nishikimachi, Miyazaki'],
  ]),
  area(246, 46, '鹿児島・指宿', 'Kagoshima & Ibusuki', ['onsen', 'ice', 'nature'], [
    ['鹿児島中央', 'Kagoshima-Chuo', 31.5838, 130.5415, '鹿児島市中央町', 'Chuocho, Kagoshima'],
  ]),
  ...PARTNER_AREAS.map((row) => ({ ...area(...row), isPartner: true })),
];
