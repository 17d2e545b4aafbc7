import { act, renderHook } from '@testing-library/react-native';
import { getCameraPermissionsAsync, launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';
import { alert } from '@/platform/alert';
import { pickPhotos, rewritePhoto, takePhoto, wholePhotoOf } from '@/platform/photos';
import { noSheetIsOpen, useIsSheetOpen } from '@/platform/systemSheets';
import { toJpeg } from '@/platform/toJpeg';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
  getCameraPermissionsAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(),
}));
jest.mock('@/platform/alert');
jest.mock('@/platform/toJpeg', () => ({ toJpeg: jest.fn(async () => 'file:///written') }));
jest.mock('@/platform/readImageFileByBase64', () => ({
  readImageFileByBase64: async (uri: string) => `bytes of ${uri}`,
}));

beforeEach(() => {
  jest.clearAllMocks();
  noSheetIsOpen();
});
afterEach(() => jest.useRealTimers());

const LIMIT = 15 * 1024 * 1024;

const pick = async (asset: object) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset as never] });
  return wholePhotoOf((await pickPhotos())!);
};

test.each([
  ['a JPEG', { uri: 'file:///1', fileName: 'a.jpg', mimeType: 'image/jpeg' }, 'a.jpg'],
  ['HEIC', { uri: 'file:///1', fileName: 'a.HEIC', mimeType: 'image/heic' }, 'a.jpg'],
  ['a PNG of just the largest size, without name', { uri: 'file:///b.png', fileName: null, fileSize: LIMIT }, 'b.jpg'],
])('%s is sent as it was written anew', async (_, asset, name) => {
  const uri = 'file:///written';
  expect(await pick(asset)).toEqual({ uri, name, type: 'image/jpeg', base64: `bytes of ${uri}` });
});

test('photos are decoded one after another, and one that fails stops no other', async () => {
  let [decoding, most] = [0, 0];
  jest.mocked(toJpeg).mockImplementation(async (uri) => {
    most = Math.max(most, ++decoding);
    await new Promise(setImmediate);
    decoding--;
    if (uri === 'b') throw new Error('unreadable');
    return uri;
  });
  const written = ['a', 'b', 'c'].map((uri) => rewritePhoto({ uri, name: uri, type: '' }));
  expect((await Promise.allSettled(written)).map(({ status }) => status)).toEqual([
    'fulfilled',
    'rejected',
    'fulfilled',
  ]);
  expect(most).toBe(1);
});

test('a larger photo is refused aloud', async () => {
  expect(await pick({ uri: 'file:///b.png', fileSize: LIMIT + 1 })).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
});

test('of two quick taps one opens the library, and the next after it does so again', async () => {
  let answer: (result: ImagePickerResult) => void = () => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const [first, second] = [pickPhotos(), pickPhotos()];
  expect(await second).toBeNull();
  answer({ canceled: true, assets: null });
  await first;
  await pickPhotos();
  expect(launchImageLibraryAsync).toHaveBeenCalledTimes(2);
});

test('a library that could not open is given up some time after the app is used again', async () => {
  jest.useFakeTimers();
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(() => {}));
  const failed = jest.fn();
  pickPhotos().catch(failed);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(failed).not.toHaveBeenCalled();
  noSheetIsOpen();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(failed).toHaveBeenCalledTimes(1);
});

test('on an iPhone modals wait until the library has slid away', async () => {
  jest.useFakeTimers();
  const { result: isSheetOpen } = renderHook(useIsSheetOpen);
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  await act(() => pickPhotos());
  expect(isSheetOpen.current).toBe(true);
  act(() => jest.runAllTimers());
  expect(isSheetOpen.current).toBe(false);
});

test.each([
  ['was refused earlier', false, 1],
  ['is refused just now', true, 0],
])('a camera that %s', async (_, canAskAgain, alerts) => {
  jest.mocked(getCameraPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain } as never);
  expect(await takePhoto()).toBeNull();
  expect(alert).toHaveBeenCalledTimes(alerts);
});
