import { PartnerArea } from './partnerAreas';
import { district, PARTNER_PLAYLISTS as lists, spotsOf, ZENDRA_AREA } from './partnerPlaylists';
import { newPerson, type Person } from './people';
import { Level, type PlanDraft, tourOf } from './plans';
import type { Spot } from './spots';

const { siluna, merova, frulan, corvith, dravel } = PartnerArea;

/** Every `step`th, from the one at `first`. */
const every = (spots: Spot[], step: number, first = 0) => spots.filter((_, index) => index % step === first);
const around = (areaId: number, place: number) =>
  spotsOf(areaId).filter(({ station }) => station.id === areaId * 10 + place);

type Row = [title: string, overview: string, spots: Spot[], perDay?: number];

/** Who publishes, and which plans. A plan's link is the partner's key and its number: "/plans/velora1". */
// prettier-ignore
const PARTNERS = {
  velora: ['ヴェローラ観光協会', [
    ['バスでめぐる島旅 1泊2日', '海も街もいいとこどり', every([...district('Olvane'), ...district('Trissel')], 9).slice(0, 8), 4],
    ['のんびり島時間 2泊3日', '森と星空に癒やされる', every([...district('Trissel'), ...district('Pembry')], 7, 4).slice(0, 9), 3],
  ]],
  siluna: ['シルナ市観光局', [
    ['はじめてのシルナ 港めぐり1日コース', '1日乗車券で', every(spotsOf(siluna), 8)],
    ['丘の上の庭園と夜景を楽しむ大人の半日', '丘めぐり線で', around(siluna, 2).reverse().slice(0, 4)],
    ['ミュージアムをはしごする', '雨の日にも', spotsOf(siluna, 'museum').slice(0, 4)],
    ['朝からパン屋めぐり', '早起きして', spotsOf(siluna, 'bakery').slice(0, 4)],
  ]],
  zendra: ['ゼンドラまちづくり協議会', [
    ['水辺で過ごす休日デート', '夜景まで', lists.zendraCouples.spots.slice(0, 4)],
    ['親子でまるごと1日あそぶ', 'ベビーカーでも安心', lists.zendraFamily.spots.slice(0, 4)],
    ['友だちと朝から食べ歩き', 'おなかをすかせて', lists.zendraFood.spots.slice(1, 5)],
    ['ひとりで気ままにベイエリアさんぽ', '海風を感じて', every(spotsOf(ZENDRA_AREA), 4, 2)],
  ]],
  merova: ['メロヴァ市観光協会', [
    ['古刹めぐりさんぽ', '旧市街を歩く', around(merova, 0).slice(0, 5)],
    ['絶景と寺社さんぽ', '山の手を歩く', around(merova, 1).slice(1)],
  ]],
  hanabi: ['PILVO編集部', [
    ['7月の花火スケジュール', '関東の夏は、川と港の花火から', lists.hanabiEast.spots.slice(0, 6), 2],
    ['8月の花火スケジュール', '関西の水辺を彩る大輪', lists.hanabiWest.spots.slice(0, 6), 2],
    ['9月からの花火スケジュール', '涼しい夜に、旅先で', lists.hanabiFar.spots.slice(0, 6), 2],
  ]],
  frulan: ['『Frulan』製作委員会', [
    ['潮見ヶ浦周遊1日プラン', 'フルランと満喫！', around(frulan, 0).slice(0, 5)],
    ['白波岬日帰りプラン', 'フルランと満喫！', around(frulan, 1).slice(1, 6)],
  ]],
  corvith: ['コルヴィス大学 観光学部', [
    ['海の幸と夕日を満喫！浜手をめぐる1日プラン', '海側を歩く', around(corvith, 0).slice(0, 3)],
    ['山の緑と温泉でリフレッシュ！', '山側を歩く', around(corvith, 1).slice(2)],
    ['学生イチオシ！カフェとスイーツめぐり', '甘いもの好きに', spotsOf(corvith, 'cafe', 'sweets')],
  ]],
  dravel: ['ウォーベ商店街振興組合', [
    ['ミュージアムから始める王道コース', 'はじめての人に', around(dravel, 0).slice(0, 4)],
    ['粉もん食べくらべコース', 'おなかをすかせて', spotsOf(dravel, 'takoyaki', 'museum').slice(1)],
    ['レトロ喫茶とパンの朝さんぽコース', '早起きして', spotsOf(dravel, 'kissaten', 'bakery')],
    ['庭園と商店街をめぐる、家族でのんびりコース', '小さな子どもとも', spotsOf(dravel, 'garden', 'shopping')],
    ['帰りの便まで、はしご酒コース', '空港まで10分', spotsOf(dravel, 'izakaya', 'takoyaki').reverse()],
  ]],
} satisfies Record<string, [name: string, plans: Row[]]>;

export type Partner = keyof typeof PARTNERS;

const partners = Object.entries<[string, Row[]]>(PARTNERS).map(([key, [name, plans]], index) => ({
  key,
  plans,
  account: newPerson(901 + index, { name, shareType: 3, wishes: 0 }),
}));

export const PARTNER_ACCOUNTS: Person[] = partners.map(({ account }) => account);

export const PARTNER_PLANS: PlanDraft[] = partners.flatMap(({ key, plans, account }) =>
  plans.map(([title, overview, spots, perDay = spots.length], index) => ({
    ext_id: `${key}${index + 1}`,
    access_level: Level.owner,
    members: [account.id],
    isPublished: true,
    cover: key === 'hanabi' ? `assets/hanabi/night${index + 1}.svg` : `spots/${spots[0]!.id}/1.svg`,
    title,
    overview,
    items: tourOf(spots, perDay),
  })),
);
