import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Modal, Text } from 'react-native';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { sheetOpens } from '@/platform/systemSheets';
import { renderScreen } from '@/testing/renderScreen';

const Modals = ({ open }: { open: string[] }) => (
  <>
    <AnimatedModal visible={open.includes('guide')}>
      <Text>guide</Text>
      <AnimatedModal visible={open.includes('inner')}>
        <Text>inner</Text>
      </AnimatedModal>
    </AnimatedModal>
    {['news', 'update'].map((name) => (
      <AnimatedModal key={name} visible={open.includes(name)}>
        <Text>{name}</Text>
      </AnimatedModal>
    ))}
  </>
);

const shown = () => screen.queryAllByText(/./).map((text) => text.props.children);
const open = (...names: string[]) => screen.rerender(<Modals open={names} />);
async function pass(milliseconds: number) {
  for (let left = milliseconds; left > 0; left -= 50) await act(() => jest.advanceTimersByTimeAsync(50));
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<Modals open={['guide']} />);
});
afterEach(() => jest.useRealTimers());

test('a modal waits until the open one is gone; one that gave up meanwhile holds nobody back', async () => {
  open('guide', 'news');
  open('guide', 'news', 'update');
  await pass(1000);
  expect(shown()).toEqual(['guide']);

  open('update');
  await pass(100);
  expect(shown()).toEqual(['guide']);
  await pass(500);
  expect(shown()).toEqual(['update']);
});

test('a modal inside the open one shows on top of it', () => {
  open('guide', 'inner');
  expect(shown()).toEqual(['guide', 'inner']);
});

test('a modal that is wanted too late, under another screen, waits for its own and holds nobody back', async () => {
  open();
  await pass(500);
  const { navigation } = renderScreen(<Modals open={[]} />);
  act(() => navigation.navigate('spot/main'));
  open('news');
  expect(shown()).toEqual([]);

  render(<Modals open={['update']} />);
  expect(shown()).toEqual(['update']);
});

test('an open modal goes while a link covers its screen, and returns with it', async () => {
  open();
  await pass(500);
  const { navigation } = renderScreen(<Modals open={['news']} />);
  expect(shown()).toEqual(['news']);
  act(() => navigation.navigate('spot/main'));
  await pass(500);
  expect(shown()).toEqual([]);
  act(() => navigation.goBack());
  expect(shown()).toEqual(['news']);
});

test('a modal that comes under a sheet of the system waits until that has gone', () => {
  let hasGone = () => {};
  act(() => void (hasGone = sheetOpens()));
  open('guide', 'inner');
  expect(shown()).toEqual(['guide']);
  act(hasGone);
  expect(shown()).toEqual(['guide', 'inner']);
});

test('the back key goes to the screen once the modal is closing', () => {
  const screenHears = jest.fn();
  const listener = DeviceEventEmitter.addListener('hardwareBackPress', screenHears);
  const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  pressBack();
  expect(screenHears).not.toHaveBeenCalled();
  open();
  pressBack();
  expect(screenHears).toHaveBeenCalledTimes(1);
  listener.remove();
});

test('VoiceOver leaves a modal by its escape gesture', async () => {
  open();
  await pass(500);
  const onClose = jest.fn();
  render(
    <AnimatedModal visible onClose={onClose}>
      <Text>news</Text>
    </AnimatedModal>,
  );
  fireEvent(screen.getByText('news'), 'accessibilityEscape');
  expect(onClose).toHaveBeenCalledTimes(1);
});
