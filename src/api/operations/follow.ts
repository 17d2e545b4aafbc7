import type { EFollowResult } from '@/api/enums';
import { del, get, post, put, removes } from '@/api/operation';
import type { PageMeta } from '@/api/operations/shared';
import type { ShareTypeValue } from '@/api/operations/user';

/** What all lists of users give. */
export interface UserSummary {
  id: number;
  /** The public id. */
  external_id: string;
  display_name?: string | null;
  user_thumbnail: string;
  share_type: ShareTypeValue;
  /** Carries the official badge. */
  is_ambassador: boolean;
}

export interface FollowingUserReply extends UserSummary {
  is_following: boolean;
  is_follower: boolean;
  /** Pinned to the top of the list. */
  pinned: boolean;
  like_count: number;
  visited_count: number;
  spot_hero_images: string[];
}

export interface UnfollowingUserReply extends UserSummary {
  is_following: boolean;
  is_follower: boolean;
  /** The user has asked to follow this user. */
  is_requesting: boolean;
  spot_hero_images: string[];
  ig_account_name?: string | null;
  twitter_account_name?: string | null;
  tiktok_account_name?: string | null;
}

export interface FollowerUserReply extends UserSummary {
  is_following: boolean;
  is_requesting: boolean;
}

/** Somebody who asks to follow the user. */
export interface FollowRequestReply extends UserSummary {
  /** What an answer names. */
  request_id: number;
  is_following: boolean;
  is_requesting: boolean;
}

/** These lists stand under `users` and tell the next page beside it. */
export interface UserPage<T> extends PageMeta {
  users: T[];
}

type Search<T> = (page: number, searchUnfollowingUsersRequest: { keyword: string }) => UserPage<T>;

export const followOperations = {
  /** An answered request is gone. */
  approveRequest: removes(
    put<(approveRequestRequest: { request_id: number }) => unknown>(
      '/api/private/follows/approve_request',
      'body:approveRequestRequest',
    ),
  ),
  denyRequest: removes(
    put<(approveRequestRequest: { request_id: number }) => unknown>(
      '/api/private/follows/deny_request',
      'body:approveRequestRequest',
    ),
  ),
  fetchFollowRequestStatus: get<() => unknown>('/api/private/follows/request_status'),
  fetchFollowRequests: get<(page: number) => UserPage<FollowRequestReply>>(
    '/api/private/follows/follow_requests',
    'page',
  ),
  follow: put<(fetchCreaterPlaylistsRequest: { user_id: number }) => { result: EFollowResult }>(
    '/api/private/follows/follow',
    'body:fetchCreaterPlaylistsRequest',
  ),
  removeFollower: del<(fetchCreaterPlaylistsRequest: { user_id: number }) => unknown>(
    '/api/private/follows/remove_follower',
    'body:fetchCreaterPlaylistsRequest',
  ),
  /** An empty keyword lists all, here and in the next two. */
  searchFollowers: post<Search<FollowerUserReply>>(
    '/api/private/follows/search_followers',
    'page',
    'body:searchUnfollowingUsersRequest',
  ),
  searchFollowingUsers: post<Search<FollowingUserReply>>(
    '/api/private/follows/search_following_users',
    'page',
    'body:searchUnfollowingUsersRequest',
  ),
  searchUnfollowingUsers: post<Search<UnfollowingUserReply>>(
    '/api/private/follows/search_unfollowing_users',
    'page',
    'body:searchUnfollowingUsersRequest',
  ),
  unfollow: del<(fetchCreaterPlaylistsRequest: { user_id: number }) => unknown>(
    '/api/private/follows/unfollow',
    'body:fetchCreaterPlaylistsRequest',
  ),
  updatePin: put<(updatePinRequest: { user_id: number; pinned: boolean }) => unknown>(
    '/api/private/follows/update_pin',
    'body:updatePinRequest',
  ),
};
