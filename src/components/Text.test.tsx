import { render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text';

test.each([
  ['がんばろう(๑•̀ㅂ•́)و✧', 'clip'],
  ['京都の旅❤️👨‍👩‍👧', undefined],
])('an iPhone may cut %s only without "…" if that could part a character from its marks', (text, mode) => {
  render(<Text numberOfLines={1}>{[false, text]}</Text>);
  expect(screen.getByText(text).props.ellipsizeMode).toBe(mode);
});
