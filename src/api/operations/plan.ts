import { del, endsAccess, get, post, put, removes, unrepeatable } from '@/api/operation';
import type { Items, Paged } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** A plan as the lists give it. */
export interface PlanSummary {
  id: number;
  /** The public id, last segment of the plan's web address; a reset replaces it. */
  ext_id: string;
  /** Who may take part: 1 the owner alone, 2 the present members, 3 everyone who knows the link. */
  access_level: number;
  title: string;
  user_id: number;
  user_name: string;
  user_image: string;
  overview?: string | null;
  /** How schedules are dated: 0 not chosen, 1 by calendar date, 2 by day number. */
  date_manage_type: number;
  /** "yyyy-mm-dd" */
  start_date?: string | null;
  end_date?: string | null;
  start_days?: number | null;
  hero_image: string;
  members: PlanMemberSummary[];
  is_member: boolean;
  is_pinned: boolean;
  /** The plan's change stamp, sent back as it came. */
  last_updated_at?: string | null;
}

export interface PlanReply extends PlanSummary {
  /** Booking links. */
  links: { name: string; url: string }[];
  /** One day tab each; empty entries are skipped. */
  date_items: (string | null)[];
  days_items: (number | null)[];
  /** Totals, one per currency. */
  prices: { currency_id: number; price: number }[];
}

export interface PlanMemberSummary {
  user_id: number;
  hero_image: string;
  /** 1 is the owner. */
  role: number;
  display_name?: string | null;
}

interface PlanMemberReply extends PlanMemberSummary {
  plan_id: number;
}

/** The cover is a photo with its type, a template, or neither when it stays as it is. */
export interface PlanUpdateParams {
  title: string;
  overview?: string;
  /** Base64 text without the header of a data address. */
  image_data?: string;
  image_type?: string;
  image_template_id?: number;
}

/** The stamp of the record as last received. */
interface ChangeStamp {
  last_updated_at?: string;
}

export interface ScheduleReply {
  id: number;
  title: string;
  place?: SchedulePlaceReply | null;
  is_allday: boolean;
  /** "yyyy-mm-dd" */
  event_date?: string | null;
  event_days?: number | null;
  /** "12:00" */
  start_time?: string | null;
  end_time?: string | null;
  memo: string;
  hero_image: string;
  images: { id: number; hero_image: string }[];
  /** 0 (none) to 15. */
  icon_type: number;
  price?: number | null;
  currency_id: number;
  last_updated_at?: string | null;
}

export interface SchedulePlaceReply extends Coordinates {
  /** "manual", "spot", "igspot" or "station"; anything else counts as manual. */
  type: string;
  ext_id: string;
  id: number;
  name: string;
  address: string;
  station_name: string;
  region_name: string;
  gm_place_id?: string | null;
  hero_image?: string | null;
  closed: boolean;
}

export interface PlanScheduleUpdateParams {
  title: string;
  price?: number;
  currency_id?: number;
  date_manage_type: number;
  /** Only in plans dated by calendar. */
  event_date?: string;
  /** Only in plans dated by day number. */
  event_days?: number;
  is_allday: boolean;
  /** "HH:mm" */
  start_time?: string;
  end_time?: string;
  icon_type: number;
  memo: string;
  images: ScheduleImageParams[];
  /** Removes the place without giving another. A place left as it was sends none of the fields below. */
  _delete_place?: true;
  man_name?: string;
  man_address?: string;
  man_latitude?: number;
  man_longitude?: number;
  placeable_id?: number;
  placeable_type?: 'spot' | 'igspot' | 'station';
  /** Updates only: overwrites what another member changed since the stamp. */
  force_update?: boolean;
  last_updated_at?: string;
}

/** A new photo, or a stored one that may be removed; both in display order from 1. */
export type ScheduleImageParams =
  | { image_data: string; image_mime_type: string; display_order: number }
  | { id: number; _delete: boolean; display_order: number };

/** A refused save is a success on the wire: it carries errors and neither the entry nor the plan. */
export type ScheduleSaveReply =
  | { item: ScheduleReply; plan: PlanReply; errors?: undefined }
  | { item?: undefined; plan?: undefined; errors?: ScheduleSaveError[] };

export interface ScheduleSaveError {
  code: 'plan_access_denied' | 'change_date_manage_type' | 'removed_schedule' | 'has_update';
  /** The new way of dating, with "change_date_manage_type". */
  next_date_manage_type?: number | null;
}

interface FetchPlanSchedulesByDateRequest {
  page: number;
  /** A text here, whereas a plan's or a schedule's `date_manage_type` is a number. */
  date_manage_type: 'date' | 'days';
  /** "yyyy-mm-dd", or empty for a day number. */
  date: string;
  /** 0 for a calendar day. */
  days: number;
}

/** Empty where the answer was lost and a resend found the removal done. */
interface PlanAfterRemoval {
  plan?: PlanReply;
}

/** The pin of one schedule entry. */
export interface ScheduleMapItemReply extends Coordinates {
  sched_id: number;
  plan_id: number;
  hero_image: string;
  title: string;
  gm_place_id?: string | null;
  type: string;
  event_date?: string | null;
  event_days?: number | null;
  start_time?: string | null;
  icon_type: number;
}

export interface PlaceForPlan extends Coordinates {
  /** 1 a spot of the app, 2 a place of an outside restaurant guide. */
  type: number;
  id: number;
  name: string;
  name_eng: string;
  region_name: string;
  address: string;
  hero_image?: string | null;
}

/** Another member who had the entry's editor open just before. */
interface RecentVisitor {
  display_name: string;
  visited_at: string;
}

export const planOperations = {
  checkPlanHasUpdate: post<(id: number, checkPlanHasUpdateRequest: ChangeStamp) => { has_update: boolean }>(
    '/api/private/plans_v2/{id}/check_has_update',
    'id',
    'body:checkPlanHasUpdateRequest',
  ),
  /** Succeeds only while the user may edit the plan. */
  checkPlanPermission: get<(id: number) => unknown>('/api/private/plans_v2/{id}/check_permission', 'id'),
  checkPlanScheduleEditScreenRecentlyVisitor: post<(planId: number, id: number) => { visitor?: RecentVisitor | null }>(
    '/api/private/plans_v2/{plan_id}/schedules/{id}/check_recently_visitor',
    'plan_id',
    'id',
  ),
  checkPlanScheduleHasUpdate: post<
    (planId: number, id: number, checkPlanHasUpdateRequest: ChangeStamp) => { has_update: boolean }
  >(
    '/api/private/plans_v2/{plan_id}/schedules/{id}/check_has_update',
    'plan_id',
    'id',
    'body:checkPlanHasUpdateRequest',
  ),
  createPlan: unrepeatable(
    post<(planUpdateParams: PlanUpdateParams) => { item: PlanReply }>('/api/private/plans_v2', 'body:planUpdateParams'),
  ),
  createSchedule: unrepeatable(
    post<(planId: number, planScheduleUpdateParams: PlanScheduleUpdateParams) => ScheduleSaveReply>(
      '/api/private/plans_v2/{plan_id}/schedules',
      'plan_id',
      'body:planScheduleUpdateParams',
    ),
  ),
  deletePlan: endsAccess(del<(id: number) => unknown>('/api/private/plans_v2/{id}', 'id')),
  deleteSchedule: del<(planId: number, id: number) => PlanAfterRemoval>(
    '/api/private/plans_v2/{plan_id}/schedules/{id}',
    'plan_id',
    'id',
  ),
  /** The copy belongs to the signed-in user. */
  duplicatePlan: unrepeatable(put<(id: number) => { item: PlanReply }>('/api/private/plans_v2/{id}/duplicate', 'id')),
  duplicatePlanByExtId: unrepeatable(
    put<(extId: string) => { item: PlanReply }>('/api/private/plans_v2/duplicate_by_ext_id', 'ext_id'),
  ),
  /** Succeeds only while the entry exists. */
  existsPlanSchedule: get<(planId: number, id: number) => unknown>(
    '/api/private/plans_v2/{plan_id}/schedules/{id}/exists',
    'plan_id',
    'id',
  ),
  fetchPlan: get<(id: number) => { item: PlanReply }>('/api/private/plans_v2/{id}', 'id'),
  fetchPlanByExtId: get<(extId: string) => { item: PlanReply }>('/api/private/plans_v2/by_ext_id', 'ext_id'),
  fetchPlanMembers: get<(id: number, page: number) => Paged<PlanMemberReply>>(
    '/api/private/plans_v2/{id}/members',
    'id',
    'page',
  ),
  fetchPlanSchedule: get<(planId: number, id: number) => { item: ScheduleReply }>(
    '/api/private/plans_v2/{plan_id}/schedules/{id}',
    'plan_id',
    'id',
  ),
  fetchPlanSchedules: get<(planId: number, page: number) => Paged<ScheduleReply>>(
    '/api/private/plans_v2/{plan_id}/schedules',
    'plan_id',
    'page',
  ),
  fetchPlanSchedulesByDate: post<
    (planId: number, fetchPlanSchedulesByDateRequest: FetchPlanSchedulesByDateRequest) => Paged<ScheduleReply>
  >('/api/private/plans_v2/{plan_id}/schedules/search_by_date', 'plan_id', 'body:fetchPlanSchedulesByDateRequest'),
  joinPlanMember: post<(id: number) => { item: PlanReply }>('/api/private/plans_v2/{id}/join_member', 'id'),
  pinnedPlan: put<(id: number) => unknown>('/api/private/plans_v2/{id}/pinned', 'id'),
  removePlanMember: removes(
    post<(id: number, fetchCreaterPlaylistsRequest: { user_id: number }) => PlanAfterRemoval>(
      '/api/private/plans_v2/{id}/remove_member',
      'id',
      'body:fetchCreaterPlaylistsRequest',
    ),
  ),
  /** Gives the plan a new public address; the old one and its QR code stop working. */
  resetPlan: put<(id: number) => { item: PlanReply }>('/api/private/plans_v2/{id}/reset', 'id'),
  searchPlacesForPlan: post<(searchUnfollowingUsersRequest: { keyword: string }) => Items<PlaceForPlan>>(
    '/api/private/plans_v2/search_places',
    'body:searchUnfollowingUsersRequest',
  ),
  searchPlanMapItemsByRegion: post<
    (id: number, searchPlanMapItemsByRegionRequest: { sw: Coordinates; ne: Coordinates }) => Items<ScheduleMapItemReply>
  >('/api/private/plans_v2/{id}/maps/search_by_region', 'id', 'body:searchPlanMapItemsByRegionRequest'),
  searchPlans: post<(page?: number) => Paged<PlanSummary>>('/api/private/plans_v2/search', 'page?'),
  /** Tells the other members that the user opened the entry's editor. */
  startEdittingPlanSchedule: put<(planId: number, id: number) => unknown>(
    '/api/private/plans_v2/{plan_id}/schedules/{id}/start_editting',
    'plan_id',
    'id',
  ),
  unpinnedPlan: del<(id: number) => unknown>('/api/private/plans_v2/{id}/unpinned', 'id'),
  updatePlan: put<(id: number, planUpdateParams: PlanUpdateParams) => { item: PlanReply }>(
    '/api/private/plans_v2/{id}',
    'id',
    'body:planUpdateParams',
  ),
  updatePlanAccessLevel: put<
    (id: number, updatePlanAccessLevelRequest: { access_level: 1 | 2 | 3 }) => { item: PlanReply }
  >('/api/private/plans_v2/{id}/update_access_level', 'id', 'body:updatePlanAccessLevelRequest'),
  /** Moves the plan to a new first day, "yyyy-mm-dd". */
  updatePlanDate: put<(id: number, updatePlanDateRequest: { date: string }) => { item: PlanReply }>(
    '/api/private/plans_v2/{id}/update_date',
    'id',
    'body:updatePlanDateRequest',
  ),
  /** A second one would meet the first as another member's change, or add its new photos again. */
  updateSchedule: unrepeatable(
    put<(planId: number, id: number, planScheduleUpdateParams: PlanScheduleUpdateParams) => ScheduleSaveReply>(
      '/api/private/plans_v2/{plan_id}/schedules/{id}',
      'plan_id',
      'id',
      'body:planScheduleUpdateParams',
    ),
  ),
};
