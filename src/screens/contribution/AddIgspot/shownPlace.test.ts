import { followAddress, NO_PAGE } from '@/screens/contribution/AddIgspot/shownPlace';

const SITE = 'https://www.google.co.jp/maps';
const page = (place: string, data = '') => `${SITE}/place/${place}/@35.1,139.1,17z/${data}`;
const TOWER = page('Tower', 'data=!8m2!3d35.5!4d139.25');

test.each([
  ['the same place without its coordinates', page('Tower'), 'Tower'],
  ['another place whose coordinates are still to come', page('Pier'), undefined],
  ['another place', page('Old+Pier', 'data=!8m2!3d1.5!4d2.5'), 'Old Pier'],
  ['a place at latitude 0', page('Buoy', 'data=!8m2!3d0.0!4d2.5'), undefined],
  ['a list of results', `${SITE}/search/tea/`, undefined],
  ['an address that cannot be decoded', page('100%'), undefined],
])('what can be registered after the tower and %s', (_, address, name) => {
  expect([TOWER, address].reduce(followAddress, NO_PAGE).place?.name).toBe(name);
});
