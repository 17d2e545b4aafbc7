export interface DmRoomDocument {
  /** By authentication id, each true. */
  members: Record<string, boolean>;
}

export interface DmRoomMember {
  id: number;
  authId: string;
  displayName: string;
  thumbnail: string;
}

export interface DmRoomRecord {
  id: string;
  /** By user id: the signed-in user and the partner. */
  members: Record<string, DmRoomMember>;
  createdAt: number;
  updatedAt: number;
  /** Keys into `messages`, newest first. Filled only while the room is listened to. */
  messages: string[];
}
