import { instagramPath, isPostPath } from '@/utils/instagram';

jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  setting: (name: string) => (name === 'INSTAGRAM_SITE' ? 'https://www.instagram.com' : undefined),
  outsideAddress: () => 'http://127.0.0.1/stand-in',
}));

test.each([
  ['https://www.instagram.com/p/abc/?igsh=1', 'a post'],
  ['https://www.instagram.com/mio/reel/abc', 'a post'],
  ['http://127.0.0.1/stand-in/reel/abc/', 'a post'],
  ['https://www.instagram.com/reels/abc/', 'no post'],
  ['https://www.instagram.com', 'no post'],
  ['https://www.instagram.com.evil.example/p/abc/', 'no post'],
  ['https://instagram.com/p/abc/', 'not ours'],
  ['look: https://www.instagram.com/p/abc/', 'not ours'],
])('%s is %s', (text, kind) => {
  const path = instagramPath(text);
  expect(path === undefined ? 'not ours' : isPostPath(path) ? 'a post' : 'no post').toBe(kind);
});
