/*
 * Checks the campaign screens as a user meets them: rendered with a route, a store and a faked
 * backend, then pressed by their visible text or label. Three tests follow a screen through its
 * requests, and one compares the bus routes with the stops as plain data.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { keltobusStations } from '@/components/map/keltobusStations';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { AppMap } from '@/platform/AppMap';
import { route1, route2, route3 } from '@/screens/campaign/maps/busRoutes';
import { VeloraMapPage } from '@/screens/campaign/maps/VeloraMapPage';
import { UseCoupon } from '@/screens/campaign/UseCoupon';
import { VantrelJorve } from '@/screens/campaign/VantrelJorve/VantrelJorve';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

/**
 * An empty async act lets resolved promises and the state updates they cause run before the next
 * expectation.
 */
const settle = () => act(async () => {});

it('sends one use for two taps, and takes a bare acceptance for a success', async () => {
  const dialog = jest.spyOn(Alert, 'alert');
  const backend = fakeBackend({});
  // The answer is held back, so that the second tap falls while the first request is still open.
  const held = hold(backend.Coupon.consumeCoupon);
  const params = { campaignId: 2, spotId: 7, spotName: '食堂' };
  const { store } = await renderScreen(<UseCoupon />, { route: 'campaign/use-coupon', params });
  fireEvent.press(screen.getByLabelText('クーポンを使う'));
  await settle();
  fireEvent.press(screen.getByLabelText('クーポンを使う'));
  // The answer is an empty object, which has to be enough for the success dialog and for marking
  // spot 7 as used.
  await act(() => held.answer({} as never));
  await settle();

  expect(backend.Coupon.consumeCoupon).toHaveBeenCalledTimes(1);
  expect(dialog.mock.lastCall?.[0]).toBe('クーポンを使用しました');
  expect(store.getState().entities.couponHistories[7]?.used).toBe(true);
});

it('searches a region that settled before the island map had a size, and tells of its failure', async () => {
  const backend = fakeBackend({});
  await renderScreen(<VeloraMapPage />, { route: 'velora/map' });
  // The native map sends no events in a test, so its handlers are called straight from its props.
  const map = screen.UNSAFE_getByType(AppMap).props;
  await act(async () => map.onRegionChangeComplete(map.initialRegion));
  // Without a size there is no visible box to search, so the region must wait.
  expect(backend.Map.searchByRegion).not.toHaveBeenCalled();

  // The layout supplies the size, and the region kept from before must now lead to exactly one
  // search.
  fireEvent(screen.getByTestId('spot-map'), 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } });
  await settle();
  expect(backend.Map.searchByRegion).toHaveBeenCalledTimes(1);
  expect(screen.getByText(Translator.t('alert.accurredError'))).toBeTruthy();
  // A failed search must show the error and not claim that the region is empty.
  expect(screen.queryByText(Translator.t('map.empty'))).toBeNull();
});

it('runs a bus line past every stop', () => {
  const points = [...route1, ...route2, ...route3];
  // The distance is in degrees and is measured to the points of a route, not to the lines between
  // them. 0.0004 of latitude is about 44 metres, so each stop needs a route point about that near.
  const missed = keltobusStations.filter(
    (stop) =>
      !points.some((point) => Math.hypot(point.latitude - stop.latitude, point.longitude - stop.longitude) < 0.0004),
  );
  expect(missed).toEqual([]);
});

it('leaves only the panel blank whose record the district’s document lacks', async () => {
  fakeBackend({
    Vantreljorve: { fetchVantrelJorvePageData: () => ({ family_mersk_spot: { id: 5, name: 'メルスク' } }) },
  });
  const { currentRoute } = await renderScreen(<VantrelJorve />, { route: 'castry-tavrin/vantreljorve/main' });
  await settle();
  // Clears what rendering has logged, so that the next expectation sees the press alone.
  jest.mocked(logEvent).mockClear();
  // This panel has no record in the faked document: pressing its title must log nothing, while the
  // panel with a record still opens spot 5.
  fireEvent.press(screen.getByText('ヴァントレル大阪ジョルヴ周辺施設'));
  expect(logEvent).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('メルスク'));
  expect(currentRoute()).toEqual({ name: 'spot/main', params: { spotId: 5 } });
});
