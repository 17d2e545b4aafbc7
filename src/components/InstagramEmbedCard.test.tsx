import { Linking } from 'react-native';
import { InstagramEmbedCard } from '@/components/InstagramEmbedCard';

jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  setting: (name: string) => (name === 'INSTAGRAM_SITE' ? 'https://www.instagram.com' : undefined),
}));

it.each([
  ['about:blank', 'in place'],
  ['https://www.instagram.com/', 'in place'],
  ['https://www.instagram.com/p/a_B-1/embed/captioned', 'in place'],
  ['https://www.instagram.com/reel/abc', 'in place'],
  ['https://www.instagram.com/p/abc/', 'outside'],
  ['https://www.instagram.com.evil.example/reel/abc', 'outside'],
  ['intent://pay', 'nowhere'],
])('opens %s %s', (url, where) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const inPlace = InstagramEmbedCard({ embedHtml: '' }).props.onShouldStartLoadWithRequest({ url });
  expect(inPlace ? 'in place' : open.mock.calls.length > 0 ? 'outside' : 'nowhere').toBe(where);
});
