import Share from 'react-native-share';
import { shareText } from '@/platform/share';

test('a second tap opens no second sheet, and a sheet that never told of its end blocks no later one', () => {
  jest.useFakeTimers();
  const open = jest.mocked(Share.open).mockReturnValue(new Promise(() => {}));
  const share = () => shareText('Café\nhttps://pilvo.example/spots/a1', 'https://pilvo.example/spots/a1');

  share();
  share();
  expect(open).toHaveBeenCalledTimes(1);

  jest.runOnlyPendingTimers();
  share();
  expect(open).toHaveBeenCalledTimes(2);
});
