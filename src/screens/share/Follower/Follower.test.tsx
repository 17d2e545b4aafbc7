import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { alert } from '@/platform/alert';
import { Follower } from '@/screens/share/Follower/Follower';
import * as openUser from '@/screens/share/parts/useOpenUser';
import { useSearchedList } from '@/screens/share/parts/useSearchedList';
import { followChanged } from '@/store/share/followChanges';
import { actions } from '@/store/share/slice';
import { ShareType } from '@/store/user/records';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('@/platform/alert');

const Tab = () => <Follower {...useSearchedList('follower')} />;
const people = (...names: string[]) => ({ users: names.map((display_name, id) => ({ id: id + 1, display_name })) });
const pause = () => act(() => jest.advanceTimersByTimeAsync(400));

async function open() {
  const { Follow } = fakeBackend({
    Follow: { searchFollowers: () => people('Aoi', 'Ken'), follow: () => ({ result: 0 }) },
  });
  const { store } = renderScreen(<Tab />, { route: 'app/share/main' });
  await pause();
  return { Follow, store, type: (text: string) => act(() => void store.dispatch(actions.setSearchText(text))) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows nobody of a former text: not an answer that comes during typing, nor the list after a failed search', async () => {
  const { Follow, type } = await open();
  const [first, second] = [hold(Follow.searchFollowers), hold(Follow.searchFollowers)];
  type('m');
  await pause();
  type('mx');
  await act(() => first.answer(people('Mia')));
  expect(screen.queryByText('Mia')).toBeNull();

  await pause();
  expect(screen.getByText('Aoi')).toBeTruthy();
  await act(() => second.fail());
  expect(screen.getByText('Error occurred')).toBeTruthy();
  expect(screen.queryByText(/Aoi|No matches/)).toBeNull();
});

it('lists a search from its top; a change, or a text taken back, leaves the list as long and where it stands', async () => {
  const { Follow, type, store } = await open();
  const firstPage = { ...people('Aoi'), next_page: 2 };
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  /** What is asked for before the first answer. So short a list then asks for its second page by itself. */
  const askedAfter = async (change: () => void) => {
    Follow.searchFollowers.mockClear();
    const first = hold(Follow.searchFollowers);
    change();
    await pause();
    const asked = Follow.searchFollowers.mock.calls.map(([page, { keyword }]) => `${keyword} ${page}`);
    await act(() => first.answer(firstPage));
    return asked;
  };
  const reload = () => act(() => void store.dispatch(followChanged('follower')));
  expect(await askedAfter(reload)).toEqual([' 1']);
  expect(await askedAfter(reload)).toEqual([' 1', ' 2']);

  const overtaken = hold(Follow.searchFollowers);
  type('m');
  await pause();
  type('');
  await act(() => overtaken.answer(firstPage));
  expect(await askedAfter(() => {})).toEqual([' 1', ' 2']);
  expect(scrollTo).not.toHaveBeenCalled();

  expect(await askedAfter(() => type('m'))).toEqual(['m 1']);
  expect(scrollTo).toHaveBeenCalled();
});

it('sends a double tap on "follow" once, and redraws only that card', async () => {
  const drawn = jest.spyOn(openUser, 'useOpenUser');
  const { Follow } = await open();
  drawn.mockClear();

  const button = screen.getAllByText('Follow')[1]!;
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(Follow.follow.mock.calls).toEqual([[{ user_id: 2 }]]);
  expect(screen.getByText('Following')).toBeTruthy();
  expect(drawn.mock.calls.map(([, user]) => user.id)).toEqual([2]);
});

it.each([
  ['opens the page of somebody who has accepted by now', true, 'user-page'],
  ['says that the request still waits', false, 'app/share/main'],
])('a press on a pending card %s', async (_, is_following, route) => {
  const aoi = { id: 1, display_name: 'Aoi', share_type: ShareType.onlyFriend, is_requesting: true };
  fakeBackend({
    Follow: { searchFollowers: () => ({ users: [aoi] }) },
    User: { fetchUserInfo: () => ({ ...aoi, is_following, is_requesting: !is_following }) },
  });
  const { currentRoute } = renderScreen(<Tab />, { route: 'app/share/main' });
  await pause();
  await act(async () => fireEvent.press(screen.getByText('Aoi')));
  expect(currentRoute().name).toBe(route);
  expect(alert).toHaveBeenCalledTimes(is_following ? 0 : 1);
});

it('opens whom the last press was for, whatever is asked of the one before', async () => {
  const pending = ['Aoi', 'Ren'].map((display_name, index) => ({ id: index + 1, display_name, is_requesting: true }));
  const { User } = fakeBackend({ Follow: { searchFollowers: () => ({ users: pending }) } });
  const { currentRoute } = renderScreen(<Tab />, { route: 'app/share/main' });
  await pause();
  const asked = pending.map(({ display_name }) => {
    const held = hold(User.fetchUserInfo);
    fireEvent.press(screen.getByText(display_name));
    return held;
  });
  for (const [index, held] of asked.entries()) await act(() => held.answer({ ...pending[index], is_following: true }));
  expect(currentRoute()).toMatchObject({ name: 'user-page', params: { userId: 2 } });
});

it('opens nobody late once another card has opened', async () => {
  const pending = { id: 1, display_name: 'Aoi', is_requesting: true };
  const friend = { id: 2, display_name: 'Ken', is_following: true };
  const { User } = fakeBackend({ Follow: { searchFollowers: () => ({ users: [pending, friend] }) } });
  const { currentRoute, navigation } = renderScreen(<Tab />, { route: 'app/share/main' });
  await pause();
  const held = hold(User.fetchUserInfo);
  fireEvent.press(screen.getByText('Aoi'));
  fireEvent.press(screen.getByText('Ken'));
  expect(currentRoute().params).toMatchObject({ userId: 2 });
  act(() => navigation.goBack());
  await act(() => held.answer({ ...pending, is_following: true }));
  expect(currentRoute().name).toBe('app/share/main');
});
