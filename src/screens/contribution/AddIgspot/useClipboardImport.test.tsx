import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { readCopiedText } from '@/platform/clipboard';
import { AddIgspotMain } from '@/screens/contribution/AddIgspot/AddIgspotMain';
import { renderScreen } from '@/testing/renderScreen';

jest.mock('@/platform/clipboard', () => ({ readCopiedText: jest.fn(async () => '') }));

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
