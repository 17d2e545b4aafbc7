/*
 * Tests the notice screen together with its links and the store. Backend calls are held open and
 * answered by hand, which lets each test decide whether an answer arrives before or after the user
 * has moved on. The cases cover which markup becomes a link, a slow link that must not pull the
 * user back, and a late list that must not undo a read mark.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { NotificationDetail } from '@/screens/settings/Notifications/NotificationDetail';
import { NoticeAction } from '@/store/notices/NoticeAction';
import { actions } from '@/store/notices/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';
import { PILVO_WEB } from '@/utils/urls';

const route = 'app/settings/notifications/detail';
const notice = { id: 1, title: 'Title', overview: '', date: '', message: '', checked: false };

it('makes links of whole markup only', () => {
  // Three near misses that have to stay plain text: an id with a letter in it, a `url` tag with
  // nothing after the colon, and round brackets that span two lines.
  const broken = '[spot:7a](x) [url:](y) [playlist:1](two\nlines)';
  // "Time: now" has a colon of its own: only the first colon ends the tag, so the rest of the text
  // has to survive whole.
  const message = `[url](https://a.example) [url:Time: now](https://b.example) [playlist:12](List) [spot:7](Café) ${broken}`;
  const { currentRoute } = renderScreen(<NotificationDetail />, {
    route,
    params: { notice: { ...notice, message, checked: true } },
  });
  expect(screen.getByText(`https://a.example Time: now List Café ${broken}`)).toBeTruthy();
  fireEvent.press(screen.getByRole('link', { name: 'Café' }));
  expect(currentRoute()).toEqual({ name: 'spot/main', params: { spotId: 7 } });
});

it('leaves who has gone on from a slow link where they are', async () => {
  const { Spot } = fakeBackend();
  const openURL = jest.spyOn(Linking, 'openURL');
  const message = `[url:Café](${PILVO_WEB}/spots/abc)`;
  const { navigation, currentRoute } = renderScreen(<NotificationDetail />, {
    route,
    params: { notice: { ...notice, message, checked: true } },
  });
  const pressAndGoOn = () => {
    // The lookup must be held before the press, or it could be answered before the user has
    // navigated away.
    const lookUp = hold(Spot.fetchSpot);
    fireEvent.press(screen.getByRole('link', { name: 'Café' }));
    act(() => navigation.navigate('spot/review'));
    return lookUp;
  };

  const found = pressAndGoOn();
  await act(() => found.answer({ id: 7 }));
  expect(currentRoute().name).toBe('spot/review');

  act(() => navigation.goBack());
  const failed = pressAndGoOn();
  await act(() => failed.fail());
  expect(openURL).not.toHaveBeenCalled();

  // The counterpart to the two cases above: here the user stays, so the same answer must lead to
  // the spot. Without it, a link that never opens anything would pass too.
  act(() => navigation.goBack());
  const awaited = hold(Spot.fetchSpot);
  fireEvent.press(screen.getByRole('link', { name: 'Café' }));
  await act(() => awaited.answer({ id: 7 }));
  expect(currentRoute()).toEqual({ name: 'spot/main', params: { spotId: 7 } });
});

it('keeps a notice read when a list from before arrives', async () => {
  const { Notice } = fakeBackend({
    Notice: { readNotice: () => ({ everyone_unread_count: 0, personal_unread_count: 0 }) },
  });
  // This request starts before the screen marks the notice as read, so its answer still carries
  // `checked: false`.
  const earlier = hold(Notice.fetchEveryoneNotices);
  const store = testStore(actions.fetchEveryoneNotices({ notices: [notice], unread_count: 1 }));
  new NoticeAction(store.dispatch).fetchEveryoneNotices();
  renderScreen(<NotificationDetail />, { route, params: { notice }, store });
  // Lets the read request sent on mount settle first, so that the old list is really the last to
  // arrive.
  await act(async () => {});
  await act(() => earlier.answer({ items: [notice], unread_count: 1 }));
  expect(store.getState().notices).toMatchObject({ allUserNotices: [{ checked: true }], hasNewMessage: false });
});
