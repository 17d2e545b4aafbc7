import type { DocumentSnapshot } from 'firebase/firestore';
import { create } from '@/api/client';
import type { NewMessageNotice } from '@/api/operations/dmRoom';
import { recordOf } from '@/api/replies';
import { collections, roomIdOf } from '@/platform/documents/collections';
import { readFromServer } from '@/platform/documents/firestore';
import type { DmRoomDocument, DmRoomRecord } from '@/store/dmRooms/records';
import { actions } from '@/store/dmRooms/slice';
import { openDocuments, withNewTimeStamp } from '@/store/messages/documents';
import { convertFirestoreTimestampToJSTimeStamp } from '@/store/messages/records';
import { loadNewest, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { convertUser, type UserRecord } from '@/store/user/records';
import { inTime } from '@/utils/inTime';

/** From the server only: offline the cache would say "no room" of a pair that has one. */
async function fetchDirectMessageRoomWithMembers(authIds: string[]) {
  const sdk = await openDocuments();
  const conditions = authIds.map((authId) => sdk.where(new sdk.FieldPath('members', authId), '==', true));
  const theirs = sdk.query(sdk.collection(sdk.firestore, collections.directMessageRooms()), ...conditions);
  const rooms = await readFromServer(sdk, theirs);
  // In a room with a further member a stranger would read along.
  return rooms.docs.find((room) => Object.keys(room.get('members')).length === authIds.length);
}

async function createDirectMessageRoom(authIds: string[]) {
  const sdk = await openDocuments();
  const room = sdk.doc(sdk.firestore, collections.directMessageRooms.$id(roomIdOf(authIds)));
  const fields: DmRoomDocument = { members: Object.fromEntries(authIds.map((authId) => [authId, true])) };
  try {
    await sdk.setDoc(room, withNewTimeStamp(sdk, fields));
  } catch (error) {
    // A room is never written twice: the partner may just have been faster.
    const theirs = await fetchDirectMessageRoomWithMembers(authIds);
    if (!theirs) throw error;
    return theirs;
  }
  return readFromServer(sdk, room);
}

const fetchPartner = (authId: string) =>
  create()
    .User.fetchUserInfo(undefined, authId)
    .then(({ data }) => convertUser(data))
    .catch(() => undefined);

/** Stores the room with its members' names and pictures. */
const completeRoom =
  (room: DocumentSnapshot, partner: UserRecord): AppThunk<DmRoomRecord> =>
  (dispatch, getState) => {
    const { user } = getState().user;
    const { id, authId, displayName, thumbnail } = partner;
    const record = {
      id: room.id,
      members: {
        [user.id]: { id: user.id, authId: user.auth_id, displayName: user.display_name, thumbnail: user.image_uri },
        [id]: { id, authId, displayName, thumbnail },
      },
      ...convertFirestoreTimestampToJSTimeStamp(room.data() ?? {}),
      // The room may be open beneath the screen that asks for it.
      messages: getState().entities.directMessageRooms[room.id]?.messages ?? [],
    };
    dispatch(actions.setMessageRooms([record]));
    return record;
  };

/**
 * The room of the signed-in user and this partner, which is made if they have none. Nothing for a partner who can't be
 * had: messages into a room that is made for a deleted account would pass for sent. Rejects when the document store fails.
 */
export const findOrCreateRoom =
  (partnerAuthId: string): AppThunk<Promise<DmRoomRecord | undefined>> =>
  async (dispatch, getState) => {
    const ownAuthId = getState().user.user.auth_id;
    if (!partnerAuthId || !ownAuthId || partnerAuthId === ownAuthId) throw new Error('A room needs two members');
    const authIds = [partnerAuthId, ownAuthId];
    const [known, partner] = await Promise.all([
      fetchDirectMessageRoomWithMembers(authIds),
      fetchPartner(partnerAuthId),
    ]);
    return partner && dispatch(completeRoom(known ?? (await inTime(createDirectMessageRoom(authIds))), partner));
  };

/** Whether the server still has the room; rejects when it can't be reached. */
export async function existsRoom(roomId: string) {
  const sdk = await openDocuments();
  const room = sdk.doc(sdk.firestore, collections.directMessageRooms.$id(roomId));
  return (await readFromServer(sdk, room)).exists();
}

/** Asks for the partner's push message. The messages arrive without it, so nobody waits for it. */
export const notifyNewMessageGroup =
  (notice: NewMessageNotice): AppThunk<Promise<boolean>> =>
  () =>
    succeeds(() => create().DmRoom.notifyNewMessageGroup(notice));

const existsDmRooms = () =>
  loadNewest('DirectMessages/existsDmRooms', async () => {
    const { has_rooms, has_messages } = recordOf((await create().DmRoom.existsDmRooms()).data);
    return actions.setExists({ hasRooms: Boolean(has_rooms), hasMessages: Boolean(has_messages) });
  });

/** For the first page of a list of partners: without the flags an empty one couldn't say why it is empty. */
export const withExistence =
  (firstPage: AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await Promise.all([dispatch(firstPage), dispatch(existsDmRooms())])).every(Boolean);
