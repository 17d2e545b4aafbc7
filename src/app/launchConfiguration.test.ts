import axios from 'axios';
import { type LaunchConfiguration, onLaunchAppConfiguration } from '@/app/launchConfiguration';
import * as device from '@/platform/device';
import { isConnected } from '@/platform/network';
import { fakeBackend } from '@/testing/fakeBackend';

const healthcheck = jest.fn();
const checkVersion = jest.fn();
jest.mock('@/platform/device', () => ({ __esModule: true, ...jest.requireActual('@/platform/device') }));
jest.mock('@/platform/network', () => ({ isConnected: jest.fn() }));

const none = { hasUpdate: false, required: false };
const never = new Promise(() => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  fakeBackend({
    Monitor: { healthcheck },
    Version: { checkVersionIOS: checkVersion, checkVersionAndroid: checkVersion },
  });
  healthcheck.mockReset().mockResolvedValue({});
  checkVersion.mockReset().mockResolvedValue({ status: 1 });
  jest.mocked(isConnected).mockReset().mockResolvedValue(true);
  jest
    .spyOn(axios, 'get')
    .mockReset()
    .mockResolvedValue({ data: { status: 0 } });
});

/** What has been told by the end of the check. */
async function launch() {
  const told: Partial<LaunchConfiguration> = {};
  onLaunchAppConfiguration((answer) => Object.assign(told, answer));
  await jest.runAllTimersAsync();
  return told;
}

it.each([
  [2, { hasUpdate: true, required: false }],
  [3, { hasUpdate: true, required: true }],
  [undefined, none],
])('reads the version status %s', async (status, version) => {
  checkVersion.mockResolvedValue({ status });
  expect(await launch()).toEqual({ version, maintenance: false, healthy: true, online: true });
});

it('asks for no update where the app comes from no store', async () => {
  jest.replaceProperty(device, 'comesFromStore', false);
  checkVersion.mockResolvedValue({ status: 3 });
  expect(await launch()).toMatchObject({ version: none, healthy: true });
  jest.restoreAllMocks();
});

it('finds the service well when all but the network and the service fail', async () => {
  checkVersion.mockRejectedValue(new Error());
  jest.mocked(axios.get).mockResolvedValue({ data: '<html>' });
  healthcheck.mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  expect(await launch()).toEqual({ version: none, maintenance: false, healthy: true, online: true });
});

it('tells of a service that is down after four failures, and of none that is silent', async () => {
  for (const request of [checkVersion, jest.mocked(axios.get)]) request.mockReset().mockReturnValue(never);
  healthcheck.mockRejectedValue(new Error());
  expect(await launch()).toEqual({ healthy: false, online: true });
  expect(healthcheck).toHaveBeenCalledTimes(4);

  healthcheck.mockReturnValue(never);
  expect(await launch()).toEqual({ online: true });
});

it('asks nobody without a network, and blames no service for one that has gone meanwhile', async () => {
  jest.mocked(isConnected).mockResolvedValue(false);
  expect(await launch()).toMatchObject({ online: false });
  expect(healthcheck).not.toHaveBeenCalled();

  jest.mocked(isConnected).mockResolvedValueOnce(true);
  healthcheck.mockRejectedValue(new Error());
  expect(await launch()).toMatchObject({ healthy: false, online: false });
});

it('finds the network that an Android phone gives back a moment after the return', async () => {
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  expect(await launch()).toMatchObject({ healthy: true, online: true });
});
