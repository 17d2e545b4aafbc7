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
