/*
 * Turns the backend's replies about people into the records that the lists show. One converter
 * supplies the fields common to all, and the others spread its result and add what their own list
 * needs. The record types are inferred from the converters, so a field added to a converter
 * appears in its type as well.
 */
import { numberOf, textOf, withId } from '@/api/replies';
import type {
  FollowerUserReply,
  FollowingUserReply,
  FollowRequestReply,
  UnfollowingUserReply,
  UserSummary,
} from '@/api/operations/follow';
import { ShareType } from '@/store/user/records';

/** What every list of people knows of one. The flags say how the signed-in user stands to them. */
export type ListedUser = ReturnType<typeof convertListedUser>;

/**
 * A flag that the reply leaves out counts as false. Only a missing share type becomes
 * `unselected`; any other value is passed on as it came.
 */
export const convertListedUser = (user: UserSummary & { is_following?: boolean; is_requesting?: boolean }) => ({
  id: withId(user).id,
  externalId: textOf(user.external_id),
  displayName: textOf(user.display_name),
  userThumbnail: textOf(user.user_thumbnail),
  shareType: (user.share_type ?? ShareType.unselected) as ShareType,
  isAmbassador: Boolean(user.is_ambassador),
  isFollowing: Boolean(user.is_following),
  isRequesting: Boolean(user.is_requesting),
});

/** A spot without a picture keeps its place among them. */
const spotPictures = (pictures: unknown) => (Array.isArray(pictures) ? pictures.map(textOf) : []);

export type FollowingUser = ReturnType<typeof convertFollowingUser>;

/**
 * The two counts stay undefined when the reply has no usable number, and the count cache then
 * takes them as 0.
 */
export const convertFollowingUser = (user: FollowingUserReply) => ({
  ...convertListedUser(user),
  isFollower: Boolean(user.is_follower),
  pinned: Boolean(user.pinned),
  likeCount: numberOf(user.like_count),
  visitedCount: numberOf(user.visited_count),
  spotHeroImages: spotPictures(user.spot_hero_images),
});

export type UnfollowingUser = ReturnType<typeof convertUnollowingUser>;

export const convertUnollowingUser = (user: UnfollowingUserReply) => ({
  ...convertListedUser(user),
  isFollower: Boolean(user.is_follower),
  spotHeroImages: spotPictures(user.spot_hero_images),
  igAccountName: textOf(user.ig_account_name),
  twitterAccountName: textOf(user.twitter_account_name),
  tiktokAccountName: textOf(user.tiktok_account_name),
});

export type FollowerUser = ReturnType<typeof convertFollower>;

/**
 * Being in this list is what makes somebody a follower, so the flag is set without asking the
 * reply.
 */
export const convertFollower = (user: FollowerUserReply) => ({ ...convertListedUser(user), isFollower: true });

export type FollowRequest = ReturnType<typeof convertFollowRequest>;

/**
 * Carries two identities: `id` and `userId` name the person, `requestId` the request itself.
 */
export const convertFollowRequest = (user: FollowRequestReply) => ({
  ...convertListedUser(user),
  userId: user.id,
  requestId: withId(user, 'request_id').request_id,
});
