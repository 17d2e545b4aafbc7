/*
 * Turns the backend's page documents into the data that the page slices hold. The converters name
 * a field even when its value is undefined, because the reducer merges by spreading: an undefined
 * value overwrites the old one, whereas a missing key would let it stay. The types at the end are
 * derived from the converters, so a field added to one reaches its slice's type by itself.
 */
import type {
  CorvithPageReply,
  DravelCityPageReply,
  FrulanPageReply,
  GoshuinMerovaPageReply,
  HanabiPageReply,
  TessalyPageReply,
  VantrelJorvePageReply,
  VeloraPageReply,
} from '@/api/operations/partnerPages';
import { convertEach, listOf, numberOf, textOf, withId } from '@/api/replies';

/**
 * What each page keeps of its document. Every field is named every time, so that a new document clears what it no
 * longer has. A list is always a list, a video id a text, and a reference whole or absent.
 */

const reference = <Ref extends { id: number }>(ref?: Ref | null) => (ref?.id ? ref : undefined);
/**
 * A missing list gives `[]`, and null entries are left out: `[null, { id: 4 }]` becomes `[{ id: 4
 * }]`.
 */
const references = <Ref extends { id: number }>(list?: Ref[] | null) => convertEach(list, (ref) => withId(ref));

/**
 * For example, `{ plan1: { id: 1 }, plan2: { id: 0 } }` keeps the first plan and makes the second
 * undefined, since an id of 0 counts as none. Both lists are then `[]`.
 */
export const convertVelora = (reply: VeloraPageReply) => ({
  plan1: reference(reply.plan1),
  plan2: reference(reply.plan2),
  matomeGourmet: references(reply.matome_gourmet),
  matomeActivity: references(reply.matome_activity),
  matomeAreaOlvane: reference(reply.matome_area_olvane),
  maotmeAreaTrissel: reference(reply.matome_area_trissel),
  maotmeAreaPembry: reference(reply.matome_area_pembry),
  veloraNowSpot: reference(reply.velora_now_spot),
  veloraNowMatome: reference(reply.velora_now_matome),
  yoqSpot: reference(reply.yoq_spot),
  yoqMatome: reference(reply.yoq_matome),
});

export const convertGoshuinMerova = (reply: GoshuinMerovaPageReply) => ({
  plan1: reference(reply.plan1),
  plan2: reference(reply.plan2),
  matome: reference(reply.matome),
});

/**
 * With lists alone, even an empty document gives two arrays, just as the slice starts out.
 */
export const convertHanabi = (reply: HanabiPageReply) => ({
  plans: references(reply.plans),
  matomes: references(reply.matomes),
});

export const convertTessaly = (reply: TessalyPageReply) => ({
  senpouSpot1: reference(reply.senpou_spot1),
  senpouSpot2: reference(reply.senpou_spot2),
  chukenSpot1: reference(reply.chuken_spot1),
  chukenSpot2: reference(reply.chuken_spot2),
  taishoSpot1: reference(reply.taisho_spot1),
  taishoSpot2: reference(reply.taisho_spot2),
  matome: reference(reply.matome),
});

/**
 * The plans come as bare ids here, not as references. An id may be absent, so the slice's initial
 * state need not name it.
 */
export const convertFrulan = (reply: FrulanPageReply) => ({
  youtubeId: textOf(reply.youtube_id),
  plan1Id: numberOf(reply.plan1_id),
  plan2Id: numberOf(reply.plan2_id),
  matome1: reference(reply.matome1),
  matome2: reference(reply.matome2),
  matome3: reference(reply.matome3),
});

/**
 * The filter comes after `textOf`, so that it also drops entries that turn into an empty text.
 * Positions can therefore differ from those in the reply.
 */
export const convertCorvith = (reply: CorvithPageReply) => ({
  plan1: reference(reply.plan1),
  plan2: reference(reply.plan2),
  plan3: reference(reply.plan3),
  matome: reference(reply.matome),
  youtubeIds: listOf(reply.youtube_ids).map(textOf).filter(Boolean),
});

export const convertDravelCity = (reply: DravelCityPageReply) => ({
  youtubeId: textOf(reply.youtube_id),
  plans: references(reply.plans),
  matome: reference(reply.matome),
});

/**
 * Two of the spots come as bare ids and the rest as references. Any of the fields may be absent,
 * so this slice can start as `{}`.
 */
export const convertVantrelJorve = (reply: VantrelJorvePageReply) => ({
  familyEkimaeSpot: reference(reply.family_ekimae_spot),
  familyCaldrySpot: reference(reply.family_caldry_spot),
  familyMerskSpot: reference(reply.family_mersk_spot),
  familyVantrelMatome: reference(reply.family_vantrel_matome),
  dinksArtSpot1: reference(reply.dinks_art_spot1),
  dinksArtSpot2: reference(reply.dinks_art_spot2),
  dinksArtSpot3: reference(reply.dinks_art_spot3),
  dinksArtSpot4: reference(reply.dinks_art_spot4),
  dinksFennowSpot: reference(reply.dinks_fennow_spot),
  dinksJorveGourmetMatome: reference(reply.dinks_jorve_gourmet_matome),
  singleSportsMatome: reference(reply.single_sports_matome),
  singleRestaurantMatome: reference(reply.single_restaurant_matome),
  singleInterviewSpot1id: numberOf(reply.single_interview_spot1_id),
  singleInterviewSpot2id: numberOf(reply.single_interview_spot2_id),
});

/** As a slice holds it: a field that may be absent need not be named. */
type Held<Convert extends (reply: never) => object, Data = ReturnType<Convert>> = Partial<Data> & {
  /**
   * The `as` clause drops each field that may be undefined, which leaves it optional through
   * `Partial`; the others become required again. For Frulan `youtubeId` is required while
   * `plan1Id` and `matome1` are optional, so a start with `youtubeId` alone is complete.
   */
  [Field in keyof Data as undefined extends Data[Field] ? never : Field]: Data[Field];
};

export type VeloraPageData = Held<typeof convertVelora>;
export type GoshuinMerovaPageData = Held<typeof convertGoshuinMerova>;
export type HanabiPageData = Held<typeof convertHanabi>;
export type TessalyPageData = Held<typeof convertTessaly>;
export type FrulanPageData = Held<typeof convertFrulan>;
export type CorvithPageData = Held<typeof convertCorvith>;
export type DravelCityPageData = Held<typeof convertDravelCity>;
export type VantrelJorvePageData = Held<typeof convertVantrelJorve>;
