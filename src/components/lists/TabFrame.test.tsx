import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import PagerView from 'react-native-pager-view';
import { TabFrame } from '@/components/lists/TabFrame';
import { renderScreen } from '@/testing/renderScreen';

jest.useFakeTimers();

test('a swipe of which an iPhone tells only where it led changes the tab', async () => {
  const onTabChange = jest.fn();
  const tabs = ['first', 'second'].map((name) => ({ name, content: <Text>{name}</Text> }));
  renderScreen(<TabFrame tabs={tabs} renderBar={() => null} onTabChange={onTabChange} />);
  await act(async () => {
    screen.UNSAFE_getByType(PagerView).props.onPageSelected({ nativeEvent: { position: 1 } });
    await jest.advanceTimersByTimeAsync(2000);
  });
  expect(onTabChange).toHaveBeenCalledWith('second', 1);
  screen.getByText('second');
});
