import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { IMessage } from 'react-native-gifted-chat';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { announce } from '@/platform/announce';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { listenMessages, nextPaginate } from '@/store/messages/listening';
import type { DmMessageRecord } from '@/store/messages/records';
import { roomMessages } from '@/store/messages/selectors';
import { deleteMessage, sendToRoom } from '@/store/messages/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** What the list needs for sides and days. The bubble draws from the record, which seldom changes. */
export type ChatMessage = IMessage & { record: DmMessageRecord };

/** Senders go by authentication id: that is the one which the store doesn't let anybody forge. */
const toChatMessage = (record: DmMessageRecord): ChatMessage => ({
  _id: record.id,
  text: record.text ?? '',
  createdAt: record.createdAt,
  user: { _id: record.authId },
  record,
});

/** As the list of conversations tells of it. */
const wordsOf = ({ text, image }: DmMessageRecord) =>
  text || Translator.t(image ? 'share.dm.photoHasBeenSent' : 'share.dm.spotHasBeenShared');

export function useChat(roomId: string, partnerId: number) {
  const dispatch = useAppDispatch();
  const ownAuthId = useAppSelector(({ user }) => user.user.auth_id);
  const records = useAppSelector((state) => roomMessages(state, roomId));
  const [hasEarlier, setHasEarlier] = useState<boolean>();
  const [failed, setFailed] = useState(false);
  const [oneAtATime, earlierLoading] = useOneAtATime();

  const isFocused = useIsFocused();
  const readOut = useEffectEvent((written: DmMessageRecord[]) => {
    const partners = isFocused ? written.filter(({ authId }) => authId !== ownAuthId) : [];
    for (const message of partners) announce(wordsOf(message));
  });
  useEffect(() => dispatch(listenMessages(roomId, setHasEarlier, (written) => readOut(written))), [dispatch, roomId]);

  const loadPreviousMessages = async () => {
    const isLoaded = await dispatch(nextPaginate(roomId, setHasEarlier));
    setFailed(!isLoaded);
    if (!isLoaded) showErrorBanner();
  };

  return {
    user: { _id: ownAuthId },
    messages: records.map(toChatMessage),
    isLoading: hasEarlier === undefined && records.length === 0,
    /** The id of the newest message that this device has sent and the server not yet confirmed. */
    sentId: records.find(({ authId, confirmedAt }) => authId === ownAuthId && !confirmedAt)?.id,
    earlier: {
      isAvailable: !!hasEarlier,
      isLoading: earlierLoading,
      failed,
      onPress: () => void oneAtATime(loadPreviousMessages),
    },
    sendChatMessage(text: string) {
      logEvent('send_message', { type: 'text' });
      return dispatch(sendToRoom(roomId, partnerId, [{ roomId, text }]));
    },
    async deleteChatMessage(id: string) {
      logEvent('delete_message');
      if (!(await dispatch(deleteMessage(roomId, id)))) showErrorBanner();
    },
  };
}
