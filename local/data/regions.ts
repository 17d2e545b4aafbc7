/*
 * Turns a compact table of fifty regions into objects that the rest of the data can look up by id.
 * When the module loads, each row is unpacked by position, its five names become one text, and its
 * two city lists become another that has only Japanese and English. The spots find their region
 * here through the station's region id, and build their addresses from its names. Nothing is
 * computed later: the result is a plain array in the order of the table.
 */
import { inAllLanguages, type Text } from './text';

interface Region {
  /**
   * Stations point here with their regionId, so each id must stay unique and stable. The lookup in
   * newSpot takes the first match and asserts that there is one: a station with an unknown id
   * would make it throw on officialName while the spots are being built, so the module would fail
   * to load.
   */
  id: number;
  /**
   * Written in all five languages, so say never has to fall back to English for it. The Japanese
   * and English forms are short (東京, Tokyo), while the Korean and Chinese ones mostly carry the
   * suffix, as in 도쿄도 and 东京都. The English form ends a spot's English address.
   */
  name: Text;
  /**
   * Japanese only, and mostly with the suffix that the short name lacks: 青森 becomes 青森県. It opens
   * a spot's Japanese address with no separator after it, so station addresses must not repeat it.
   * For Hokkaido and the three places abroad it equals the short name.
   */
  officialName: string;
  /**
   * Not unique: regions 11 and 44 share ♨️, so it can't serve as a key.
   */
  emoji: string;
  /**
   * Degrees, positive to the north. Latitude comes before longitude in the table as well, and
   * since both are plain numbers the compiler wouldn't notice a swap.
   */
  latitude: number;
  /**
   * Degrees, positive to the east. Hawaii, at -157.8292, is the only region with a negative value.
   */
  longitude: number;
  /**
   * Has no Korean or Chinese, so say answers those with the English list: for region 1, 'ko' gives
   * "Shibuya, Asakusa, Kichijoji". The separators are part of the text, ・ in Japanese and a comma
   * in English.
   */
  cities: Text;
}

/** Id, names (ja, en, ko, zh-CN, zh-TW), official name, emoji, position of its main city, cities (ja, en). */
// prettier-ignore
const TABLE: [number, string, string, string, string, string, string, string, number, number, string, string][] = [
  [1, '東京', 'Tokyo', '도쿄도', '东京都', '東京都', '東京都', '🗼', 35.6812, 139.7671, '渋谷・浅草・吉祥寺', 'Shibuya, Asakusa, Kichijoji'],
  [2, '北海道', 'Hokkaido', '홋카이도', '北海道', '北海道', '北海道', '🦀', 43.0687, 141.3508, '札幌・小樽・函館', 'Sapporo, Otaru, Hakodate'],
  [3, '青森', 'Aomori', '아오모리현', '青森县', '青森縣', '青森県', '🍎', 40.8289, 140.7347, '青森・弘前・八戸', 'Aomori, Hirosaki, Hachinohe'],
  [4, '岩手', 'Iwate', '이와테현', '岩手县', '岩手縣', '岩手県', '🐎', 39.7016, 141.1363, '盛岡・花巻・平泉', 'Morioka, Hanamaki, Hiraizumi'],
  [5, '秋田', 'Akita', '아키타현', '秋田县', '秋田縣', '秋田県', '🐕', 39.7172, 140.1296, '秋田・角館・男鹿', 'Akita, Kakunodate, Oga'],
  [6, '宮城', 'Miyagi', '미야기현', '宫城县', '宮城縣', '宮城県', '🎋', 38.2601, 140.8824, '仙台・松島・石巻', 'Sendai, Matsushima, Ishinomaki'],
  [7, '山形', 'Yamagata', '야마가타현', '山形县', '山形縣', '山形県', '🍒', 38.2485, 140.3278, '山形・銀山・酒田', 'Yamagata, Ginzan, Sakata'],
  [8, '福島', 'Fukushima', '후쿠시마현', '福岛县', '福島縣', '福島県', '🍑', 37.7543, 140.4597, '福島・会津若松・郡山', 'Fukushima, Aizu-Wakamatsu, Koriyama'],
  [9, '茨城', 'Ibaraki', '이바라키현', '茨城县', '茨城縣', '茨城県', '🌾', 36.3708, 140.4764, '水戸・つくば・大洗', 'Mito, Tsukuba, Oarai'],
  [10, '栃木', 'Tochigi', '도치기현', '栃木县', '栃木縣', '栃木県', '🍓', 36.5592, 139.8984, '宇都宮・日光・那須', 'Utsunomiya, Nikko, Nasu'],
  [11, '群馬', 'Gunma', '군마현', '群马县', '群馬縣', '群馬県', '♨️', 36.3227, 139.0128, '高崎・草津・伊香保', 'Takasaki, Kusatsu, Ikaho'],
  [12, '千葉', 'Chiba', '지바현', '千叶县', '千葉縣', '千葉県', '🥜', 35.6131, 140.1134, '千葉・成田・館山', 'Chiba, Narita, Tateyama'],
  [13, '埼玉', 'Saitama', '사이타마현', '埼玉县', '埼玉縣', '埼玉県', '🍠', 35.9063, 139.6239, '大宮・川越・秩父', 'Omiya, Kawagoe, Chichibu'],
  [14, '神奈川', 'Kanagawa', '가나가와현', '神奈川县', '神奈川縣', '神奈川県', '⛵', 35.4658, 139.6223, '横浜・鎌倉・箱根', 'Yokohama, Kamakura, Hakone'],
  [15, '新潟', 'Niigata', '니가타현', '新潟县', '新潟縣', '新潟県', '🍚', 37.9122, 139.0619, '新潟・長岡・佐渡', 'Niigata, Nagaoka, Sado'],
  [16, '富山', 'Toyama', '도야마현', '富山县', '富山縣', '富山県', '🦐', 36.7013, 137.2133, '富山・高岡・氷見', 'Toyama, Takaoka, Himi'],
  [17, '石川', 'Ishikawa', '이시카와현', '石川县', '石川縣', '石川県', '🪭', 36.5781, 136.6478, '金沢・加賀・輪島', 'Kanazawa, Kaga, Wajima'],
  [18, '福井', 'Fukui', '후쿠이현', '福井县', '福井縣', '福井県', '🦕', 36.0621, 136.2235, '福井・敦賀・小浜', 'Fukui, Tsuruga, Obama'],
  [19, '山梨', 'Yamanashi', '야마나시현', '山梨县', '山梨縣', '山梨県', '🍇', 35.6669, 138.5688, '甲府・河口湖・勝沼', 'Kofu, Kawaguchiko, Katsunuma'],
  [20, '長野', 'Nagano', '나가노현', '长野县', '長野縣', '長野県', '🏔️', 36.6431, 138.1887, '長野・松本・軽井沢', 'Nagano, Matsumoto, Karuizawa'],
  [21, '岐阜', 'Gifu', '기후현', '岐阜县', '岐阜縣', '岐阜県', '🏘️', 35.4096, 136.7565, '岐阜・高山・白川郷', 'Gifu, Takayama, Shirakawa'],
  [22, '静岡', 'Shizuoka', '시즈오카현', '静冈县', '靜岡縣', '静岡県', '🍵', 34.9717, 138.3891, '静岡・熱海・浜松', 'Shizuoka, Atami, Hamamatsu'],
  [23, '愛知', 'Aichi', '아이치현', '爱知县', '愛知縣', '愛知県', '🏯', 35.1709, 136.8815, '名古屋・犬山・常滑', 'Nagoya, Inuyama, Tokoname'],
  [24, '三重', 'Mie', '미에현', '三重县', '三重縣', '三重県', '🦞', 34.7339, 136.5102, '津・伊勢・鳥羽', 'Tsu, Ise, Toba'],
  [25, '滋賀', 'Shiga', '시가현', '滋贺县', '滋賀縣', '滋賀県', '🚣', 35.0031, 135.8647, '大津・彦根・長浜', 'Otsu, Hikone, Nagahama'],
  [26, '京都', 'Kyoto', '교토부', '京都府', '京都府', '京都府', '⛩️', 34.9858, 135.7588, '京都・宇治・宮津', 'Kyoto, Uji, Miyazu'],
  [27, '大阪', 'Osaka', '오사카부', '大阪府', '大阪府', '大阪府', '🐙', 34.7025, 135.4959, '梅田・難波・堺', 'Umeda, Namba, Sakai'],
  [28, '兵庫', 'Hyogo', '효고현', '兵库县', '兵庫縣', '兵庫県', '🥩', 34.6946, 135.1956, '神戸・姫路・淡路島', 'Kobe, Himeji, Awaji'],
  [29, '奈良', 'Nara', '나라현', '奈良县', '奈良縣', '奈良県', '🦌', 34.6844, 135.8277, '奈良・斑鳩・吉野', 'Nara, Ikaruga, Yoshino'],
  [30, '和歌山', 'Wakayama', '와카야마현', '和歌山县', '和歌山縣', '和歌山県', '🍊', 34.2322, 135.1918, '和歌山・白浜・高野山', 'Wakayama, Shirahama, Koyasan'],
  [31, '鳥取', 'Tottori', '돗토리현', '鸟取县', '鳥取縣', '鳥取県', '🐪', 35.4939, 134.2257, '鳥取・倉吉・米子', 'Tottori, Kurayoshi, Yonago'],
  [32, '島根', 'Shimane', '시마네현', '岛根县', '島根縣', '島根県', '🎎', 35.4642, 133.0637, '松江・出雲・石見', 'Matsue, Izumo, Iwami'],
  [33, '岡山', 'Okayama', '오카야마현', '冈山县', '岡山縣', '岡山県', '👖', 34.6664, 133.9179, '岡山・倉敷・牛窓', 'Okayama, Kurashiki, Ushimado'],
  [34, '広島', 'Hiroshima', '히로시마현', '广岛县', '廣島縣', '広島県', '🍁', 34.3978, 132.4752, '広島・宮島・尾道', 'Hiroshima, Miyajima, Onomichi'],
  [35, '山口', 'Yamaguchi', '야마구치현', '山口县', '山口縣', '山口県', '🐡', 34.1733, 131.4805, '山口・下関・萩', 'Yamaguchi, Shimonoseki, Hagi'],
  [36, '徳島', 'Tokushima', '도쿠시마현', '德岛县', '德島縣', '徳島県', '🌀', 34.0745, 134.5513, '徳島・鳴門・祖谷', 'Tokushima, Naruto, Iya'],
  [37, '香川', 'Kagawa', '가가와현', '香川县', '香川縣', '香川県', '🍜', 34.3505, 134.0469, '高松・琴平・小豆島', 'Takamatsu, Kotohira, Shodoshima'],
  [38, '愛媛', 'Ehime', '에히메현', '爱媛县', '愛媛縣', '愛媛県', '🛁', 33.8415, 132.7657, '松山・今治・宇和島', 'Matsuyama, Imabari, Uwajima'],
  [39, '高知', 'Kochi', '고치현', '高知县', '高知縣', '高知県', '🐋', 33.5672, 133.5436, '高知・四万十・室戸', 'Kochi, Shimanto, Muroto'],
  [40, '福岡', 'Fukuoka', '후쿠오카현', '福冈县', '福岡縣', '福岡県', '🏮', 33.5897, 130.4207, '博多・天神・太宰府', 'Hakata, Tenjin, Dazaifu'],
  [41, '佐賀', 'Saga', '사가현', '佐贺县', '佐賀縣', '佐賀県', '🏺', 33.2642, 130.2973, '佐賀・唐津・有田', 'Saga, Karatsu, Arita'],
  [42, '長崎', 'Nagasaki', '나가사키현', '长崎县', '長崎縣', '長崎県', '⛪', 32.7527, 129.8693, '長崎・佐世保・五島', 'Nagasaki, Sasebo, Goto'],
  [43, '熊本', 'Kumamoto', '구마모토현', '熊本县', '熊本縣', '熊本県', '🌋', 32.7903, 130.6889, '熊本・阿蘇・天草', 'Kumamoto, Aso, Amakusa'],
  [44, '大分', 'Oita', '오이타현', '大分县', '大分縣', '大分県', '♨️', 33.2331, 131.6065, '大分・別府・由布院', 'Oita, Beppu, Yufuin'],
  [45, '宮崎', 'Miyazaki', '미야자키현', '宫崎县', '宮崎縣', '宮崎県', '🥭', 31.9157, 131.4321, '宮崎・日南・高千穂', 'Miyazaki, Nichinan, Takachiho'],
  [46, '鹿児島', 'Kagoshima', '가고시마현', '鹿儿岛县', '鹿兒島縣', '鹿児島県', '🗻', 31.5838, 130.5415, '鹿児島・指宿・屋久島', 'Kagoshima, Ibusuki, Yakushima'],
  [47, '沖縄', 'Okinawa', '오키나와현', '冲绳县', '沖繩縣', '沖縄県', '🌺', 26.2124, 127.6792, '那覇・北谷・石垣島', 'Naha, Chatan, Ishigaki'],
  [48, '韓国', 'Korea', '한국', '韩国', '韓國', '韓国', '🇰🇷', 37.5547, 126.9707, 'ソウル・釜山', 'Seoul, Busan'],
  [49, 'ハワイ', 'Hawaii', '하와이', '夏威夷', '夏威夷', 'ハワイ', '🏄', 21.2793, -157.8292, 'ホノルル・ハレイワ', 'Honolulu, Haleiwa'],
  [50, '台湾', 'Taiwan', '대만', '台湾', '台灣', '台湾', '🧋', 25.0478, 121.517, '台北・台南', 'Taipei, Tainan'],
];

/**
 * The names in this pattern must follow the column order of the table exactly. Seven strings stand
 * side by side after the id, so two swapped columns would still compile and only show up as wrong
 * text. In row 22, for example, 静冈县 goes to zh-CN and 靜岡縣 to zh-TW.
 */
export const REGIONS: Region[] = TABLE.map(
  ([id, ja, en, ko, simplified, traditional, officialName, emoji, latitude, longitude, citiesJa, citiesEn]) => ({
    id,
    name: inAllLanguages(ja, en, ko, simplified, traditional),
    officialName,
    emoji,
    latitude,
    longitude,
    cities: { ja: citiesJa, en: citiesEn },
  }),
);
