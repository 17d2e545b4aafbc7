import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { findUser } from '@/platform/location';
import { SearchFilterControl } from '@/screens/search/shared/SearchFilterControl';
import { hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

test('while the position is looked for another order can be chosen, which a late position does not undo', async () => {
  Translator.locale = 'en';
  const onChangeOrder = jest.fn(async () => {});
  const others = { filterCount: 0, isOpenNow: false, loading: false, onChangeOpenNow: jest.fn(), onPressFilter() {} };
  renderScreen(<SearchFilterControl orderType="new" onChangeOrder={onChangeOrder} {...others} />);
  const choose = (name: string) => act(async () => void fireEvent.press(screen.getByRole('radio', { name })));

  fireEvent.press(screen.getByRole('button', { name: 'Newest' }));
  const position = hold(jest.mocked(findUser));
  await choose('Distance');
  await choose('Popular');
  await act(() => position.answer({ latitude: 35, longitude: 139 }));
  expect(onChangeOrder.mock.calls).toEqual([['popular']]);
});
