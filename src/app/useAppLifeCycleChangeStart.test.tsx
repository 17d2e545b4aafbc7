import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { type LaunchConfiguration, onLaunchAppConfiguration } from '@/app/launchConfiguration';
import { useAppLifeCycleChangeStart } from '@/app/useAppLifeCycleChangeStart';
import { onConnected } from '@/platform/network';

jest.mock('@/app/launchConfiguration', () => ({ onLaunchAppConfiguration: jest.fn() }));
jest.mock('@/platform/network', () => ({ onConnected: jest.fn(() => () => {}) }));
jest.mock('@/platform/push', () => ({ requestPushPermission: async () => true }));
jest.mock('@/platform/identity/configuration', () => ({ authConfigure: async () => undefined }));

const well: LaunchConfiguration = {
  version: { hasUpdate: false, required: false },
  maintenance: false,
  healthy: true,
  online: true,
};
const offline: LaunchConfiguration = { ...well, maintenance: true, healthy: false, online: false };

/** The checks that were started, each ended by the test. */
let checks: ((result: LaunchConfiguration) => void)[];
let changeAppState: (state: string) => void;

beforeEach(() => {
  checks = [];
  jest.mocked(onLaunchAppConfiguration).mockImplementation(() => new Promise((resolve) => checks.push(resolve)));
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as (state: string) => void;
    return { remove: () => {} };
  });
});

const start = () => renderHook(() => useAppLifeCycleChangeStart()).result;
const end = (check: number, result: LaunchConfiguration) => act(async () => checks[check]?.(result));
const leaveAndReturn = () => act(async () => ['inactive', 'background', 'active'].forEach(changeAppState));

it('opens only once the version is known, and lets an optional update wait', async () => {
  const gate = start();
  expect(gate.current.initialized).toBe(false);
  await end(0, { ...well, version: { hasUpdate: true, required: false } });
  expect(gate.current).toMatchObject({ initialized: false, isShowNewVersion: true, isForceUpdate: false });
  await act(async () => gate.current.onPressCloseNewVersion());
  expect(gate.current).toMatchObject({ initialized: true, isShowNewVersion: false });

  await leaveAndReturn();
  await end(1, { ...well, version: { hasUpdate: true, required: false } });
  expect(gate.current.isShowNewVersion).toBe(false);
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

it('checks again with a new connection, and demands a required update then too', async () => {
  const gate = start();
  await end(0, offline);
  expect(gate.current).toMatchObject({ initialized: true, isOnline: false });
  act(() => void jest.mocked(onConnected).mock.lastCall?.[0]());
  await end(1, { ...well, version: { hasUpdate: true, required: true } });
  expect(gate.current).toMatchObject({ isOnline: true, isShowNewVersion: true, isForceUpdate: true });
});

it('opens by itself once the service answers again', async () => {
  jest.useFakeTimers();
  const gate = start();
  await end(0, { ...well, healthy: false });
  expect(gate.current.isMaintenance).toBe(true);
  act(() => jest.advanceTimersByTime(30_000));
  await end(1, well);
  expect(gate.current.isMaintenance).toBe(false);
  jest.useRealTimers();
});
