import { away } from './geo';
import { AREAS } from './places';
import { text } from './text';

const stations = AREAS.flatMap((area) => area.stations);

/** By the station of that name. */
function place(id: number, ja: string, en: string, stationName: string) {
  const station = stations.find(({ name }) => name.ja === stationName)!;
  const address = text(`${station.address.ja}2-${id % 19}-4`, `2-${id % 19}-4 ${station.address.en}`);
  return { id, name: text(ja, en), regionId: station.regionId, address, ...away(station, 260, id) };
}

/** Places of the outside restaurant guide, which numbers them by itself: 101 is also the spot "カフェ みちくさ". */
export const GUIDE_PLACES = [
  place(101, 'みちくさ食堂', 'Michikusa Diner', '恵比寿'),
  place(13_000_412, '渋谷 炭火焼鳥 とり宵', 'Shibuya Yakitori Toriyoi', '渋谷'),
  place(13_000_977, '原宿 餃子の福まる', 'Harajuku Gyoza Fukumaru', '原宿'),
  place(13_002_301, '浅草 天ぷら 川しげ', 'Asakusa Tempura Kawashige', '浅草'),
  place(26_000_158, '京都 おばんざい 小鈴', 'Kyoto Obanzai Kosuzu', '京都'),
  place(26_000_640, '嵐山 湯どうふ 竹乃井', 'Arashiyama Yudofu Takenoi', '嵐山'),
  place(40_000_233, '博多 もつ鍋 いち松', 'Hakata Motsunabe Ichimatsu', '博多'),
];
