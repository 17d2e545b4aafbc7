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
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
  const inPlace = InstagramEmbedCard({ address: '' }).props.onShouldStartLoadWithRequest({ url });
  expect(inPlace ? 'in place' : open.mock.calls.length > 0 ? 'outside' : 'nowhere').toBe(where);
});

it('takes nothing but the post’s code from an address that somebody else has stored', () => {
  const pageOf = (address: string): string => InstagramEmbedCard({ address }).props.source.html;
  const post = pageOf('https://www.instagram.com/p/a_B-1/');
  expect(post).toContain('data-instgrm-permalink="https://www.instagram.com/p/a_B-1/"');
  expect(pageOf('https://evil.example/p/a_B-1"><meta http-equiv="refresh" content="0;url=tel:110">')).toBe(post);
  expect(pageOf('"><script>alert(1)</script>')).toBe(pageOf(''));
});
