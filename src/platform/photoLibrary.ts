import { captureException } from '@/platform/crashReports';

/** Keeps a photo that was just taken among the user's own. Being refused that is no reason not to use it. */
export async function saveToPhotoLibrary(uri: string): Promise<void> {
  try {
    const { Asset, requestPermissionsAsync } = await import('expo-media-library');
    const writeOnly = true;
    if ((await requestPermissionsAsync(writeOnly, [])).granted) await Asset.create(uri);
  } catch (error) {
    captureException(error);
  }
}
