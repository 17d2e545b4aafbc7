import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { type LaunchConfiguration, onLaunchAppConfiguration } from '@/app/launchConfiguration';
import { useAppLifeCycleChangeStart } from '@/app/useAppLifeCycleChangeStart';
import { onConnected } from '@/platform/network';

jest.mock('@/app/launchConfiguration', () => ({
  NO_UPDATE: { hasUpdate: false, required: false },
  onLaunchAppConfiguration: jest.fn(),
}));
jest.mock('@/platform/network', () => ({ onConnected: jest.fn(() => () => {}) }));
jest.mock('@/platform/push', () => ({ requestPushPermission: async () => true }));
jest.mock('@/platform/identity/configuration', () => ({ authConfigure: async () => undefined }));

type Answer = Partial<LaunchConfiguration>;

const well: LaunchConfiguration = {
  version: { hasUpdate: false, required: false },
  maintenance: false,
  healthy: true,
  online: true,
};
const offline: LaunchConfiguration = { ...well, maintenance: true, healthy: false, online: false };
const optional = { hasUpdate: true, required: false };
const required = { hasUpdate: true, required: true };

/** The checks that were started, each answered and ended by the test. */
let checks: { tell: (answer: Answer) => void; end: () => void }[];
let changeAppState: (state: string) => void;

beforeEach(() => {
  jest.useFakeTimers();
  checks = [];
  jest
    .mocked(onLaunchAppConfiguration)
    .mockImplementation((tell) => new Promise((resolve) => checks.push({ tell, end: resolve })));
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as (state: string) => void;
    return { remove: () => {} };
  });
});

const start = () => renderHook(() => useAppLifeCycleChangeStart()).result;
const tell = (check: number, answer: Answer) => act(async () => checks[check]?.tell(answer));
const end = async (check: number, result: Answer) => {
  await tell(check, result);
  await act(async () => checks[check]?.end());
};
const leaveAndReturn = () => act(async () => ['inactive', 'background', 'active'].forEach(changeAppState));

it('opens only once the version is known, and lets an optional update wait', async () => {
  const gate = start();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(gate.current.initialized).toBe(false);
  await end(0, { ...well, version: optional });
  expect(gate.current).toMatchObject({ initialized: false, isShowNewVersion: true, isForceUpdate: false });
  await act(async () => gate.current.onPressCloseNewVersion());
  expect(gate.current).toMatchObject({ initialized: true, isShowNewVersion: false });

  await leaveAndReturn();
  await end(1, { ...well, version: optional });
  expect(gate.current.isShowNewVersion).toBe(false);
});

it('opens while the answers are late, and takes them for what they say once they come', async () => {
  const gate = start();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(gate.current).toMatchObject({ initialized: true, isOnline: true, isMaintenance: false });
  await tell(0, { version: optional });
  expect(gate.current.isShowNewVersion).toBe(false);
  await tell(0, { healthy: false });
  expect(gate.current.isMaintenance).toBe(true);

  // Silence changes nothing.
  await leaveAndReturn();
  await end(1, { online: true });
  expect(gate.current.isMaintenance).toBe(true);
  await leaveAndReturn();
  await tell(2, { healthy: true });
  expect(gate.current.isMaintenance).toBe(false);
  await tell(2, { version: required });
  expect(gate.current).toMatchObject({ initialized: true, isShowNewVersion: true, isForceUpdate: true });
});

it('goes by the newest check, however late an older one ends', async () => {
  const gate = start();
  await leaveAndReturn();
  await leaveAndReturn();
  expect(checks).toHaveLength(3);
  await end(2, well);
  await end(1, offline);
  await end(0, offline);
  expect(gate.current).toMatchObject({ initialized: true, isOnline: true, isMaintenance: false });
});

it('opens as soon as the network is back, and knows nothing of the service from the time without', async () => {
  const gate = start();
  await end(0, offline);
  expect(gate.current).toMatchObject({ initialized: true, isOnline: false });
  act(() => void jest.mocked(onConnected).mock.lastCall?.[0]());
  await tell(1, { online: true });
  expect(gate.current).toMatchObject({ isOnline: true, isMaintenance: false });
});

it('opens by itself once the service answers again', async () => {
  const gate = start();
  await end(0, { ...well, healthy: false });
  expect(gate.current.isMaintenance).toBe(true);
  act(() => jest.advanceTimersByTime(30_000));
  await end(1, well);
  expect(gate.current.isMaintenance).toBe(false);
});
