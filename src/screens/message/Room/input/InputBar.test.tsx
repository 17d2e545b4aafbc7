import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { InputBar } from '@/screens/message/Room/input/InputBar';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const field = () => screen.getByPlaceholderText(Translator.t('spot.sendDm.enterMessage'));

test('what is unsent waits in its room, also when it is refused after the user has left', async () => {
  const store = testStore();
  let refuse = () => {};
  const onSend = () => new Promise<boolean>((resolve) => (refuse = () => resolve(false)));
  const openRoom = (roomId: string) =>
    renderScreen(
      <InputBar roomId={roomId} onSend={onSend}>
        {null}
      </InputBar>,
      { store },
    );

  const room = openRoom('a');
  fireEvent.changeText(field(), 'At ten?');
  room.unmount();
  const other = openRoom('b');
  expect(field()).toHaveProp('value', '');
  other.unmount();
  const again = openRoom('a');
  expect(field()).toHaveProp('value', 'At ten?');

  fireEvent.press(screen.getByLabelText(Translator.t('general.btn.send')));
  expect(field()).toHaveProp('value', '');
  again.unmount();
  await act(async () => refuse());
  openRoom('a');
  expect(field()).toHaveProp('value', 'At ten?');
});
