/*
 * Opens Firestore for a signed-in user and adds timestamps to the fields that are written there.
 */
import { create } from '@/api/client';
import { loadFirestore, type FirestoreSdk } from '@/platform/documents/firestore';
import { ensureDocumentSession } from '@/platform/documents/session';

const fetchToken = async () => (await create().Firebase.createFirebaseJwt()).data.jwt_token;

/** Firestore, once the user is signed in to it. */
export async function openDocuments(): Promise<FirestoreSdk> {
  // Both start together to save time; if either fails, the whole call does.
  const [sdk] = await Promise.all([loadFirestore(), ensureDocumentSession(fetchToken)]);
  return sdk;
}

export const withUpdateTimeStamp = <Fields extends object>(sdk: FirestoreSdk, fields: Fields) => ({
  ...fields,
  updatedAt: sdk.serverTimestamp(),
});

/**
 * Both times come from the server, so a wrong device clock can't disturb the order.
 */
export const withNewTimeStamp = <Fields extends object>(sdk: FirestoreSdk, fields: Fields) =>
  withUpdateTimeStamp(sdk, { ...fields, createdAt: sdk.serverTimestamp() });
