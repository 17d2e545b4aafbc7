/*
 * Runs the search top screen against a fake backend and checks how its two loads repeat: the
 * timeline after a change of prefecture, and the playlist tags after a failure.
 */
import { act, screen } from '@testing-library/react-native';
import { SearchTop } from '@/screens/search/SearchTop/SearchTop';
import { changePrefecture } from '@/store/home/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

it('asks once more for the feed that has not followed to a new prefecture, and then tells', async () => {
  const { Evaluate } = fakeBackend({
    User: { updateUser: () => ({ id: 1, current_region_id: 26 }) },
    Playlist: { fetchHomePlaylists: () => ({ playlists: [{ id: 1 }] }) },
  });
  // Replaces just the first answer; later calls get the backend's usual one.
  Evaluate.fetchVisitedReviews.mockReturnValueOnce({ items: [] });
  const { store } = renderScreen(<SearchTop />, { route: 'app/search/main' });
  // Lets the pending promises of the first load settle before anything is checked.
  await act(async () => {});
  expect(screen.queryByText('Failed to load')).toBeNull();

  await act(() => store.dispatch(changePrefecture(26)));
  expect(Evaluate.fetchVisitedReviews).toHaveBeenCalledTimes(3);
  screen.getByText('Failed to load');
});

it('waits for slow tags, and asks again for those that failed', async () => {
  // Must come before the render, so that the timers the screen starts are fake ones.
  jest.useFakeTimers();
  const { Playlist } = fakeBackend({ Playlist: { fetchPlaylistTags: () => ({ tags: [{ id: 1, name: 'cafe' }] }) } });
  const slow = hold(Playlist.fetchPlaylistTags);
  renderScreen(<SearchTop />, { route: 'app/search/main' });
  // The held request is still open after 20 seconds, and no second one may have been sent.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(Playlist.fetchPlaylistTags).toHaveBeenCalledTimes(1);
  await act(() => slow.fail());
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  screen.getByText('#cafe');
});
