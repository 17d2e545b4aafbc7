/*
 * Defines the store's tables of records and turns lists of records into the payloads that fill
 * them. `tableKeys` is the root: its keys give the table names, its values the field under which a
 * record is filed. `recordsAction` ties an action type to one table, and its creator runs
 * `normalise` on the list, so that the payload carries the records by key and, apart from them,
 * the keys in list order. A new table needs an entry in both `tableKeys` and `Records`, and in
 * `userTables` too if a logout is to empty it.
 */
import { createAction } from '@reduxjs/toolkit';
import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { IgSpotEvaluation } from '@/api/operations/shared';
import type {
  CouponDishRecord,
  CouponHistoryRecord,
  CouponItemRecord,
  CouponUseHistoryRecord,
} from '@/store/couponCampaign/records';
import type { DmRoomInfo, DmUnreadCount } from '@/store/dmRoomInfos/records';
import type { DmRoomRecord } from '@/store/dmRooms/records';
import type { SpotEvaluation } from '@/store/evaluates/records';
import type { VisitedReviewRecord } from '@/store/home/records';
import type { InfluencerRecord } from '@/store/influencers/records';
import type {
  AreaRecord,
  AvatarRecord,
  CurrencyRecord,
  GenreRecord,
  PlanCoverImageRecord,
  RegionRecord,
  StationRecord,
} from '@/store/masters/records';
import type { MatchingUser } from '@/store/matching/records';
import type { DmMessageRecord } from '@/store/messages/records';
import type { ScheduleMapItem } from '@/store/plan/map/records';
import type { PlanListRecord, PlanMember, PlanRecord } from '@/store/plan/records';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import type { SearchPlacesForPlanResultItem } from '@/store/plan/searchPlaces/records';
import type { QorvanBusStationRecord } from '@/store/qorvanBusStations/records';
import type { LightSpot } from '@/store/savedSpots/records';
import type { FollowerUser, FollowingUser, FollowRequest, UnfollowingUser } from '@/store/share/records';
import type { SpotMemoRecord } from '@/store/spotMemo/records';
import type { SpotRecord } from '@/store/spots/records';
import type { SpotForChat } from '@/store/spotsForChat/records';
import type { MapItem } from '@/store/ui/map/records';
import type { PlaylistSuggestRecord, SpotSuggestRecord } from '@/store/ui/searchSuggest/records';
import type { UserRecord } from '@/store/user/records';

/** Every table of records and the field that holds a record's key. */
export const tableKeys = {
  followingResults: 'id',
  followerResults: 'id',
  unfollowingResults: 'id',
  followRequests: 'id',
  playlists: 'id',
  lightSpots: 'key',
  lightSpotsForUser: 'key',
  matchingUsers: 'id',
  evaluates: 'spotId',
  igEvaluates: 'ig_spot_id',
  directMessageRooms: 'id',
  dmRoomInfos: 'userId',
  dmUnreadCount: 'id',
  messages: 'id',
  users: 'id',
  spotsForChat: 'id',
  igspotsForChat: 'id',
  regions: 'id',
  areas: 'id',
  stations: 'id',
  playlistSuggests: 'id',
  spotSuggests: 'id',
  spotMemos: 'spotId',
  plans: 'id',
  schedules: 'id',
  planCoverImages: 'id',
  scheduleMapItems: 'id',
  searchPlacesForPlanResultItems: 'id',
  couponItems: 'id',
  couponHistories: 'id',
  couponAllHistories: 'id',
  couponDishes: 'id',
  mapItems: 'key',
  visitedReviews: 'evId',
  avatars: 'id',
  currencies: 'id',
  qorvanBusStations: 'id',
  igspots: 'id',
  influencers: 'userId',
  genres: 'id',
  spots: 'id',
  planMembers: '_id',
} as const;

/**
 * Derived from the literal, so a name in `userTables` or in a call of `recordsAction` that has no
 * entry in `tableKeys` doesn't compile.
 */
export type TableName = keyof typeof tableKeys;

/** The tables that belong to the signed-in user: a logout empties them. */
export const userTables: readonly TableName[] = [
  'followingResults',
  'followerResults',
  'unfollowingResults',
  'followRequests',
  'playlists',
  'lightSpots',
  'matchingUsers',
  'evaluates',
  'igEvaluates',
  'directMessageRooms',
  'dmRoomInfos',
  'dmUnreadCount',
  'messages',
  'users',
  'spotsForChat',
  'igspotsForChat',
  'playlistSuggests',
  'spotSuggests',
  'spotMemos',
  'planMembers',
  'plans',
  'schedules',
  'scheduleMapItems',
  'searchPlacesForPlanResultItems',
  'lightSpotsForUser',
  'igspots',
  'mapItems',
  'visitedReviews',
  'couponHistories',
  'couponAllHistories',
];

/** The type of each table's records. */
interface Records {
  followingResults: FollowingUser;
  followerResults: FollowerUser;
  unfollowingResults: UnfollowingUser;
  followRequests: FollowRequest;
  lightSpots: LightSpot;
  lightSpotsForUser: LightSpot;
  matchingUsers: MatchingUser;
  playlists: PlaylistRecord;
  playlistSuggests: PlaylistSuggestRecord;
  spotSuggests: SpotSuggestRecord;
  visitedReviews: VisitedReviewRecord;
  /**
   * Filed by `spotId`, not by the evaluation's own id: evaluation 9 of spot 7 lies under 7, where
   * `selectEvaluate` looks for it. So a spot has one evaluation at most.
   */
  evaluates: SpotEvaluation;
  /**
   * Kept in the backend's form, which is why its key field is `ig_spot_id`; `igMarkOf` works out
   * the mark from it.
   */
  igEvaluates: IgSpotEvaluation;
  directMessageRooms: DmRoomRecord;
  dmRoomInfos: DmRoomInfo;
  dmUnreadCount: DmUnreadCount;
  messages: DmMessageRecord;
  spotsForChat: SpotForChat;
  igspotsForChat: SpotForChat;
  users: UserRecord;
  regions: RegionRecord;
  areas: AreaRecord;
  stations: StationRecord;
  spotMemos: SpotMemoRecord;
  plans: PlanRecord;
  schedules: ScheduleRecord;
  scheduleMapItems: ScheduleMapItem;
  searchPlacesForPlanResultItems: SearchPlacesForPlanResultItem;
  couponItems: CouponItemRecord;
  couponHistories: CouponHistoryRecord;
  couponAllHistories: CouponUseHistoryRecord;
  couponDishes: CouponDishRecord;
  mapItems: MapItem;
  planMembers: PlanMember;
  planCoverImages: PlanCoverImageRecord;
  avatars: AvatarRecord;
  currencies: CurrencyRecord;
  qorvanBusStations: QorvanBusStationRecord;
  igspots: IgSpotRecord;
  influencers: InfluencerRecord;
  genres: GenreRecord;
  spots: SpotRecord;
}

/**
 * Stops compiling as soon as a name in `tableKeys` lacks an entry in `Records`.
 */
export type EntityRecord<T extends TableName> = Records[T];

/** What an action brings for a table: a plan may lack what only its own page needs. `entitiesReducer` sees to that. */
export type IncomingRecord<T extends TableName> = (Omit<Records, 'plans'> & { plans: PlanListRecord | PlanRecord })[T];

export type EntitiesState = { [T in TableName]: Record<string, EntityRecord<T>> };

/**
 * `result` keeps a key as the record has it, while as a property name in a table it becomes text:
 * 7 is found under '7'.
 */
export type RecordKey = string | number;

export interface Normalised<T extends TableName = TableName> {
  entities: { [K in T]?: Record<string, IncomingRecord<K>> };
  /** The records' keys, in the order of the list. */
  result: RecordKey[];
}

/** Turns a list of records into what the tables take in and the list keeps. */
export function normalise<T extends TableName>(table: T, records: readonly IncomingRecord<T>[]): Normalised<T> {
  // The cast hides the field from the compiler: were its name in `tableKeys` wrong, the keys would
  // be undefined and the records would all fall on one entry, 'undefined'.
  const keyOf = (record: IncomingRecord<T>) => (record as Record<string, RecordKey>)[tableKeys[table]] as RecordKey;
  // A Set keeps the first place of a key that comes twice: 5, 3, 5 gives [5, 3].
  const result = [...new Set(records.map(keyOf))];
  // An empty list names no table, but its empty `result` still goes out, so that a list can take
  // over that it has no entries.
  if (records.length === 0) return { entities: {}, result };
  // Of two records with the same key the later one stays. Objects list whole-number keys in
  // ascending order, so 12, 3 would come back as 3, 12: the order has to come from `result`.
  const byKey = Object.fromEntries(records.map((record) => [keyOf(record), record]));
  return { entities: { [table]: byKey } as Normalised<T>['entities'], result };
}

/** An action whose records go to a table; a list that handles it takes the keys over from `result`. */
export const recordsAction = <T extends TableName>(type: string, table: T) =>
  createAction(type, (records: readonly IncomingRecord<T>[]) => ({ payload: normalise(table, records) }));
