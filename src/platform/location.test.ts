import { enableNetworkProviderAsync, getCurrentPositionAsync } from 'expo-location';
import { findUser, getCurrentPosition } from '@/platform/location';

jest.unmock('@/platform/location');
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: true }),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(async () => null),
  enableNetworkProviderAsync: jest.fn(),
}));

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
  const found = findUser();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await found).toEqual(tokyo);
});
