import type { QueryDocumentSnapshot, QuerySnapshot } from 'firebase/firestore';
import { collections } from '@/platform/documents/collections';
import { listen, loadFirestore, readFromServer, type FirestoreSdk } from '@/platform/documents/firestore';
import { MESSAGE_UNIT_LENGTH } from '@/store/entities/entitiesReducer';
import { actions } from '@/store/messages/actions';
import { addedInFront, followResult, writtenSince, type LiveList } from '@/store/messages/liveList';
import { convertMessage, type DmMessageRecord } from '@/store/messages/records';
import { roomMessages } from '@/store/messages/selectors';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

interface MessagePaginator extends Omit<LiveList<QueryDocumentSnapshot>, 'messages'> {
  roomId: string;
  end: () => void;
}

/** The paging state of the one room that is listened to. */
let paginator: MessagePaginator | undefined;

const newestOf = ({ firestore, collection, query, where, orderBy, limit }: FirestoreSdk, roomId: string) =>
  query(
    collection(firestore, collections.directMessageRooms(roomId).messages()),
    where('deleted', '==', false),
    orderBy('updatedAt', 'desc'),
    limit(MESSAGE_UNIT_LENGTH),
  );

const convertResult = (result: QuerySnapshot) => ({
  messages: result.docs.map(convertMessage),
  removedIds: result.docChanges().flatMap(({ type, doc }) => (type === 'removed' ? convertMessage(doc).id : [])),
  cursor: result.docs.at(-1),
  fromCache: result.metadata.fromCache,
});

/**
 * Keeps the room's list current, in place of any other room's. The function that it gives ends this, and empties the
 * list. `onEarlier` hears whether there is an older page to ask for, once that is known; `onWritten` what anybody writes
 * from now on.
 */
export const listenMessages =
  (
    roomId: string,
    onEarlier: (hasEarlier: boolean) => void,
    onWritten: (messages: DmMessageRecord[]) => void,
  ): AppThunk<() => void> =>
  (dispatch, getState) => {
    const onResult = (result: QuerySnapshot) => {
      if (paginator !== own) return;
      const before = roomMessages(getState(), roomId);
      const list = { ...own, messages: before };
      const { messages, ...place } = followResult(list, convertResult(result));
      const written = writtenSince(list, messages);
      Object.assign(own, place);
      const added = addedInFront(before, messages);
      if (!added) dispatch(actions.setMessages(roomId, messages));
      else if (added.length > 0) dispatch(actions.prependMessages(roomId, added));
      if (own.cursor || own.completeUntil !== undefined) onEarlier(!!own.cursor);
      if (written.length > 0) onWritten(written);
    };

    paginator?.end();
    // Without `includeMetadataChanges` Firestore wouldn't tell when the server confirms what came from its cache.
    const stop = listen((sdk) => newestOf(sdk, roomId), onResult, { includeMetadataChanges: true });
    const own: MessagePaginator = {
      roomId,
      end() {
        stop();
        if (paginator !== own) return;
        dispatch(actions.setMessages(roomId, []));
        paginator = undefined;
      },
    };
    paginator = own;
    return own.end;
  };

/** Adds the next older page to the list. False tells of a failure. */
export const nextPaginate =
  (roomId: string, onEarlier: (hasEarlier: boolean) => void): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    succeeds(async () => {
      const own = paginator;
      const cursor = own?.cursor;
      if (own?.roomId !== roomId || !cursor) return;
      const sdk = await loadFirestore();
      const older = sdk.query(newestOf(sdk, roomId), sdk.startAfter(cursor));
      // Offline the cache would answer with an empty page, as if the conversation began here.
      const { docs } = await readFromServer(sdk, older);
      if (paginator !== own || own.cursor !== cursor) return;
      own.cursor = docs[MESSAGE_UNIT_LENGTH - 1];
      dispatch(actions.appendMessages(roomId, docs.map(convertMessage)));
      onEarlier(!!own.cursor);
    });
