import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Launchar } from '@/app/Launchar';
import { loadTable, tables } from '@/i18n/tables';
import { Translator } from '@/i18n/Translator';
import { container } from '@/navigation/container';
import { testStore } from '@/testing/testStore';

const { en } = jest.requireActual<typeof import('@/i18n/tables')>('@/i18n/tables').tables;
jest.mock('@/i18n/tables', () => {
  const { ja } = jest.requireActual('@/i18n/tables').tables;
  return { tables: { ja }, loadTable: jest.fn(async () => {}) };
});
jest.mock('@/app/MainContent', () => ({ MainContent: () => <MockScreen /> }));
const MockScreen = () => <Text>{Translator.t('general.btn.cancel')}</Text>;

const gate = {
  initialized: true,
  isOnline: true,
  isMaintenance: false,
  isWell: true,
  isShowNewVersion: false,
  isForceUpdate: false,
};
const showRoute = (name: string) =>
  jest.spyOn(container, 'getCurrentRoute').mockReturnValue({ name, key: name } as never);
const idle = { retryConnection: async () => {}, onPressCloseNewVersion: () => {} };

test('an app whose texts failed to load begins in Japanese, and changes once they have come, but under nobody’s hands', async () => {
  jest.useFakeTimers();
  render(
    <Provider store={testStore()}>
      <Launchar {...gate} {...idle} />
    </Provider>,
  );
  await act(async () => {});
  screen.getByText('キャンセル');
  jest.mocked(loadTable).mockImplementation(async () => void (tables.en = en));
  jest.spyOn(container, 'isReady').mockReturnValue(true);
  showRoute('auth/signup/email');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText('キャンセル');
  showRoute('auth/main');
  await act(() => jest.advanceTimersByTimeAsync(50_000));
  screen.getByText('Cancel');
});
