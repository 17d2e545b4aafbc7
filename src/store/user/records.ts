import type { MyUser, UserInfoReply } from '@/api/operations/user';
import { textOf, withId } from '@/api/replies';

export type { MyUser } from '@/api/operations/user';

/** Who may open an account's page and lists. */
export const ShareType = {
  unselected: 0,
  everyone: 1,
  /** Users who follow the account. */
  onlyFriend: 2,
  private: 3,
} as const;
export type ShareType = (typeof ShareType)[keyof typeof ShareType];

/** The signed-in user keeps the form of the reply. */
export const checkMyUser = (user: MyUser): MyUser => ({
  ...withId(user),
  display_name: textOf(user.display_name),
  ig_account_name: textOf(user.ig_account_name),
  twitter_account_name: textOf(user.twitter_account_name),
  tiktok_account_name: textOf(user.tiktok_account_name),
  image_uri: textOf(user.image_uri),
});

/** Another user. The flags say how the signed-in user and this one stand to each other. */
export type UserRecord = ReturnType<typeof convertUser>;

export const convertUser = (user: UserInfoReply) => ({
  id: withId(user).id,
  externalId: user.external_id,
  shareType: user.share_type as ShareType,
  authId: user.auth_id,
  thumbnail: user.user_thumbnail,
  displayName: textOf(user.display_name),
  igAccountName: user.ig_account_name || '',
  twitterAccountName: user.twitter_account_name || '',
  tiktokAccountName: user.tiktok_account_name || '',
  isBlocking: Boolean(user.is_blocking),
  /** A follow request of the signed-in user is pending. */
  isRequesting: Boolean(user.is_requesting),
  isFollowing: Boolean(user.is_following),
  isFollower: Boolean(user.is_follower),
});
