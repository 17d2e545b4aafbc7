import { enableNetworkProviderAsync, getCurrentPositionAsync, getForegroundPermissionsAsync } from 'expo-location';
import { alert } from '@/platform/alert';
import { findUser, getCurrentPosition, showAllowLocation } from '@/platform/location';
import { AlertHelper } from '@/utils/AlertHelper';

jest.unmock('@/platform/location');
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: true })),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(async () => null),
  enableNetworkProviderAsync: jest.fn(),
}));
jest.mock('@/platform/alert');

const tokyo = { latitude: 35.68, longitude: 139.77 };

test("only the user's own press opens Android's dialog about accuracy, and waits for its answer", async () => {
  jest.useFakeTimers();
  await getCurrentPosition();
  expect(enableNetworkProviderAsync).not.toHaveBeenCalled();
  expect(getCurrentPositionAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({ mayShowUserSettingsDialog: false }),
  );

  const refusedLate = () => new Promise<void>((_, reject) => setTimeout(() => reject(new Error('refused')), 20_000));
  jest.mocked(enableNetworkProviderAsync).mockImplementation(refusedLate);
  jest.mocked(getCurrentPositionAsync).mockResolvedValue({ coords: tokyo } as never);
  const found = findUser(() => true);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await found).toEqual(tokyo);
});

test('a press waits for a slow first fix, and only a missing permission is called one', async () => {
  jest.useFakeTimers({ now: Date.now() + 60_000 });
  const banner = jest.spyOn(AlertHelper, 'show');
  jest.mocked(enableNetworkProviderAsync).mockResolvedValue();
  const slowly = () => new Promise((resolve) => setTimeout(() => resolve({ coords: tokyo }), 10_000));
  jest.mocked(getCurrentPositionAsync).mockImplementation(slowly as never);
  const [known, found] = [getCurrentPosition(), findUser(() => true), findUser(() => false)];
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await known).toBeNull();
  expect(await found).toEqual(tokyo);
  expect(banner.mock.calls).toEqual([['notification', expect.any(String)]]);

  await showAllowLocation();
  expect(banner).toHaveBeenLastCalledWith('error', expect.any(String));
  expect(alert).not.toHaveBeenCalled();
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: false } as never);
  await showAllowLocation();
  expect(alert).toHaveBeenCalledTimes(1);
});

test("a browser's question that stays open is waited for once, and by whoever presses for the position", async () => {
  jest.useFakeTimers();
  jest.resetModules();
  jest.doMock('@/platform/device', () => ({ isIOS: false, isAndroid: false }));
  const inBrowser = await import('@/platform/location');
  const browser = jest.mocked(await import('expo-location'));
  browser.getForegroundPermissionsAsync.mockResolvedValue({ granted: false } as never);
  let allow = () => {};
  const answer = new Promise((resolve) => (allow = () => resolve({ coords: tokyo })));
  browser.getCurrentPositionAsync.mockReturnValue(answer as never);

  const secondsFor = async (asking: Promise<unknown>) => {
    const start = Date.now();
    const end = asking.then(() => Date.now());
    await jest.advanceTimersByTimeAsync(20_000);
    return Math.round(((await end) - start) / 1000);
  };
  expect(await secondsFor(inBrowser.getCurrentPosition())).toBe(15);
  expect(await secondsFor(inBrowser.getCurrentPosition())).toBe(0);
  expect(await secondsFor(inBrowser.findUser(() => false))).toBe(15);
  const late = inBrowser.whenFound();
  allow();
  expect(await late).toEqual(tokyo);

  // That was for one time, and is over. Only a search puts the question anew.
  await jest.advanceTimersByTimeAsync(20_000);
  browser.getCurrentPositionAsync.mockClear();
  expect(await inBrowser.whenFound()).toBeNull();
  expect(browser.getCurrentPositionAsync).not.toHaveBeenCalled();
  expect(await inBrowser.getCurrentPosition()).toEqual(tokyo);
});
