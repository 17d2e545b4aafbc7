import { setting } from '@/platform/config';

/** Firebase's app object, or a further one by its name. Its SDK is large, so each part of it loads when first needed. */
export async function loadFirebaseApp(name?: string) {
  const { initializeApp } = await import('firebase/app');
  const options = {
    apiKey: setting('FIREBASE_API_KEY'),
    projectId: setting('FIREBASE_PROJECT_ID'),
    appId: setting('FIREBASE_APP_ID'),
  };
  // Gives the one that exists, if there is one.
  return initializeApp(options, name);
}
