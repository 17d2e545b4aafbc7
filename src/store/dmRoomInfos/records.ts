import type { DmRoomInfoReply } from '@/api/operations/dmRoom';
import type { Paged } from '@/api/operations/shared';
import { itemsOf, textOf, withId } from '@/api/replies';
import { toDate } from '@/utils/dates';

/** One partner, and the latest of the conversation with them. */
export type DmRoomInfo = ReturnType<typeof convertDmRoomInfo>;

export const convertDmRoomInfo = (reply: DmRoomInfoReply) => ({
  userId: withId(reply, 'user_id').user_id,
  userAuthId: withId(reply, 'user_auth_id').user_auth_id,
  /** Empty while the two have no room. */
  roomId: textOf(reply.room_id),
  userThumbnail: textOf(reply.user_thumbnail),
  userExternalId: textOf(reply.user_external_id),
  userDisplayName: textOf(reply.user_display_name),
  userIsAmbassador: Boolean(reply.user_is_ambassador),
  latestMessage: textOf(reply.latest_message),
  /** In milliseconds. */
  latestMessageAt: (reply.latest_message_at && toDate(reply.latest_message_at).getTime()) || null,
});

/** For `loadPage`. */
export const convertDmRoomInfos = ({ data }: { data: Paged<DmRoomInfoReply> }) => ({
  records: itemsOf(data.items, convertDmRoomInfo),
  nextPage: data.meta?.next_page,
});

export interface DmUnreadCount {
  /** The partner's user id. */
  id: number;
  unreadCount: number;
}
