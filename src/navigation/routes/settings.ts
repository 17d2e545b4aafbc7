import type { NoticeItem } from '@/api/operations/notice';
import type { Routes } from '@/navigation/routes/route';

export type SettingsParams = {
  'app/settings/language': undefined;
  'app/settings/main': undefined;
  'app/settings/swipe-setting': undefined;
  'app/settings/sound-effect': undefined;
  'app/settings/sponsor': undefined;
  'app/settings/quick-guide': undefined;
  'app/settings/others/main': undefined;
  'app/settings/account/main': undefined;
  'app/settings/account/change-email': undefined;
  'app/settings/account/change-password': undefined;
  'app/settings/account/delete-account': undefined;
  'app/settings/account/delete-account/ask-interview': undefined;
  'app/settings/account/delete-account/request-interview': undefined;
  'app/settings/account/delete-account/delete': undefined;
  /** `personal` opens the list on the user's own notices. */
  'app/settings/notifications': { personal?: boolean } | undefined;
  'app/settings/notifications/detail': { notice: NoticeItem };
  'profile/edit': undefined;
  'profile/init/nickname': undefined;
  'profile/init/segment': undefined;
  'profile/init/avatar': undefined;
  'profile/qr-share': undefined;
};

export const settingsRoutes: Routes<SettingsParams> = {
  'app/settings/language': {},
  'app/settings/main': {},
  'app/settings/swipe-setting': {},
  'app/settings/sound-effect': {},
  'app/settings/sponsor': {},
  'app/settings/quick-guide': {},
  'app/settings/others/main': {},
  'app/settings/account/main': {},
  'app/settings/account/change-email': {},
  'app/settings/account/change-password': {},
  'app/settings/account/delete-account': {},
  'app/settings/account/delete-account/ask-interview': {},
  'app/settings/account/delete-account/request-interview': {},
  'app/settings/account/delete-account/delete': {},
  'app/settings/notifications': {},
  'app/settings/notifications/detail': {},
  'profile/edit': {},
  'profile/init/nickname': {},
  'profile/init/segment': {},
  'profile/init/avatar': {},
  'profile/qr-share': {},
};
