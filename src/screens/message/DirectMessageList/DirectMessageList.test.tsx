import { act } from '@testing-library/react-native';
import { DirectMessageList } from '@/screens/message/DirectMessageList/DirectMessageList';
import { actions as rooms } from '@/store/dmRoomInfos/slice';
import { actions as totals } from '@/store/userNotification/slice';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

it('loads anew for a message from somebody without a row, and for none that a row tells of', async () => {
  jest.useFakeTimers();
  const { DmRoom } = fakeBackend({
    DmRoom: {
      fetchLatestDmRoomInfos: () => ({ items: [{ user_id: 7, user_auth_id: 'aoi' }] }),
      existsDmRooms: () => ({ has_rooms: true, has_messages: true }),
    },
  });
  const { store, navigation } = renderScreen(<DirectMessageList />, { route: 'direct-message/list' });
  const pause = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await pause();
  expect(DmRoom.fetchLatestDmRoomInfos).toHaveBeenCalledTimes(1);

  act(() => void store.dispatch(totals.setUserNotification({ dmUnreadCount: 1 })));
  act(() => void store.dispatch(rooms.setUnreadCounts([{ id: 7, unreadCount: 1 }])));
  await pause();
  expect(DmRoom.fetchLatestDmRoomInfos).toHaveBeenCalledTimes(1);

  act(() => void store.dispatch(totals.setUserNotification({ dmUnreadCount: 2 })));
  await pause();
  expect(DmRoom.fetchLatestDmRoomInfos).toHaveBeenCalledTimes(2);

  // Covered, it waits for its return: a failure would be told over another screen.
  act(() => navigation.navigate('direct-message/room'));
  act(() => void store.dispatch(totals.setUserNotification({ dmUnreadCount: 3 })));
  await pause();
  expect(DmRoom.fetchLatestDmRoomInfos).toHaveBeenCalledTimes(2);
});
