/*
 * Converts a match from the backend into a listed user with a ratio and a follow mark.
 */
import type { MatchingUserReply } from '@/api/operations/matching';
import { numberOf } from '@/api/replies';
import { convertListedUser } from '@/store/share/records';

export type MatchingUser = ReturnType<typeof convertMatchingUser>;

/**
 * `isFollowing` starts as false whatever the user's real state, so storing a known match again
 * would erase its mark.
 */
export const convertMatchingUser = (user: MatchingUserReply) => ({
  ...convertListedUser(user),
  isFollowing: false,
  /** From 0 to 1. */
  matchRatio: numberOf(user.match_ratio) ?? 0,
});
