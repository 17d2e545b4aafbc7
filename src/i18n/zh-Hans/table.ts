import type { Messages } from '@/i18n/messages';
import { a11y } from '@/i18n/zh-Hans/a11y';
import { addIgspot } from '@/i18n/zh-Hans/addIgspot';
import { alert } from '@/i18n/zh-Hans/alert';
import { attrs } from '@/i18n/zh-Hans/attrs';
import { auth } from '@/i18n/zh-Hans/auth';
import { campaign } from '@/i18n/zh-Hans/campaign';
import { general } from '@/i18n/zh-Hans/general';
import { genreSearch } from '@/i18n/zh-Hans/genreSearch';
import { home } from '@/i18n/zh-Hans/home';
import { igspot } from '@/i18n/zh-Hans/igspot';
import { influencers } from '@/i18n/zh-Hans/influencers';
import { maintenance } from '@/i18n/zh-Hans/maintenance';
import { map } from '@/i18n/zh-Hans/map';
import { matome } from '@/i18n/zh-Hans/matome';
import { mypilvo } from '@/i18n/zh-Hans/mypilvo';
import { newVersion } from '@/i18n/zh-Hans/newVersion';
import { officializeModal } from '@/i18n/zh-Hans/officializeModal';
import { offline } from '@/i18n/zh-Hans/offline';
import { plan } from '@/i18n/zh-Hans/plan';
import { profile } from '@/i18n/zh-Hans/profile';
import { reload } from '@/i18n/zh-Hans/reload';
import { schedule } from '@/i18n/zh-Hans/schedule';
import { search } from '@/i18n/zh-Hans/search';
import { searchFilter } from '@/i18n/zh-Hans/searchFilter';
import { settings } from '@/i18n/zh-Hans/settings';
import { share } from '@/i18n/zh-Hans/share';
import { spot } from '@/i18n/zh-Hans/spot';
import { suggestMatome } from '@/i18n/zh-Hans/suggestMatome';
import { suggestSpot } from '@/i18n/zh-Hans/suggestSpot';
import { tutorial } from '@/i18n/zh-Hans/tutorial';
import { visitedBadgeModal } from '@/i18n/zh-Hans/visitedBadgeModal';
import { web } from '@/i18n/zh-Hans/web';
import { wobe } from '@/i18n/zh-Hans/wobe';

export const zhHans: Messages = {
  a11y,
  addIgspot,
  alert,
  attrs,
  auth,
  campaign,
  general,
  genreSearch,
  home,
  igspot,
  influencers,
  maintenance,
  map,
  matome,
  mypilvo,
  newVersion,
  officializeModal,
  offline,
  plan,
  profile,
  reload,
  schedule,
  search,
  searchFilter,
  settings,
  share,
  spot,
  suggestMatome,
  suggestSpot,
  tutorial,
  visitedBadgeModal,
  web,
  wobe,
};
