import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { HomeModals } from '@/screens/discover/HomeModals/HomeModals';
import { actions as appParam } from '@/store/appParam/slice';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { actions as user } from '@/store/user/slice';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

jest.useFakeTimers();

const clearNews = jest.fn();

const start = (...before: Parameters<typeof testStore>) =>
  renderScreen(<HomeModals currentIndex={0} />, { store: testStore(...before) }).store;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = async (...[key]: Parameters<typeof Translator.t>) => {
  fireEvent.press(screen.getByText(Translator.t(key)));
  await pass(1000);
};
const modals = () =>
  jest
    .mocked(logEvent)
    .mock.calls.flatMap(([event, params]) => (event === 'modal' ? `${params?.name} ${params?.action}` : []));

const seen = appParam.setIsShownTutorial(true);
const message = user.setSpecialNotification(true);
const adoptedSpot = user.setNewOfficialized({ new_officialized: true });

beforeEach(() => {
  jest.clearAllMocks();
  clearNews.mockResolvedValue({});
  fakeBackend({ User: { offNewOfficialized: clearNews, offSpNotification: clearNews } });
});

test('tells one thing after the other, and news only once though the backend keeps it', async () => {
  clearNews.mockRejectedValue(new Error('offline'));
  const store = start(message, adoptedSpot);
  await pass(1000);
  await press('tutorial.page1.detail');
  await press('tutorial.page2.next');
  await press('tutorial.page3.bottomButton');
  await press('general.btn.close');
  expect(modals()).toEqual([
    'tutorial open',
    'tutorial close',
    'notification open',
    'notification close',
    'quickguide open',
  ]);
  await press('home.quickGuideModal.doNotShowAgain');
  expect(store.getState()).toMatchObject({
    appParam: { isShownTutorial: true, quickGuideEnabled: false },
    appTmpParam: { isShowQuickGuide: false, isReadyHalfModal: true },
  });
  expect(modals()).toHaveLength(6);
});

test('news that comes later is told, after news that was cleared', async () => {
  const store = start(seen, appParam.setQuickGuideEnable(false), adoptedSpot);
  await pass(1000);
  await press('general.btn.close');
  act(() => void store.dispatch(message));
  await pass(1000);
  expect(modals()).toEqual(['officialized open', 'officialized close', 'notification open']);
});

test('a screen that a link has opened is not covered by the quick guide', async () => {
  const store = start(seen, appTmpParam.setHideQuickGuide(true));
  await pass(1000);
  expect(modals()).toEqual([]);
  expect(store.getState().appTmpParam.isReadyHalfModal).toBe(true);
});
