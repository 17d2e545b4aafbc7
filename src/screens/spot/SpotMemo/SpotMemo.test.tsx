import { act, fireEvent } from '@testing-library/react-native';
import { SpotMemo } from '@/screens/spot/SpotMemo/SpotMemo';
import { convertSpotMemo } from '@/store/spotMemo/records';
import { actions } from '@/store/spotMemo/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const reply = (memo: string) => ({ id: 1, spot_id: 1, user_id: 1, memo });
const stored = (memo: string) => actions.setRecords([convertSpotMemo(reply(memo))]);

test('a memo that has changed elsewhere is shown, unless the user is typing', async () => {
  const fresh = hold(fakeBackend().Spot.fetchSpotMemo);
  const store = testStore(stored('窓ぎわの席'));
  const view = renderScreen(<SpotMemo />, { route: 'spot/memo', params: { spotId: 1 }, store });
  // What would be typed into the old text replaced the new one.
  expect(view.queryByDisplayValue('窓ぎわの席')).toBeNull();
  await act(() => fresh.answer({ memo: reply('奥の席') }));
  view.getByDisplayValue('奥の席');

  const arrive = (memo: string) => act(() => void store.dispatch(stored(memo)));
  arrive('奥の席、禁煙');
  fireEvent.changeText(view.getByDisplayValue('奥の席、禁煙'), '奥の席、予約は電話で');
  arrive('朝がおすすめ');
  view.getByDisplayValue('奥の席、予約は電話で');
});
