/*
 * Messages need following both ways and no block by the viewer.
 */
import type { UserRecord } from '@/store/user/records';

export const canMessage = ({ isBlocking, isFollowing, isFollower }: UserRecord) =>
  !isBlocking && isFollowing && isFollower;
