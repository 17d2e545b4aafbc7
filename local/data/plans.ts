import type { Point } from './geo';
import { KYOTO_IG_SPOT } from './igSpots';
import { US_DOLLAR, YEN } from './masters';
import { PEOPLE } from './people';
import { type Spot, COUNTRY_SPOTS } from './spots';

/** Who may edit a plan. */
export const Level = { owner: 1, members: 2, everyone: 3 } as const;

/** How a plan dates its items. */
export const Dating = { unselected: 0, dates: 1, dayNumbers: 2 } as const;

/** Pictures stand here by their path below "/pictures/". */
export interface Plan {
  id: number;
  ext_id: string;
  access_level: number;
  title: string;
  overview: string;
  cover: string;
  date_manage_type: number;
  /** The owner comes first. While only the owner may edit, the others are remembered but count as no members. */
  members: number[];
  /** Who has come by the present link. */
  readers: number[];
  /** It stands on a partner's page, from where everybody may read it. */
  isPublished?: boolean;
  pinnedBy: number[];
  /** Changes with title, overview, cover, link and level. */
  last_updated_at: string;
}

export type Place =
  { type: 'spot' | 'igspot' | 'station'; id: number } | ({ type: 'manual'; name: string; address: string } & Point);

export interface Schedule {
  id: number;
  plan_id: number;
  title: string;
  place: Place | null;
  is_allday: boolean;
  event_date: string | null;
  event_days: number | null;
  /** "HH:mm" */
  start_time: string | null;
  end_time: string | null;
  memo: string;
  /** In the order in which they are shown. */
  images: { id: number; path: string }[];
  icon_type: number;
  price: number | null;
  currency_id: number;
  last_updated_at: string;
  /** When each account last opened its editor. */
  editors: Record<number, string>;
}

/** The icons that the drafts use, by their numbers on the wire. */
const ICON_TYPES = { eat: 1, cafe: 2, shopping: 4, historic_site: 7, stay: 8, train: 11, bus: 13, ship: 14, sight: 15 };
type Icon = keyof typeof ICON_TYPES;

/** An item in few words. `day` counts from 1, `time` is "9:00", "9:00-10:30" or "all". */
export interface ItemDraft {
  day?: number;
  time?: string;
  title: string;
  icon?: Icon;
  place?: Place;
  memo?: string;
  photos?: string[];
  price?: number;
  currency?: number;
}

export interface PlanDraft
  extends
    Pick<Plan, 'ext_id' | 'access_level' | 'title' | 'members'>,
    Partial<Pick<Plan, 'overview' | 'isPublished' | 'pinnedBy'>> {
  /** The number of a ready-made cover, or any picture's path. */
  cover: number | string;
  /** Days from today to its first one; without it the days are only numbered. */
  startsIn?: number;
  items: ItemDraft[];
}

const DAY = 86_400_000;

/** "yyyy-mm-dd", so many days later. */
export const daysAfter = (date: string | Date, days: number) =>
  new Date(new Date(date).getTime() + days * DAY).toISOString().slice(0, 10);

/** The records of a drafted plan; `nextId` numbers its items and their photos. */
export function planFrom({ cover, startsIn, items, ...plan }: PlanDraft, id: number, nextId: () => number) {
  const now = new Date();
  const dating = startsIn === undefined ? Dating.dayNumbers : Dating.dates;
  const record: Plan = {
    id,
    overview: '',
    cover: typeof cover === 'number' ? `covers/${cover}.svg` : cover,
    date_manage_type: items.some(({ day }) => day) ? dating : Dating.unselected,
    readers: [],
    pinnedBy: [],
    last_updated_at: now.toISOString(),
    ...plan,
  };
  const schedules = items.map(({ day, time, photos = [], ...item }): Schedule => {
    const [start, end] = time && time !== 'all' ? time.split('-').map((one) => one.padStart(5, '0')) : [];
    return {
      id: nextId(),
      plan_id: id,
      title: item.title,
      place: item.place ?? null,
      is_allday: time === 'all',
      event_date: day && startsIn !== undefined ? daysAfter(now, startsIn + day - 1) : null,
      event_days: day && startsIn === undefined ? day : null,
      start_time: start ?? null,
      end_time: end ?? null,
      memo: item.memo ?? '',
      images: photos.map((path) => ({ id: nextId(), path })),
      icon_type: item.icon ? ICON_TYPES[item.icon] : 0,
      price: item.price ?? null,
      currency_id: item.currency ?? YEN,
      last_updated_at: now.toISOString(),
      editors: {},
    };
  });
  return { plan: record, schedules };
}

const spot = (id: number): Place => ({ type: 'spot', id });
const station = (id: number): Place => ({ type: 'station', id });

const ICONS: Record<number, Icon> = { 1: 'cafe', 2: 'eat', 3: 'sight' };

/** A trip that calls at these spots one after the other, so many a day. */
export const tourOf = (spots: Spot[], perDay: number): ItemDraft[] =>
  spots.map(({ id, name, genre }, index) => {
    const minutes = 9 * 60 + Math.floor(((index % perDay) * 24) / perDay) * 30;
    return {
      day: 1 + Math.floor(index / perDay),
      time: `${Math.floor(minutes / 60)}:${minutes % 60 || '00'}`,
      title: name.ja,
      icon: ICONS[genre.category],
      place: spot(id),
      price: genre.category === 3 ? undefined : 600 + (id % 9) * 200,
    };
  });

/** Every `step`th open spot of these areas. */
const spotsIn = (areaIds: number[], step = 1) =>
  COUNTRY_SPOTS.filter(({ area, closed }) => areaIds.includes(area.id) && !closed).filter(
    (_, index) => index % step === 0,
  );

const closedInKyoto = COUNTRY_SPOTS.find(({ closed, station: { regionId } }) => closed && regionId === 26)!;

// prettier-ignore
const KYOTO: ItemDraft[] = [
  { day: 1, time: '9:15', title: '京都駅に集合', icon: 'train', place: station(233), price: 14170, memo: '中央口の改札を出たところで。' },
  { day: 1, time: '10:00-11:30', title: '紅葉のお寺へ', icon: 'historic_site', place: spot(2101), price: 600, photos: ['spots/2101/1.svg', 'spots/2102/1.svg', 'spots/2305/1.svg'], memo: '朝のうちは空いているらしい。庭園は靴を脱いで上がる。' },
  { day: 1, time: '12:00-13:00', title: 'お昼はカレー', icon: 'eat', place: spot(closedInKyoto.id), price: 1400, memo: '閉店しているかも？ 代わりを探しておく。' },
  { day: 1, time: '15:00', title: 'おだんごで休憩', icon: 'cafe', place: { type: 'igspot', id: KYOTO_IG_SPOT.id }, price: 1650 },
  { day: 1, time: '18:00', title: '町家の宿にチェックイン', icon: 'stay', place: { type: 'manual', name: '町家ステイ Kamo&Co', address: '京都市下京区木屋町通松原上る', latitude: 34.9985, longitude: 135.7684 }, price: 128.5, currency: US_DOLLAR, photos: ['spots/2335/1.svg'], memo: '予約 https://stay.example/booking/20481\n遅れるときは 075-000-1234 に電話する' },
  { day: 2, time: 'all', title: 'バス・地下鉄1日券', icon: 'bus', price: 1100 },
  { day: 2, time: '8:30', title: '喫茶店でモーニング', icon: 'cafe', place: spot(2301), price: 900 },
  { day: 2, time: '11:00-12:00', title: '嵐山で舟あそび', icon: 'ship', place: spot(2202), price: 2000 },
  { day: 2, time: '13:00', title: 'おそば', icon: 'eat', place: spot(2212), price: 1300 },
  { title: 'おみやげを買う', icon: 'shopping', place: spot(2335), memo: '八ツ橋、ちりめん山椒' },
];

/** The demo account is number 1, its friend number 2. The README names the links. */
// prettier-ignore
export const FIRST_PLANS: PlanDraft[] = [
  { ext_id: 'kyoto2days', access_level: Level.members, members: [1, 2], cover: 1, title: '京都 1泊2日', overview: '紅葉と喫茶店めぐり', startsIn: 21, items: KYOTO },
  { ext_id: 'kamakura', access_level: Level.everyone, members: [2], cover: 2, title: '鎌倉さんぽ', overview: '晴れたら海まで歩く', startsIn: 9, items: tourOf(spotsIn([12], 4), 6) },
  { ext_id: 'fukuoka', access_level: Level.owner, members: [1], cover: 9, title: 'いつか福岡', overview: '日にちはこれから', items: tourOf(spotsIn([51, 52, 53], 5), 4) },
  { ext_id: 'someday', access_level: Level.members, members: [1], cover: 3, title: '次の休み', items: [] },
  { ext_id: 'hokkaido', access_level: Level.members, members: [1], cover: 8, title: '北海道ぐるり一周', overview: '食べて、走って、また食べる', startsIn: 60, items: tourOf(spotsIn([41, 42, 43]), 6) },
  { ext_id: 'clubtrip', access_level: Level.members, members: [1, ...PEOPLE.slice(0, 24).map(({ id }) => id)], cover: 6, title: '写真部の箱根合宿', overview: '遅刻厳禁！', startsIn: 35, items: tourOf(spotsIn([13], 3), 3) },
  { ext_id: 'osaka', access_level: Level.members, members: [105, 114], cover: 7, title: '大阪くいだおれ', overview: '2日で8軒', startsIn: 14, items: tourOf(spotsIn([31, 32], 4).slice(0, 8), 4).map((item, index) => index ? item : { ...item, photos: ['spots/2302/1.svg'] }) },
  { ext_id: 'okinawa', access_level: Level.owner, members: [108], cover: 4, title: 'あおいの沖縄案内', overview: 'はじめての人はこの順番で', items: tourOf(spotsIn([155, 156], 3), 3) },
  { ext_id: 'birthday', access_level: Level.members, members: [2, 1], cover: 2, title: 'はなの誕生日', overview: 'お店は当日のお楽しみ', startsIn: 5, items: tourOf(spotsIn([12], 7).slice(0, 3), 3) },
];
