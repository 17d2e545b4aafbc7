import type { SettingsParams } from '@/navigation/routes/settings';
import type { Samples } from './sample';

export const settingsSamples: Samples<SettingsParams> = {
  'app/settings/notifications/detail': null,
};
