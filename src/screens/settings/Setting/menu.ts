/*
 * Describes the rows of the settings menu as data, and derives from it the type of their keys.
 * Rows that lead to a further screen show an arrow, and rows that act on the spot or leave for
 * elsewhere do not. The screen draws the table, and useInjection turns the keys into actions.
 */
import {
  AccountIcon,
  BeginnerSignIcon,
  ClipboardAndWritingIcon,
  GlobalLineIcon,
  HandHeartLineIcon,
  InfoIcon,
  KeyIcon,
  LikeLineIcon,
  LogoutIcon,
  ResetIcon,
  ShareAppIcon,
  SwipeScreenLineIcon,
  ThumbupBorderIcon,
} from '@/components/icons';
import type { SettingMenuItem } from '@/screens/settings/parts/SettingItem';

/**
 * The type parameter keeps each key as a literal. With a plain string, MenuKey would widen to
 * string and the switch over it would no longer be checked.
 */
const opens = <Key extends string>(navigateKey: Key, title: SettingMenuItem['title'], Icon: SettingMenuItem['Icon']) =>
  ({ navigateKey, title, Icon, rightArrow: true }) as SettingMenuItem<Key>;

/**
 * The override has to follow the spread, or the arrow set by opens would win.
 */
const does: typeof opens = (...row) => ({ ...opens(...row), rightArrow: false });

/** The rows of the settings' first screen, card by card. */
export const MENU = [
  [opens('app/settings/swipe-setting', 'settings.top.itemSwipe', SwipeScreenLineIcon)],
  [opens('app/settings/language', 'settings.language.itemLanguage', GlobalLineIcon)],
  [
    opens('profile/edit', 'profile.editProfile.editProfile', AccountIcon),
    opens('app/settings/account/main', 'settings.top.itemAccount', KeyIcon),
  ],
  [
    does('app/settings/beginner', 'general.term.pilvoGuideForBeginner', BeginnerSignIcon),
    does('OfficialSNS', 'settings.top.itemSns', LikeLineIcon),
    does('Review', 'settings.top.itemReview', ThumbupBorderIcon),
    does('Share', 'settings.top.itemIntroduce', ShareAppIcon),
  ],
  [opens('spot-idea', 'mypilvo.fanModal.suggestSpot', ClipboardAndWritingIcon)],
  [opens('app/settings/others/main', 'general.term.other', InfoIcon)],
  [does('ResetSwipe', 'settings.top.itemReset', ResetIcon), does('Logout', 'settings.top.logout', LogoutIcon)],
  [opens('app/settings/sponsor', 'settings.sponsors.individualSponsors', HandHeartLineIcon)],
];

/**
 * Indexes twice, first by card and then by row, which gives the union of all keys. A new row in
 * MENU extends it by itself.
 */
export type MenuKey = (typeof MENU)[number][number]['navigateKey'];
