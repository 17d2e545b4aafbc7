import type { ESearchOrderType } from '@/api/enums';
import { del, get, post, put, putForm, unrepeatable } from '@/api/operation';
import type { NoticeItem } from '@/api/operations/notice';
import type { IgSpotEvaluation, LightSpotReply, PageMeta, ReviewFlags } from '@/api/operations/shared';

/** "me" is the signed-in user. */
type UserId = number | 'me';

/** The signed-in user, stored as it comes. */
export interface MyUser {
  id: number;
  /** The identity service's id of the account; chats are keyed by it. */
  auth_id: string;
  /** The public id that the profile shows. */
  external_id: string;
  /** The id in the web addresses of the user's page and lists. */
  web_id: string;
  display_name: string;
  ig_account_name: string;
  twitter_account_name: string;
  tiktok_account_name: string;
  image_uri: string;
  /** 1 male, 2 female, -1 no answer. */
  sex: number;
  /** Age bracket, 0 (no answer) to 7. */
  segment: number;
  current_region_id: number | null;
  /** The first-run attributes are registered. */
  registerd_property: boolean;
  is_profile_edited: boolean;
  share_type: ShareTypeValue;
  /** Staff of the service, whom every user can message. */
  pilvo_officer: boolean;
  pilvo_counseler: boolean;
}

/** Who may open the account's page: 0 not chosen, 1 everyone, 2 followers, 3 nobody else. */
export type ShareTypeValue = 0 | 1 | 2 | 3;

/** Another user's public record. */
export interface UserInfoReply {
  id: number;
  auth_id: string;
  external_id: string;
  share_type: ShareTypeValue;
  user_thumbnail: string;
  display_name: string;
  ig_account_name?: string | null;
  twitter_account_name?: string | null;
  tiktok_account_name?: string | null;
  is_blocking: boolean;
  is_requesting: boolean;
  is_following: boolean;
  is_follower: boolean;
}

export interface UserPageStatus {
  display_name: string;
  user_thumbnail: string;
}

/** Another user's evaluation of an Instagram spot. */
export interface UserEvaluation
  extends
    ReviewFlags,
    Pick<IgSpotEvaluation, 'id' | 'visited' | 'publish' | 'review_rate' | 'review_text' | 'visited_date'> {
  spot_evaluate_images?: { url: string }[] | null;
}

/** One form serves the saved and the visited lists. */
export interface FetchUserPilvoItemsRequest extends FetchUserPilvoCountRequest {
  order_type: ESearchOrderType;
}

export interface FetchUserPilvoCountRequest {
  region_id?: number;
  area_ids: number[];
  genre_ids: number[];
  /** Lowest map-service rating to keep. */
  gm_rating?: number;
}

/** The spots stand under `spots`, not under `items`. */
interface UserSpotPage {
  spots: LightSpotReply[];
  meta: PageMeta;
}

interface UserSpotCounts {
  total_count: number;
  /** Those that the signed-in user has too. */
  matched_count: number;
}

interface NewOfficializedReply {
  /** A spot that the user saved from Instagram has become an official one. */
  new_officialized: boolean;
  new_officialized_item?: NoticeItem | null;
  /** A special notice waits. */
  sp_notification: boolean;
}

type SpotListCall = (
  id: number,
  page: number,
  fetchUserPilvoItemsRequest: FetchUserPilvoItemsRequest,
  perPage?: number,
) => UserSpotPage;
type SpotCountCall = (id: number, fetchUserPilvoCountRequest: FetchUserPilvoCountRequest) => UserSpotCounts;

const spotList = (path: string) =>
  post<SpotListCall>(path, 'id', 'page', 'body:fetchUserPilvoItemsRequest', 'per_page?');
const spotCount = (path: string) => post<SpotCountCall>(path, 'id', 'body:fetchUserPilvoCountRequest');

export const userOperations = {
  blockUser: put<(id: number) => unknown>('/api/private/users/{id}/block', 'id'),
  clearSpotEvaluates: put<(userId: UserId) => unknown>('/api/private/users/{user_id}/spot_evaluates/clear', 'user_id'),
  deleteAccount: del<(deleteAccountRequest: { comment: string }) => unknown>(
    '/api/private/users/delete_account',
    'body:deleteAccountRequest',
  ),
  /** "Matched": what the signed-in user and that user have in common. */
  fetchMatchedPilvoItems: spotList('/api/private/users/{id}/pilvo_matched_v3'),
  fetchMatchedVisitedItems: spotList('/api/private/users/{id}/visited_matched_v3'),
  fetchUserEvaluate: get<(userId: number, igSpotId?: number, spotId?: number) => UserEvaluation | null>(
    '/api/private/users/{user_id}/spot_evaluates/show',
    'user_id',
    'ig_spot_id?',
    'spot_id?',
  ),
  fetchUserInfo: get<(id?: number, authId?: string, webId?: string) => UserInfoReply>(
    '/api/private/users/info',
    'id?',
    'auth_id?',
    'web_id?',
  ),
  fetchUserPageStatus: get<(id: number) => UserPageStatus>('/api/private/users/{id}/user_page_status', 'id'),
  fetchUserPilvoCount: spotCount('/api/private/users/{id}/pilvo_count_v2'),
  fetchUserPilvoItems: spotList('/api/private/users/{id}/pilvo_v3'),
  fetchUserVisitedCount: spotCount('/api/private/users/{id}/visited_count_v2'),
  fetchUserVisitedItems: spotList('/api/private/users/{id}/visited_v3'),
  getNewOfficialized: get<(id: UserId) => NewOfficializedReply>('/api/private/users/{id}/new_officialized', 'id'),
  getSpotCounseler: get<() => unknown>('/api/private/users/spot_counseler'),
  getUser: get<(id: UserId) => MyUser>('/api/private/users/{id}', 'id'),
  /** Without a position the body is empty. */
  initializeUser: put<(initializeUserRequest: { latitude?: number; longitude?: number }) => MyUser>(
    '/api/private/users/initialize_user',
    'body:initializeUserRequest',
  ),
  offNewOfficialized: put<(id: UserId) => unknown>('/api/private/users/{id}/off_new_officialized', 'id'),
  offSpNotification: put<(id: UserId) => unknown>('/api/private/users/{id}/off_sp_notification', 'id'),
  registerDeviceToken: post<(id: UserId, registerDeviceTokenRequest: { device_token: string }) => unknown>(
    '/api/private/users/{id}/register_device_token',
    'id',
    'body:registerDeviceTokenRequest',
  ),
  /** The reason is a number from 1 to 6. */
  reportUser: unrepeatable(
    post<(id: number, reportUserRequest: { report_type: number }) => unknown>(
      '/api/private/users/{id}/report',
      'id',
      'body:reportUserRequest',
    ),
  ),
  resetSpotEvaluates: put<(userId: UserId) => unknown>('/api/private/users/{user_id}/spot_evaluates/reset', 'user_id'),
  unblockUser: put<(id: number) => unknown>('/api/private/users/{id}/unblock', 'id'),
  /** The new photo travels as base64 text without the header of a data address, never as a file. */
  updateUser: putForm<
    (
      id: UserId,
      displayName?: string,
      igAccountName?: string,
      twitterAccountName?: string,
      tiktokAccountName?: string,
      sex?: number,
      currentRegionId?: number,
      segment?: number,
      registerdProperty?: boolean,
      imageData?: string,
      imageType?: string,
      removeImage?: boolean,
      shareType?: ShareTypeValue,
      defaultAvatarId?: number,
      isProfileEdited?: boolean,
    ) => MyUser
  >(
    '/api/private/users/{id}',
    'id',
    'display_name?',
    'ig_account_name?',
    'twitter_account_name?',
    'tiktok_account_name?',
    'sex?',
    'current_region_id?',
    'segment?',
    'registerd_property?',
    'image_data?',
    'image_type?',
    '_remove_image?',
    'share_type?',
    'default_avatar_id?',
    'is_profile_edited?',
  ),
};
