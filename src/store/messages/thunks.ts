import type { FirestoreError } from 'firebase/firestore';
import type { Failure } from '@/api/failure';
import { uploadImage } from '@/api/upload';
import { Translator } from '@/i18n/Translator';
import { collections } from '@/platform/documents/collections';
import type { LocalFile } from '@/platform/formValue';
import { randomUUID } from '@/platform/randomUUID';
import { existsRoom, findOrCreateRoom, notifyNewMessageGroup } from '@/store/dmRooms/thunks';
import { actions } from '@/store/messages/actions';
import { openDocuments, withNewTimeStamp, withUpdateTimeStamp } from '@/store/messages/documents';
import type { DmMessageDocument, MessageContent } from '@/store/messages/records';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { AlertHelper } from '@/utils/AlertHelper';

export const showSendFailure = () => AlertHelper.show('error', 'メッセージの送信に失敗しました');

/**
 * Tells whether the message was stored. No screen waits for that: offline it lasts until the network is back, and the
 * room shows the message meanwhile. So a refusal is told from here.
 */
const sendMessage =
  (roomId: string, content: MessageContent): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { id, auth_id: authId } = getState().user.user;
    const message: DmMessageDocument = { id: randomUUID(), authId, userId: String(id), deleted: false, ...content };
    const path = collections.directMessageRooms(roomId).messages();
    return openDocuments()
      .then((sdk) => sdk.addDoc(sdk.collection(sdk.firestore, path), withNewTimeStamp(sdk, message)))
      .then(
        () => true,
        (error) => {
          // Firestore has repeated a write whose answer was lost: the message is there.
          if (error?.code === 'already-exists') return true;
          dispatch(showSendFailure);
          return false;
        },
      );
  };

/** Asks for the partner's push message if one of the messages has been stored, once that is known of all. */
export const notifyOnceStored =
  (
    roomId: string,
    partnerId: number,
    message: string,
    messages: readonly Promise<boolean>[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const stored = await Promise.all(messages);
    if (stored.some(Boolean)) dispatch(notifyNewMessageGroup({ room_id: roomId, target_user_id: partnerId, message }));
  };

/**
 * Sends each as a message, in their order, and one notice for all: with the text, if one of them is a text. Tells whether
 * all of them were stored, however late that is.
 */
export const sendToRoom =
  (roomId: string, partnerId: number, contents: readonly MessageContent[]): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const messages = contents.map((content) => dispatch(sendMessage(roomId, content)));
    const notice = contents.find(({ text }) => text)?.text ?? Translator.t('share.dm.spotHasBeenShared');
    dispatch(notifyOnceStored(roomId, partnerId, notice, messages));
    return (await Promise.all(messages)).every(Boolean);
  };

/**
 * The same from outside a room, which is found or created first. The server is asked even for a known room: out of its
 * reach the messages would wait unseen, be called sent, and be lost when the app closes. After a failure nothing was sent;
 * "refused" is about this partner, whose account may be gone.
 */
export const sendToPartner =
  (partner: { id: number; authId: string }, contents: readonly MessageContent[]): AppThunk<Promise<'sent' | Failure>> =>
  async (dispatch, getState) => {
    try {
      const known = getState().entities.dmRoomInfos[partner.id]?.roomId;
      const roomId =
        known && (await existsRoom(known)) ? known : (await dispatch(findOrCreateRoom(partner.authId)))?.id;
      if (!roomId) return 'refused';
      dispatch(sendToRoom(roomId, partner.id, contents));
      return 'sent';
    } catch (error) {
      return (error as Partial<FirestoreError>).code === 'permission-denied' ? 'refused' : 'failed';
    }
  };

/** Ends with the upload; `stored` tells of the message. False: it could not be uploaded. */
export const sendMessageImage =
  (roomId: string, photo: LocalFile): AppThunk<Promise<false | { stored: Promise<boolean> }>> =>
  async (dispatch) => {
    try {
      const file = { ...photo, type: 'application/octet-stream' };
      const { uri } = await uploadImage('/api/private/dm_rooms/upload_image', file, { room_id: roomId });
      return { stored: dispatch(sendMessage(roomId, { roomId, image: uri })) };
    } catch {
      return false;
    }
  };

export const deleteMessage =
  (roomId: string, id: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    succeeds(async () => {
      const sdk = await openDocuments();
      const message = sdk.doc(sdk.firestore, collections.directMessageRooms(roomId).messages.$id(id));
      await sdk.updateDoc(message, withUpdateTimeStamp(sdk, { deleted: true }));
      dispatch(actions.removeMessages({ roomId, ids: [id] }));
    });
