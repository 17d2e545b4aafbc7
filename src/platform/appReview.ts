import { isAvailableAsync, requestReview } from 'expo-store-review';

/**
 * The system's own rating prompt. Where there is none nothing happens: expo-store-review would open the store's page.
 */
export async function askForReview(): Promise<void> {
  if (await isAvailableAsync()) await requestReview();
}
