import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { Launchar } from '@/app/Launchar';
import { claimUserState } from '@/store/user/claimUserState';
import { testStore } from '@/testing/testStore';

jest.mock('@/app/MainContent', () => ({ MainContent: MockForm }));
function MockForm() {
  const [text, setText] = useState('');
  return <TextInput aria-label="review" value={text} onChangeText={setText} />;
}

const well = {
  initialized: true,
  isOnline: true,
  isMaintenance: false,
  isShowNewVersion: false,
  isForceUpdate: false,
  retryConnection: async () => {},
  onPressCloseNewVersion: () => {},
};

const store = testStore();
const gate = (state: typeof well) => (
  <Provider store={store}>
    <Launchar {...state} />
  </Provider>
);

it('closes an open app by a page that lies over it, and gives it back as it was', () => {
  const { rerender } = render(gate({ ...well, isOnline: false }));
  expect(screen.queryByLabelText('review')).toBeNull();

  rerender(gate(well));
  fireEvent.changeText(screen.getByLabelText('review'), 'A fine view');
  rerender(gate({ ...well, isOnline: false, isMaintenance: true }));
  screen.getByText('No network connection');
  rerender(gate({ ...well, isMaintenance: true }));
  screen.getByText('Now under maintenance.');
  rerender(gate(well));
  expect(screen.getByLabelText('review').props.value).toBe('A fine view');
});

it('starts anew after an outage for a signed-in user whose record it has held up', () => {
  const { rerender } = render(gate(well));
  act(() => void store.dispatch(claimUserState('a')));
  rerender(gate({ ...well, isMaintenance: true }));
  expect(screen.queryByLabelText('review')).toBeNull();
  act(() => void store.dispatch(claimUserState()));
});

it('lets an update be put off, but not a required one', async () => {
  const onPressCloseNewVersion = jest.fn();
  const starting = { ...well, initialized: false, onPressCloseNewVersion };
  const { rerender } = render(gate(starting));
  await act(async () => {});
  const offer = { ...starting, isShowNewVersion: true };
  rerender(gate(offer));
  screen.getByText('New version available');
  fireEvent.press(screen.getByText('Later'));
  expect(onPressCloseNewVersion).toHaveBeenCalled();

  rerender(gate({ ...offer, isForceUpdate: true }));
  screen.getByText('Update');
  expect(screen.queryByText('Later')).toBeNull();
});
