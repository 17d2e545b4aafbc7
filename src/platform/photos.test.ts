import { launchImageLibraryAsync } from 'expo-image-picker';
import { alert } from '@/platform/alert';
import { pickWholePhoto } from '@/platform/photos';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('@/platform/alert');
jest.mock('@/platform/toJpeg', () => ({ toJpeg: async () => 'file:///converted' }));
jest.mock('@/platform/readImageFileByBase64', () => ({
  readImageFileByBase64: async (uri: string) => `bytes of ${uri}`,
}));

const LIMIT = 15 * 1024 * 1024;

const pick = (asset: object) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset as never] });
  return pickWholePhoto();
};

const converted = { uri: 'file:///converted', name: 'a.jpg', type: 'image/jpeg', base64: 'bytes of file:///converted' };

test.each([
  ['HEIC by its ending', { uri: 'file:///1', fileName: 'a.HEIC', mimeType: 'image/jpeg' }, converted],
  ['HEIC by its type', { uri: 'file:///1', fileName: 'a', mimeType: 'image/heif' }, converted],
  [
    'a PNG of just the largest size, without name and type',
    { uri: 'file:///b.png', fileName: null, fileSize: LIMIT },
    { uri: 'file:///b.png', name: 'b.png', type: 'image/png', base64: 'bytes of file:///b.png' },
  ],
])('%s', async (_, asset, photo) => {
  expect(await pick(asset)).toEqual(photo);
});

test('a larger photo is refused aloud', async () => {
  expect(await pick({ uri: 'file:///b.png', fileSize: LIMIT + 1 })).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
});
