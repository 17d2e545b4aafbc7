import { convertAlerts } from '@/store/qorvanBusStations/records';

const translated = (text: string) => ({ translation: [{ text }] });

test('alerts lose the bullets of their lines, not the dots between names', () => {
  const feed = { header_text: translated('運休'), description_text: translated('・1・2番のりば\n・迂回\n') };
  expect(convertAlerts({ description_text: [feed] })).toEqual([
    { header: '運休', lines: ['1・2番のりば', '迂回', ''] },
  ]);
});
