// No test reports to a service or knows where the device is. Tests read and steer both with `jest.mocked`.
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn(), logScreenView: jest.fn(), setUserId: jest.fn() }));
jest.mock('@/platform/location', () => ({
  asksAhead: true,
  findUser: jest.fn(async () => null),
  getCurrentPosition: jest.fn(async () => null),
  hasLocationPermission: jest.fn(async () => false),
  requestLocationPermission: jest.fn(async () => {}),
  showAllowLocation: jest.fn(),
  whenFound: jest.fn(async () => null),
}));

// A screen's first render loads half of React Native, which takes its time on a busy machine.
jest.setTimeout(30_000);
