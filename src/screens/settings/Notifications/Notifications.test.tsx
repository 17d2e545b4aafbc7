import { act, fireEvent, screen } from '@testing-library/react-native';
import { NotificationDetail } from '@/screens/settings/Notifications/NotificationDetail';
import { NoticeAction } from '@/store/notices/NoticeAction';
import { actions } from '@/store/notices/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const route = 'app/settings/notifications/detail';
const notice = { id: 1, title: 'Title', overview: '', date: '', message: '', checked: false };

it('makes links of whole markup only', () => {
  const broken = '[spot:7a](x) [url:](y) [playlist:1](two\nlines)';
  const message = `[url](https://a.example) [url:Time: now](https://b.example) [playlist:12](List) [spot:7](Café) ${broken}`;
  const { currentRoute } = renderScreen(<NotificationDetail />, {
    route,
    params: { notice: { ...notice, message, checked: true } },
  });
  expect(screen.getByText(`https://a.example Time: now List Café ${broken}`)).toBeTruthy();
  fireEvent.press(screen.getByRole('link', { name: 'Café' }));
  expect(currentRoute()).toEqual({ name: 'spot/main', params: { spotId: 7 } });
});

it('keeps a notice read when a list from before arrives', async () => {
  const { Notice } = fakeBackend({
    Notice: { readNotice: () => ({ everyone_unread_count: 0, personal_unread_count: 0 }) },
  });
  const earlier = hold(Notice.fetchEveryoneNotices);
  const store = testStore(actions.fetchEveryoneNotices({ notices: [notice], unread_count: 1 }));
  new NoticeAction(store.dispatch).fetchEveryoneNotices();
  renderScreen(<NotificationDetail />, { route, params: { notice }, store });
  await act(async () => {});
  await act(() => earlier.answer({ items: [notice], unread_count: 1 }));
  expect(store.getState().notices).toMatchObject({ allUserNotices: [{ checked: true }], hasNewMessage: false });
});
