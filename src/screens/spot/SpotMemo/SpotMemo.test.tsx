import { act, fireEvent } from '@testing-library/react-native';
import { SpotMemo } from '@/screens/spot/SpotMemo/SpotMemo';
import { convertSpotMemo } from '@/store/spotMemo/records';
import { actions } from '@/store/spotMemo/slice';
import { renderScreen } from '@/testing/renderScreen';

const memoOf = (memo: string) => convertSpotMemo({ id: 1, spot_id: 1, user_id: 1, memo });

test('a memo that turns out to have changed elsewhere is shown, unless the user is typing', () => {
  const params = { spotId: 1, memo: memoOf('窓ぎわの席') };
  const { getByDisplayValue, store } = renderScreen(<SpotMemo />, { route: 'spot/memo', params });
  const arrive = (memo: string) => act(() => void store.dispatch(actions.setRecords([memoOf(memo)])));

  arrive('奥の席');
  fireEvent.changeText(getByDisplayValue('奥の席'), '奥の席、予約は電話で');
  arrive('朝がおすすめ');
  getByDisplayValue('奥の席、予約は電話で');
});
