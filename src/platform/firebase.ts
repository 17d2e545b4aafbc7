import { setting } from '@/platform/config';

/** Firebase's app object. Its SDK is large, so each part of it loads when first needed. */
export async function loadFirebaseApp() {
  const { getApps, initializeApp } = await import('firebase/app');
  return (
    getApps()[0] ??
    initializeApp({
      apiKey: setting('FIREBASE_API_KEY'),
      projectId: setting('FIREBASE_PROJECT_ID'),
      appId: setting('FIREBASE_APP_ID'),
    })
  );
}
