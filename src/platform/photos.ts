import {
  getCameraPermissionsAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
  type ImagePickerResult,
} from 'expo-image-picker';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { askPermission } from '@/platform/askPermission';
import { captureException } from '@/platform/crashReports';
import { isIOS } from '@/platform/device';
import type { LocalFile } from '@/platform/formValue';
import { offerSettings } from '@/platform/offerSettings';
import { saveToPhotoLibrary } from '@/platform/photoLibrary';
import { readImageFileByBase64 } from '@/platform/readImageFileByBase64';
import { nextTouch, trackSheet } from '@/platform/systemSheets';
import { toJpeg } from '@/platform/toJpeg';
import { inTurn } from '@/utils/inTurn';
import { sleep } from '@/utils/sleep';

/** As the user chose it. Before it is sent it passes `rewritePhoto` or `resizePhoto`. */
export interface PickedPhoto extends LocalFile {
  /** In bytes, where the picker tells it. */
  size?: number;
}

/** For a request that carries the picture in its body. */
export interface PhotoData extends LocalFile {
  base64: string;
}

const JPEG = 'image/jpeg';

/** In bytes. */
const LARGEST_COVER = 15 * 1024 * 1024;

/** In bytes. A chat takes no more. */
const LARGE_PHOTO = 10 * 1024 * 1024;

/** In pixels. A large photo is made to fit by this: as a JPEG it then has some 5 MB. */
const LONGEST_SIDE = 4096;

/** In ms: by then the picker covers whatever opens it. */
const OPENING = 1000;
let isOpening = false;

/** In ms. Photos may still come from iCloud after the picker has closed. One that couldn't open never answers. */
const LONGEST_WAIT = 120_000;

async function giveUp(): Promise<never> {
  await nextTouch();
  await sleep(LONGEST_WAIT);
  throw new Error('The photo picker gave no answer');
}

/** Drops the second of two quick taps: an iPhone would give the photos to neither. */
async function open(launch: () => Promise<ImagePickerResult>): Promise<ImagePickerAsset[] | null> {
  if (isOpening) return null;
  isOpening = true;
  const result = trackSheet(launch());
  const early = await Promise.race([result, sleep(OPENING)]).finally(() => {
    isOpening = false;
  });
  return (early || (await Promise.race([result, giveUp()]))).assets;
}

/** Opens the photo library. Null when the user cancels. Browsers know no limit: more may come back. */
export async function pickPhotos(limit = 1): Promise<PickedPhoto[] | null> {
  const assets = await open(() =>
    launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      // With these two the files are handed over as they are.
      quality: 1,
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Current,
    }),
  );
  return assets?.map(convertAsset) ?? null;
}

const isCameraAllowed = async () => (await getCameraPermissionsAsync()).granted;

/** Opens the camera. Null when the user cancels or doesn't allow it. */
export async function takePhoto(): Promise<PickedPhoto[] | null> {
  // Whoever has refused it for good is asked no more, and would see nothing happen.
  const { canAskAgain } = await getCameraPermissionsAsync();
  if (!(await askPermission(isCameraAllowed, requestCameraPermissionsAsync))) {
    if (!canAskAgain) offerSettings(Translator.t('general.text.allowUseOfCamera'));
    return null;
  }
  const assets = await open(() => launchCameraAsync({ mediaTypes: 'images', quality: isIOS ? 0.8 : 1 }));
  if (assets?.[0]) void saveToPhotoLibrary(assets[0].uri);
  return assets?.map(convertAsset) ?? null;
}

function convertAsset({ uri, fileName, mimeType, fileSize }: ImagePickerAsset): PickedPhoto {
  const name = fileName || uri.slice(uri.lastIndexOf('/') + 1);
  const ending = /\.(png|gif|webp|hei[cf])$/i.exec(name)?.[1]?.toLowerCase();
  return { uri, name, type: mimeType || (ending ? `image/${ending}` : JPEG), size: fileSize };
}

/** A decoded photo takes some 50 MB, and a phone ends apps that hold ten of them. */
const oneAtATime = inTurn();

const asJpeg = async ({ uri, name }: LocalFile, side: number, quality: number): Promise<LocalFile> => ({
  uri: await oneAtATime(() => toJpeg(uri, side, quality)),
  name: `${name.replace(/\.\w+$/, '')}.jpg`,
  type: JPEG,
});

/**
 * Every photo is written anew before it leaves the device: the file as it was picked may tell where it was taken. It keeps
 * its size unless the file is large: read whole, the largest of today would take 800 MB of memory. At full quality it would
 * take up two to three times what the camera wrote.
 */
export const rewritePhoto = (photo: PickedPhoto) =>
  asJpeg(photo, (photo.size ?? 0) > LARGE_PHOTO ? LONGEST_SIDE : Infinity, 0.9);

/** The same, fitted into a square of this side. */
export const resizePhoto = async (photo: LocalFile, side: number) => withData(await asJpeg(photo, side, 1));

const withData = async (file: LocalFile): Promise<PhotoData> => ({
  ...file,
  base64: await readImageFileByBase64(file.uri),
});

/** The first of them, for a cover or a profile. Null when it won't do: the user has then been told why. */
export async function wholePhotoOf([photo]: PickedPhoto[]): Promise<PhotoData | null> {
  if (!photo) alert('画像が未選択です');
  else if ((photo.size ?? 0) <= LARGEST_COVER) return withData(await rewritePhoto(photo));
  else alert('写真を変更できませんでした', 'ファイルサイズを小さくして\n再度お試しください');
  return null;
}

export function tellPhotoFailure(error: unknown) {
  captureException(error);
  alert('画像の選択中にエラーが発生しました');
}
