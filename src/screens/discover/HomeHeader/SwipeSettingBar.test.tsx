import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Translator } from '@/i18n/Translator';
import { findUser, showAllowLocation } from '@/platform/location';
import { SwipeSettingBar } from '@/screens/discover/HomeHeader/SwipeSettingBar';
import { actions as discovery } from '@/store/discovery/slice';
import { genres } from '@/store/masters/slice';
import { renderScreen } from '@/testing/renderScreen';

let app: ReturnType<typeof renderScreen>;
beforeEach(() => {
  Translator.locale = 'en';
  app = renderScreen(<SwipeSettingBar currentIndex={2} />);
});

const press = (name: RegExp) => act(async () => void fireEvent.press(screen.getByRole('tab', { name })));
const shownFeed = () => app.store.getState().discovery.basic.searchType;

test('the chosen feed tells its conditions, and a tap on it leads to them', async () => {
  const genre = { id: 1, name: 'Sushi' } as Parameters<typeof genres.actions.setRecords>[0][number];
  act(() => {
    app.store.dispatch(genres.actions.setRecords([genre, { ...genre, id: 2, name: 'Parks' }]));
    app.store.dispatch(discovery.recommend.setGenres([1, 2]));
    app.store.dispatch(discovery.recommend.confirm());
  });
  await press(/^Popular,Sushi,Parks$/);
  expect(app.currentRoute().name).toBe('app/settings/swipe-setting');
  expect(shownFeed()).toBe('recommend');
});

test('near places need a position', async () => {
  await press(/^Near$/);
  expect(showAllowLocation).toHaveBeenCalled();
  expect(shownFeed()).toBe('recommend');

  jest.mocked(findUser).mockResolvedValue({ latitude: 35, longitude: 139 });
  await press(/^Near$/);
  expect(shownFeed()).toBe('geometry');
  screen.getByRole('tab', { name: '30km', selected: true });
});

test('a position that is found late does not undo a later choice', async () => {
  let find = (_: { latitude: number; longitude: number }) => {};
  jest.mocked(findUser).mockReturnValue(new Promise((resolve) => (find = resolve)));
  await press(/^Near$/);
  await press(/^Tokyo$/);
  await act(async () => find({ latitude: 35, longitude: 139 }));
  expect(shownFeed()).toBe('current_region');
});

test('a second choice before the next deck is drawn drops none of its cards', async () => {
  const cards = [1, 2, 3].map((id) => ({ id }) as DiscoveryItem);
  for (const feed of [discovery.recommend, discovery.currentRegion])
    act(() => void app.store.dispatch(feed.addItems(cards)));
  await press(/^Tokyo$/);
  await press(/^Popular$/);
  const { recommend, currentRegion } = app.store.getState().discovery;
  expect([recommend, currentRegion].map(({ result }) => result.items.length)).toEqual([1, 3]);
});
