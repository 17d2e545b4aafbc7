/*
 * Checks which addresses the Instagram post keeps in its pane and which it hands to the system.
 * The pane is mocked, and its request handler is taken from the props and called directly. The
 * steps share one rendered component that remembers what has loaded, so their order matters.
 */
import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPane } from '@/platform/WebPane';
import { InstagramOembedView } from '@/screens/spot/shared/SpotDetailContent/Media/InstagramOembedView';

jest.mock('@/platform/WebPane', () => ({ WebPane: jest.fn(() => null) }));
// Only this flag is replaced; without it the intent addresses below wouldn't be rewritten to
// https.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isAndroid: true }));

it('keeps the post inside, and opens of its links only what a browser, mail or phone takes', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  render(<InstagramOembedView id="Cx1" />);
  const { source, onShouldStartLoadWithRequest } = jest.mocked(WebPane).mock.lastCall![0];
  const page = 'uri' in source ? source.uri : '';
  const follow = (url: string) => {
    // Forgets earlier calls, so that undefined means this very address opened nothing.
    openURL.mockClear();
    const inside = onShouldStartLoadWithRequest!({ url } as never);
    return inside ? 'inside' : openURL.mock.lastCall?.[0];
  };

  expect(follow('about:blank')).toBe('inside');
  expect(follow(page)).toBe('inside');
  // The first address from elsewhere counts as the post itself and stays inside; from here on,
  // others count as pressed links.
  expect(follow('https://www.instagram.com/embed.js')).toBe('inside');
  expect(follow('https://www.instagram.com/somebody')).toBe('https://www.instagram.com/somebody');
  expect(follow('intent://www.instagram.com/somebody')).toBe('https://www.instagram.com/somebody');
  // Only Instagram's intent addresses are rewritten. This one keeps its scheme and isn't opened.
  expect(follow('intent://elsewhere.example/')).toBeUndefined();
  expect(follow('javascript:alert(1)')).toBeUndefined();
  // Stays inside even now, because the address contains the post's id.
  expect(follow('https://www.instagram.com/p/Cx1')).toBe('inside');

  // The page begins anew once the system has ended it.
  follow(page);
  expect(follow('https://www.instagram.com/embed.js')).toBe('inside');
});
