import { useEffect, useState } from 'react';
import type { IMessage } from 'react-native-gifted-chat';
import { logEvent } from '@/platform/analytics';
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

export function useChat(roomId: string, partnerId: number) {
  const dispatch = useAppDispatch();
  const ownAuthId = useAppSelector(({ user }) => user.user.auth_id);
  const records = useAppSelector((state) => roomMessages(state, roomId));
  const [hasEarlier, setHasEarlier] = useState(false);
  const [failed, setFailed] = useState(false);
  const [oneAtATime, earlierLoading] = useOneAtATime();

  useEffect(() => dispatch(listenMessages(roomId, setHasEarlier)), [dispatch, roomId]);

  const loadPreviousMessages = async () => {
    const isLoaded = await dispatch(nextPaginate(roomId, setHasEarlier));
    setFailed(!isLoaded);
    if (!isLoaded) showErrorBanner();
  };

  return {
    user: { _id: ownAuthId },
    messages: records.map(toChatMessage),
    earlier: {
      isAvailable: hasEarlier,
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
