/*
 * Answers both version checks, Android and iOS, with the same fixed status.
 */
import { versionOperations } from '@/api/operations/version';
import { group } from './handlers';

/** Every version is current. */
export const versions = group(versionOperations, {
  checkVersionAndroid: () => ({ status: 1 }),
  checkVersionIOS: () => ({ status: 1 }),
});
