import { get } from '@/api/operation';

interface UpdateCheck {
  /** 2: an update exists, 3: one is required, anything else: none. */
  status?: number | null;
}

export const versionOperations = {
  checkVersionAndroid: get<(version: string) => UpdateCheck>(
    '/api/public/app_versions/android_update_check',
    'version',
  ),
  checkVersionIOS: get<(version: string) => UpdateCheck>('/api/public/app_versions/ios_update_check', 'version'),
};
