import axios from 'axios';
import { onLaunchAppConfiguration } from '@/app/launchConfiguration';
import { isConnected } from '@/platform/network';

const mockHealthcheck = jest.fn();
const mockCheckVersion = jest.fn();
jest.mock('@/api/client', () => ({
  create: () => ({
    Monitor: { healthcheck: mockHealthcheck },
    Version: { checkVersionIOS: mockCheckVersion, checkVersionAndroid: mockCheckVersion },
  }),
}));
jest.mock('@/platform/analytics', () => ({ logEvent: () => {} }));
jest.mock('@/platform/network', () => ({ isConnected: jest.fn() }));
jest.mock('axios');

const none = { hasUpdate: false, required: false };

beforeEach(() => {
  jest.useFakeTimers();
  mockHealthcheck.mockReset().mockResolvedValue({});
  mockCheckVersion.mockReset().mockResolvedValue({ data: { status: 1 } });
  jest.mocked(isConnected).mockReset().mockResolvedValue(true);
  jest
    .mocked(axios.get)
    .mockReset()
    .mockResolvedValue({ data: { status: 0 } });
});

async function launch() {
  const result = onLaunchAppConfiguration();
  await jest.runAllTimersAsync();
  return result;
}

it.each([
  [2, { hasUpdate: true, required: false }],
  [3, { hasUpdate: true, required: true }],
  [undefined, none],
])('reads the version status %s', async (status, version) => {
  mockCheckVersion.mockResolvedValue({ data: { status } });
  expect(await launch()).toEqual({ version, maintenance: false, healthy: true, online: true });
});

it('starts when all but the network and the service fail', async () => {
  mockCheckVersion.mockRejectedValue(new Error());
  jest.mocked(axios.get).mockResolvedValue({ data: '<html>' });
  mockHealthcheck.mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  expect(await launch()).toEqual({ version: none, maintenance: false, healthy: true, online: true });
});

it('gives up on the service after four attempts, and asks no document while offline', async () => {
  jest.mocked(isConnected).mockResolvedValue(false);
  mockHealthcheck.mockRejectedValue(new Error());
  expect(await launch()).toEqual({ version: none, maintenance: true, healthy: false, online: false });
  expect(mockHealthcheck).toHaveBeenCalledTimes(4);
  expect(axios.get).not.toHaveBeenCalled();
});
