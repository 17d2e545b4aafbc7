/*
 * Checks by the text's characters and its shrinking option when a one-line text gets the mode
 * "clip" and when it gets none.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text';

test.each([
  ['がんばろう(๑•̀ㅂ•́)و✧', 'clip', { adjustsFontSizeToFit: true }],
  ['海の見えるカフェ（由比ガ浜店）', 'clip', {}],
  ['海の見えるカフェ（由比ガ浜店）', undefined, { adjustsFontSizeToFit: true }],
  ['京都の旅❤️👨‍👩‍👧', undefined, {}],
])('an iPhone cuts %s without "…" only where that would go wrong', (text, mode, props) => {
  // The children form an array with a `false` in it, as a JSX condition leaves behind.
  render(
    <Text numberOfLines={1} {...props}>
      {[false, text]}
    </Text>,
  );
  expect(screen.getByText(text).props.ellipsizeMode).toBe(mode);
});
