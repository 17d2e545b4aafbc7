import { get, post, postForm, unrepeatable } from '@/api/operation';
import type { Paged } from '@/api/operations/shared';
import type { LocalFile } from '@/platform/formValue';

/** A room's partner and latest message; the messages themselves live in the chat documents. */
export interface DmRoomInfoReply {
  /** The room's document; empty in a search result when the two have no room yet. */
  room_id?: string | null;
  user_id: number;
  /** The partner's key in the room's document. */
  user_auth_id: string;
  user_thumbnail: string;
  user_external_id: string;
  user_display_name: string;
  user_is_ambassador: boolean;
  latest_message: string;
  latest_message_at?: string | null;
}

export interface NewMessageNotice {
  room_id: string;
  target_user_id: number;
  message: string;
}

type FormFile = Blob | LocalFile;

export const dmRoomOperations = {
  existsDmRooms: get<() => { has_rooms: boolean; has_messages: boolean }>('/api/private/dm_rooms/exists'),
  fetchLatestDmRoomInfos: get<(page: number) => Paged<DmRoomInfoReply>>(
    '/api/private/dm_rooms/latest_room_infos',
    'page',
  ),
  /** Partners for a new conversation: users who follow each other. */
  fetchNewDmRoomInfos: get<(page: number) => Paged<DmRoomInfoReply>>('/api/private/dm_rooms/new_room_infos', 'page'),
  fetchRoomInfo: get<(memberId: number) => { item: DmRoomInfoReply }>('/api/private/dm_rooms/room_info', 'member_id'),
  /** Resent like any other: a push that comes twice is better than none, and nobody could repeat it by hand. */
  notifyNewMessageGroup: post<(notifyNewMessageGroupRequest: NewMessageNotice) => unknown>(
    '/api/private/dm_rooms/notify_new_message_group',
    'body:notifyNewMessageGroupRequest',
  ),
  searchDmRooms: post<(searchDmRoomsRequest: { page: number; user_name: string }) => Paged<DmRoomInfoReply>>(
    '/api/private/dm_rooms/search',
    'body:searchDmRoomsRequest',
  ),
  uploadImageForDmRoom: unrepeatable(
    postForm<(roomId: string, image: FormFile) => unknown>('/api/private/dm_rooms/upload_image', 'room_id', 'image'),
  ),
};
