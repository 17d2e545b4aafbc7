import { Linking } from 'react-native';
import * as device from '@/platform/device';
import { buildGoogleMapLinkBySchedule, buildUrl } from '@/screens/plan/mapAddresses';
import type { SchedulePlace } from '@/store/plan/scheduleRecords';
import { MAP_SERVICE } from '@/utils/urls';

jest.mock('@/platform/device', () => ({ __esModule: true, isIOS: false, isAndroid: false }));

const place = (fields: Partial<SchedulePlace>) =>
  ({
    type: 'manual',
    name: '',
    address: '',
    regionName: 'Kyoto',
    latitude: 35,
    longitude: 135,
    ...fields,
  }) as SchedulePlace;

const tricky = place({ name: 'A&B #1', address: '5%+' });

it.each([
  ['isIOS', true, 'comgooglemaps://?saddr=A%26B+%231+5%25%2B&daddr=Kyoto+Tea+House&directionsmode=walking'],
  ['isAndroid', true, 'https://maps.google.com/?saddr=A%26B+%231+5%25%2B&daddr=Kyoto+Tea+House&dirflg=w'],
  ['isIOS', false, `${MAP_SERVICE}/dir/?api=1&origin=A%26B%20%231%205%25%2B&destination=35,135&travelmode=walking`],
])('finds the way where %s, the map app being there: %s', async (phone, hasApp, address) => {
  Object.assign(device, { isIOS: false, isAndroid: false, [phone]: true });
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(hasApp);
  expect(await buildUrl('walking', place({ type: 'spot', name: 'Tea House' }), tricky)).toBe(address);
});

it.each([
  [place({ type: 'spot', gmPlaceId: 'x&y' }), '/search/?api=1&query=35,135&query_place_id=x%26y'],
  [place({ type: 'igspot', gmPlaceId: 'x' }), '/dir/?api=1&destination=35,135'],
  [place({ type: 'station', name: 'Nijo' }), '?ll=35,135&q=Kyoto+Nijo'],
  [tricky, '?ll=35,135&q=A%26B%20%231+5%25%2B'],
  [place({}), '/search/35+135+/@35,135,17z'],
])('shows place %# on the map', (shown, address) => {
  expect(buildGoogleMapLinkBySchedule({ place: shown })).toBe(MAP_SERVICE + address);
});
