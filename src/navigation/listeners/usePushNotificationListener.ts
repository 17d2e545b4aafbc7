/*
 * Turns an opened push message into navigation: a direct message leads to its chat room, a
 * playlist message to that playlist in the search tab. The inbox keeps the message until the
 * screens are ready.
 */
import type { LinkNavigation } from '@/components/links/linkNavigation';
import { createInbox, useInbox } from '@/navigation/listeners/inbox';
import { getLaunchingMessage, onMessageOpened, type PushMessage } from '@/platform/push';
import { useAppSelector } from '@/store/hooks';
import type { MyUser } from '@/store/user/records';

const messages = createInbox(getLaunchingMessage, onMessageOpened);

export function usePushNotificationListener(ready: boolean) {
  const user = useAppSelector((state) => state.user.user);
  useInbox(messages, ready, (message, navigation) => navigateByMessage(message, navigation, user));
}

/** The friends tab shows its first screen before the chat opens on top of it. */
const TAB_DELAY = 200;

async function navigateByMessage(
  { data }: PushMessage,
  { navigate }: LinkNavigation,
  user: Pick<MyUser, 'id' | 'auth_id'>,
) {
  // A message without data gives an empty object, so neither branch applies and nothing opens.
  const {
    type,
    sender_id: userId,
    sender_auth_id: authId,
    playlist_id: playlistId,
  } = (data ?? {}) as Record<string, string>;
  if (type === 'direct-message' && userId && authId) {
    // Members are keyed by user id as a string: sender 7 and own id 42 give the keys '7' and '42'.
    const me = String(user.id);
    const members = { [userId]: { userId, authId }, [me]: { userId: me, authId: user.auth_id } };
    // If the tab couldn't be opened, the chat isn't tried either.
    if (!(await navigate('app/share', { screen: 'app/share/main' }))) return;
    setTimeout(() => navigate('common', { screen: 'direct-message/room', params: { members } }), TAB_DELAY);
  }
  if (type === 'playlist' && playlistId) {
    await navigate('app/search', {
      screen: 'playlists/show',
      params: { playlistId: Number(playlistId) },
      initial: false,
    });
  }
}
