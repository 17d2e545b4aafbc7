/*
 * Checks where a press on the map button leads and how regular holidays are written in two
 * languages. The first test renders a bare link that calls the real useInjection, inside a real
 * store and navigation, and compares the route reached after the press.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Translator } from '@/i18n/Translator';
import { DetailProvider, type SpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { formatRegularHolidays } from '@/screens/spot/shared/SpotDetailContent/Details/formatRegularHolidays';
import { useInjection } from '@/screens/spot/shared/SpotDetailContent/Details/useInjection';
import type { SpotRecord } from '@/store/spots/records';
import { actions } from '@/store/spots/slice';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

// The action sheet always answers with its first entry, the app's own map.
jest.mock('@/platform/actionSheet', () => ({
  // Calls the entry's handler at once, within the press, so no sheet has to be found and tapped.
  // The app's own map comes first only while the spot has a position or the page is set to go
  // back.
  useActionSheet:
    () =>
    ([first]: { onPress: () => void }[]) =>
      first!.onPress(),
}));

const MapLink = () => <Text onPress={useInjection().onPressMap}>map</Text>;

// Each case gives a title, the route expected and what differs from the default. "closed" is split
// off from the rest because it belongs to the spot record, while the other fields go into the
// detail context.
test.each<[string, string, Partial<SpotDetail> & { closed?: boolean }]>([
  ['the map tab', 'app/map', {}],
  ['the map of one spot over the tabs', 'common', { isCommonStack: true }],
  ['the map of one spot for a closed one', 'common', { closed: true }],
  ['the map that the page was opened from', PREVIOUS, { closed: true, isCommonStack: true, mapPressBehavior: 'back' }],
])('shows the spot on %s', (_, stack, { closed = false, ...detail }) => {
  // Holds just the fields this path reads; regularHolidays must be a list, since the hook formats
  // it on each render.
  const spot: Partial<SpotRecord> = { id: 7, closed, latitude: 35.7, longitude: 139.8, regularHolidays: [] };
  const store = testStore(actions.setRecords([spot as SpotRecord]));
  const { currentRoute } = renderScreen(
    <DetailProvider value={{ ...detail, spotId: 7 } as SpotDetail}>
      <MapLink />
    </DetailProvider>,
    { route: 'spot/main', params: { spotId: 7 }, store },
  );
  fireEvent.press(screen.getByText('map'));
  expect(currentRoute().name).toBe(stack);
});

// Days 1 and 3 are Monday and Wednesday, joined by a middle dot in Japanese and by a space in
// English.
test.each([
  ['ja', '月曜日・水曜日'],
  ['en', 'Mon. Wed.'],
] as const)('regular holidays in %s', (locale, text) => {
  jest.replaceProperty(Translator, 'locale', locale);
  expect(formatRegularHolidays([1, 3])).toBe(text);
});
