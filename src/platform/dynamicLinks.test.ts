import { readDynamicLink } from '@/platform/dynamicLinks';

jest.mock('@/platform/config', () => ({ setting: () => 'link.pilvo.example' }));

test.each([
  [
    'https://link.pilvo.example/?link=https%3A%2F%2Fpilvo.example%2Fspots%2Fa1&apn=app',
    'https://pilvo.example/spots/a1',
  ],
  ['https://link.pilvo.example/plans/a1/join', 'https://link.pilvo.example/plans/a1/join'],
  ['https://Link.Pilvo.example/?link=Next', 'Next'],
  ['https://link.pilvo.example.elsewhere.example/?link=x', undefined],
  ['https://pilvo.example/spots/a1', undefined],
  [null, undefined],
])('%s leads to %s', (address, url) => {
  expect(readDynamicLink(address)?.url).toBe(url);
});
