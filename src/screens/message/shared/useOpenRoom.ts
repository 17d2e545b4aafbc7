import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useAppSelector } from '@/store/hooks';

/** Gives a function that opens the chat with a partner. */
export function useOpenRoom() {
  const navigation = useAppNavigation();
  const me = useAppSelector(({ user }) => user.user);
  return ({ userId, userAuthId }: { userId: number; userAuthId: string }) => {
    const members = {
      [me.id]: { userId: String(me.id), authId: me.auth_id },
      [userId]: { userId: String(userId), authId: userAuthId },
    };
    navigation.navigate('common', { screen: 'direct-message/room', params: { members } });
  };
}
