import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { copyText, readCopiedText } from '@/platform/clipboard';
import { AddIgspotMain } from '@/screens/contribution/AddIgspot/AddIgspotMain';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('@/platform/alert');
jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  setting: () => 'https://posts.example',
}));
jest.mock('@/platform/clipboard', () => ({
  readsOnPress: true,
  readCopiedText: jest.fn(async () => ''),
  copyText: jest.fn(async () => false),
}));

test('an iPhone’s question before the paste is no new return to the app', async () => {
  const listeners: ((state: string) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: string) => void);
    return { remove: () => {} };
  });
  renderScreen(<AddIgspotMain />, { route: 'app/add-igspot/main' });
  const pass = (...states: string[]) =>
    act(async () => states.forEach((state) => listeners.forEach((listener) => listener(state))));

  await pass('inactive', 'background', 'active');
  await pass('inactive', 'active');
  expect(readCopiedText).toHaveBeenCalledTimes(1);
  await pass('inactive', 'background', 'active');
  expect(readCopiedText).toHaveBeenCalledTimes(2);
});

test('while a browser asks before the paste nothing else waits, and its answer to two presses is taken once', async () => {
  const { Instagram } = fakeBackend({ Instagram: { getInstagramOembed: () => ({ html: '<p>' }) } });
  const { currentRoute } = renderScreen(<AddIgspotMain />, { route: 'app/add-igspot/main' });
  const pressTwice = async (copied: string | undefined) => {
    let answer = (_: string | undefined) => {};
    const asked = new Promise<string | undefined>((resolve) => (answer = resolve));
    jest.mocked(readCopiedText).mockReturnValue(asked);
    for (let press = 0; press < 2; press++) fireEvent.press(screen.getByText(Translator.t('addIgspot.main.howTo3')));
    expect(screen.queryByTestId('loading-overlay')).toBeNull();
    await act(async () => answer(copied));
  };
  await pressTwice(undefined);
  expect(alert).not.toHaveBeenCalled();
  await pressTwice('no link');
  expect(alert).toHaveBeenCalledTimes(1);
  await pressTwice('https://posts.example/p/abc/');
  expect(Instagram.getInstagramOembed).toHaveBeenCalledTimes(1);
  expect(currentRoute().name).toBe('app/add-igspot/confirm');
  // Had it failed, the next press would need the link.
  expect(copyText).not.toHaveBeenCalled();
});
