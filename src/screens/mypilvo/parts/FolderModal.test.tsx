import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { FolderModal } from '@/screens/mypilvo/parts/FolderModal';
import { renderScreen } from '@/testing/renderScreen';

let answers: (() => void)[];
const Folder = () => {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Rename</Text>
      <FolderModal
        visible={isOpen}
        initialValue="Old"
        onSubmit={async (_, close) => void answers.push(close)}
        onClose={() => setOpen(false)}
      />
    </>
  );
};
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
async function isShown() {
  for (let frame = 0; frame < 10; frame++) await act(() => jest.advanceTimersByTimeAsync(50));
  return !!screen.queryByText('Save');
}

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
});
afterEach(() => jest.useRealTimers());

it('is not closed by the answer to a name that was sent before it was opened again', async () => {
  renderScreen(<Folder />);
  await press('Save');
  await press('Cancel');
  expect(await isShown()).toBe(false);
  await press('Rename');
  await act(async () => answers[0]!());
  expect(await isShown()).toBe(true);
  await press('Save');
  await act(async () => answers[1]!());
  expect(await isShown()).toBe(false);
});

it('keeps what was typed while a link covers its screen, and takes the answer that comes meanwhile', async () => {
  const { navigation } = renderScreen(<Folder />);
  const comeBack = async (meanwhile?: () => void) => {
    act(() => navigation.navigate('spot/main'));
    expect(await isShown()).toBe(false);
    act(() => meanwhile?.());
    act(() => navigation.goBack());
  };
  fireEvent.changeText(screen.getByDisplayValue('Old'), 'New');
  await comeBack();
  expect(screen.queryByDisplayValue('New')).not.toBeNull();
  await press('Save');
  await comeBack(() => answers[0]!());
  expect(await isShown()).toBe(false);
});
