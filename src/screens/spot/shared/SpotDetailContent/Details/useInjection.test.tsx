import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { Translator } from '@/i18n/Translator';
import { DetailProvider, type SpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { formatRegularHolidays } from '@/screens/spot/shared/SpotDetailContent/Details/formatRegularHolidays';
import { useInjection } from '@/screens/spot/shared/SpotDetailContent/Details/useInjection';
import { createStore } from '@/store/createStore';
import type { SpotRecord } from '@/store/spots/records';
import { actions } from '@/store/spots/slice';

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
jest.mock('@/components/navigation/useAppNavigation', () => ({ useAppNavigation: () => mockNavigation }));
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ name: 'spot/main' }) }));
jest.mock('@/platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/platform/location', () => ({ getCurrentPosition: jest.fn() }));
// Whoever is asked takes the app's own map, which comes first.
jest.mock('@/platform/actionSheet', () => ({
  useActionSheet:
    () =>
    ([first]: { onPress: () => void }[]) =>
      first!.onPress(),
}));

test.each<[string, string | undefined, Partial<SpotDetail> & { closed?: boolean }]>([
  ['the map tab', 'app/map', {}],
  ['the map of one spot over the tabs', 'common', { isCommonStack: true }],
  ['the map of one spot for a closed one', 'common', { closed: true }],
  ['the map that the page was opened from', undefined, { closed: true, isCommonStack: true, mapPressBehavior: 'back' }],
])('shows the spot on %s', (_, stack, { closed = false, ...detail }) => {
  jest.clearAllMocks();
  const store = createStore();
  store.dispatch(actions.setRecords([{ id: 7, closed, regularHolidays: [] } as Partial<SpotRecord> as SpotRecord]));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <DetailProvider value={{ ...detail, spotId: 7 } as SpotDetail}>{children}</DetailProvider>
    </Provider>
  );
  renderHook(useInjection, { wrapper }).result.current.onPressMap();
  expect(mockNavigation.navigate.mock.calls.map(([name]) => name)).toEqual(stack ? [stack] : []);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(stack ? 0 : 1);
});

test.each([
  ['ja', '月曜日・水曜日'],
  ['en', 'Mon. Wed.'],
] as const)('regular holidays in %s', (locale, text) => {
  jest.replaceProperty(Translator, 'locale', locale);
  expect(formatRegularHolidays([1, 3])).toBe(text);
});
