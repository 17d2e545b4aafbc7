import { act } from '@testing-library/react-native';
import { useImperativeHandle, createRef } from 'react';
import { Alert } from 'react-native';
import { mayCloseRoutes } from '@/components/navigation/typedForms';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';

jest.useFakeTimers();

const FORM = 'spot/memo';

function openChangedForm(saving = false) {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  const leave = createRef<() => void>();
  const goTo = createRef<ReturnType<typeof useAppNavigation>['navigate']>();
  const Form = () => {
    const [withoutAsking] = useDiscardQuestion(true, saving);
    const { navigate } = useAppNavigation();
    useImperativeHandle(leave, () => withoutAsking);
    useImperativeHandle(goTo, () => navigate);
    return null;
  };
  const answer = (style: string) =>
    act(() => alert.mock.lastCall?.[2]?.find((button) => button.style === style)?.onPress?.());
  return { ...renderScreen(<Form />, { route: FORM }), alert, answer, leave, goTo };
}

test('going back asks, and only discarding leaves', () => {
  const { navigation, currentRoute, answer } = openChangedForm();
  act(() => navigation.goBack());
  answer('cancel');
  expect(currentRoute().name).toBe(FORM);

  act(() => navigation.goBack());
  answer('destructive');
  expect(currentRoute().name).toBe(PREVIOUS);
});

test('a save leaves without asking, and a question still open then closes nothing else', () => {
  const { navigation, currentRoute, alert, answer, leave } = openChangedForm();
  act(() => navigation.navigate(PREVIOUS, undefined, { pop: true }));
  act(() => leave.current?.());
  expect(currentRoute().name).toBe(PREVIOUS);
  expect(alert).toHaveBeenCalledTimes(1);

  act(() => navigation.navigate('spot/fix'));
  answer('destructive');
  expect(currentRoute().name).toBe('spot/fix');
});

test('back does nothing while a save runs, which then leaves without a question', () => {
  const { navigation, currentRoute, alert, leave } = openChangedForm(true);
  act(() => navigation.goBack());
  expect(currentRoute().name).toBe(FORM);
  act(() => leave.current?.());
  expect(currentRoute().name).toBe(PREVIOUS);
  expect(alert).not.toHaveBeenCalled();
});

test('a save that ends after the user has gone on closes the form beneath them', () => {
  const { navigation, currentRoute, alert, leave } = openChangedForm(true);
  act(() => navigation.navigate('spot/fix'));
  act(() => leave.current?.());
  expect(currentRoute().name).toBe('spot/fix');
  act(() => navigation.goBack());
  expect(currentRoute().name).toBe(PREVIOUS);
  expect(alert).not.toHaveBeenCalled();
});

test('a save that hangs keeps nobody in', () => {
  const { navigation, currentRoute, answer } = openChangedForm(true);
  act(() => jest.advanceTimersByTime(5000));
  act(() => navigation.goBack());
  answer('destructive');
  expect(currentRoute().name).toBe(PREVIOUS);
});

test('a move that waits for a save asks once that has hung', async () => {
  const { currentRoute, alert, answer, goTo } = openChangedForm(true);
  act(() => void goTo.current?.('spot/fix', { spotId: 1 }));
  act(() => void goTo.current?.(PREVIOUS as 'app/home/main'));
  act(() => jest.advanceTimersByTime(4900));
  expect(alert).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  await act(async () => answer('destructive'));
  expect(currentRoute().name).toBe(PREVIOUS);
});

test('a move that waits for a save is dropped once the user has gone elsewhere', async () => {
  const { navigation, alert } = openChangedForm(true);
  const isFree = mayCloseRoutes([navigation.getCurrentRoute()!]);
  act(() => navigation.navigate('spot/fix'));
  act(() => jest.advanceTimersByTime(5000));
  expect(alert).not.toHaveBeenCalled();
  expect(await isFree).toBe(false);
});

test('a form that is closed from a screen above it asks nothing', () => {
  const { navigation, currentRoute, alert } = openChangedForm();
  act(() => navigation.navigate('spot/fix'));
  act(() => navigation.navigate(PREVIOUS, undefined, { pop: true }));
  expect(currentRoute().name).toBe(PREVIOUS);
  expect(alert).not.toHaveBeenCalled();
});

test('a way back past a form that lies beneath asks', async () => {
  const { currentRoute, answer, goTo } = openChangedForm();
  act(() => void goTo.current?.('spot/fix', { spotId: 1 }));
  act(() => void goTo.current?.(PREVIOUS as 'app/home/main'));
  expect(currentRoute().name).toBe('spot/fix');
  await act(async () => answer('destructive'));
  expect(currentRoute().name).toBe(PREVIOUS);
});
