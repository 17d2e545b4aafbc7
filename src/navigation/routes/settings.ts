/*
 * Defines the screens for settings, account, notices and the user's profile. The entries hold
 * nothing but `load`, so these screens use the stack's default transition, keep the bottom tabs
 * and have no id of their own. Apart from the two notice screens they take no parameters and have
 * to get the user's data elsewhere. The slashes are merely part of a name: the table is flat, and
 * opening a longer name doesn't open the shorter ones beneath it.
 */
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
  'app/settings/language': { load: async () => (await import('@/screens/settings/Language/Language')).Language },
  'app/settings/main': { load: async () => (await import('@/screens/settings/Setting/Setting')).Setting },
  'app/settings/swipe-setting': {
    // Adding a settings screen takes two changes, a name in the parameter type and an entry here.
    // With one of them missing, the compiler reports the table.
    load: async () => (await import('@/screens/settings/SwipeSetting/SwipeSetting')).SwipeSetting,
  },
  'app/settings/sound-effect': {
    load: async () => (await import('@/screens/settings/SoundEffect/SoundEffect')).SoundEffect,
  },
  'app/settings/sponsor': { load: async () => (await import('@/screens/settings/Sponsor/Sponsor')).Sponsor },
  'app/settings/quick-guide': {
    load: async () => (await import('@/screens/settings/QuickGuide/QuickGuide')).QuickGuide,
  },
  'app/settings/others/main': { load: async () => (await import('@/screens/settings/Others/Others')).Others },
  'app/settings/account/main': { load: async () => (await import('@/screens/settings/Account/Account')).Account },
  'app/settings/account/change-email': {
    // Changing the address and changing the password are modules of their own beside the account
    // screen, so opening that screen doesn't by itself fetch them through this table.
    load: async () => (await import('@/screens/settings/Account/ChangeEmail')).ChangeEmail,
  },
  'app/settings/account/change-password': {
    load: async () => (await import('@/screens/settings/Account/ChangePassword')).ChangePassword,
  },
  'app/settings/account/delete-account': {
    // The entrance to deleting an account asks for the reason. The two interview screens and the
    // final screen are separate routes, and nothing in the table enforces an order between them,
    // so the screens themselves have to lead the user through.
    load: async () => (await import('@/screens/settings/DeleteAccount/DeleteAccountReason')).DeleteAccountReason,
  },
  'app/settings/account/delete-account/ask-interview': {
    load: async () => (await import('@/screens/settings/DeleteAccount/AskInterview')).AskInterview,
  },
  'app/settings/account/delete-account/request-interview': {
    load: async () => (await import('@/screens/settings/DeleteAccount/RequestInterview')).RequestInterview,
  },
  'app/settings/account/delete-account/delete': {
    // Receives no parameters, so a reason given on an earlier screen doesn't arrive here by
    // navigation.
    load: async () => (await import('@/screens/settings/DeleteAccount/DeleteAccountFinal')).DeleteAccountFinal,
  },
  'app/settings/notifications': {
    load: async () => (await import('@/screens/settings/Notifications/Notifications')).Notifications,
  },
  'app/settings/notifications/detail': {
    // Shows the `NoticeItem` it was given. An opener that knows just an id has to fetch the notice
    // before it can come here.
    load: async () => (await import('@/screens/settings/Notifications/NotificationDetail')).NotificationDetail,
  },
  'profile/edit': { load: async () => (await import('@/screens/settings/Profile/Profile')).Profile },
  'profile/init/nickname': {
    // The nickname, segment and avatar screens are separate routes without parameters. As with
    // deleting an account, the order in which they follow one another is set by the screens and
    // not here.
    load: async () => (await import('@/screens/settings/ProfileInit/ProfileInitNickname')).ProfileInitNickname,
  },
  'profile/init/segment': {
    load: async () => (await import('@/screens/settings/ProfileInit/ProfileInitSegment')).ProfileInitSegment,
  },
  'profile/init/avatar': {
    load: async () => (await import('@/screens/settings/ProfileInit/ProfileInitAvatar')).ProfileInitAvatar,
  },
  'profile/qr-share': {
    load: async () => (await import('@/screens/settings/ProfileQrShare/ProfileQrShare')).ProfileQrShare,
  },
};
