/*
 * Joins the route tables of the app's areas into one, and their parameter types into one type. The
 * joined type gives the names and parameters that callers may use, and the joined table is checked
 * against it. A new area therefore has to be added to both: if its spread is left out of the
 * table, the compiler reports the missing names.
 */
import { type AuthParams, authRoutes } from '@/navigation/routes/auth';
import { type CampaignParams, campaignRoutes } from '@/navigation/routes/campaign';
import { type ContributionParams, contributionRoutes } from '@/navigation/routes/contribution';
import { type DiscoverParams, discoverRoutes } from '@/navigation/routes/discover';
import { type MapParams, mapRoutes } from '@/navigation/routes/map';
import { type MessageParams, messageRoutes } from '@/navigation/routes/message';
import { type MypilvoParams, mypilvoRoutes } from '@/navigation/routes/mypilvo';
import { type PlanParams, planRoutes } from '@/navigation/routes/plan';
import { type PlaylistParams, playlistRoutes } from '@/navigation/routes/playlist';
import type { Routes } from '@/navigation/routes/route';
import { type SearchParams, searchRoutes } from '@/navigation/routes/search';
import { type SettingsParams, settingsRoutes } from '@/navigation/routes/settings';
import { type ShareParams, shareRoutes } from '@/navigation/routes/share';
import { type SpotParams, spotRoutes } from '@/navigation/routes/spot';
import { type TieUpParams, tieUpRoutes } from '@/navigation/routes/tieUp';
import { type UserPageParams, userPageRoutes } from '@/navigation/routes/userPage';

/** Every screen of the app with its parameters, by route name. */
export type ScreenParams = AuthParams &
  CampaignParams &
  ContributionParams &
  DiscoverParams &
  MapParams &
  MessageParams &
  MypilvoParams &
  PlanParams &
  PlaylistParams &
  SearchParams &
  SettingsParams &
  ShareParams &
  SpotParams &
  TieUpParams &
  UserPageParams;

/**
 * Follows from the joined parameters, so a route added to an area becomes a valid name here
 * without further changes.
 */
export type ScreenName = keyof ScreenParams;

/**
 * Names must be unique across areas. With the same name in `mapRoutes` and `spotRoutes`, the later
 * spread would win and the spot screen would open.
 */
export const routes: Routes<ScreenParams> = {
  ...authRoutes,
  ...campaignRoutes,
  ...contributionRoutes,
  ...discoverRoutes,
  ...mapRoutes,
  ...messageRoutes,
  ...mypilvoRoutes,
  ...planRoutes,
  ...playlistRoutes,
  ...searchRoutes,
  ...settingsRoutes,
  ...shareRoutes,
  ...spotRoutes,
  ...tieUpRoutes,
  ...userPageRoutes,
};
