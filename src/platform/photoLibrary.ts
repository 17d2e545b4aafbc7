import { askPermission } from '@/platform/askPermission';
import { captureException } from '@/platform/crashReports';

/** Keeps a photo that was just taken among the user's own. Being refused that is no reason not to use it. */
export async function saveToPhotoLibrary(uri: string): Promise<void> {
  try {
    const { Asset, getPermissionsAsync, requestPermissionsAsync } = await import('expo-media-library');
    const writeOnly = true;
    const isAllowed = async () => (await getPermissionsAsync(writeOnly, [])).granted;
    if (await askPermission(isAllowed, () => requestPermissionsAsync(writeOnly, []))) await Asset.create(uri);
  } catch (error) {
    captureException(error);
  }
}
