import type { Messages } from '@/i18n/messages';
import { a11y } from '@/i18n/zh-Hant/a11y';
import { addIgspot } from '@/i18n/zh-Hant/addIgspot';
import { alert } from '@/i18n/zh-Hant/alert';
import { attrs } from '@/i18n/zh-Hant/attrs';
import { auth } from '@/i18n/zh-Hant/auth';
import { campaign } from '@/i18n/zh-Hant/campaign';
import { general } from '@/i18n/zh-Hant/general';
import { genreSearch } from '@/i18n/zh-Hant/genreSearch';
import { home } from '@/i18n/zh-Hant/home';
import { igspot } from '@/i18n/zh-Hant/igspot';
import { influencers } from '@/i18n/zh-Hant/influencers';
import { maintenance } from '@/i18n/zh-Hant/maintenance';
import { map } from '@/i18n/zh-Hant/map';
import { matome } from '@/i18n/zh-Hant/matome';
import { mypilvo } from '@/i18n/zh-Hant/mypilvo';
import { newVersion } from '@/i18n/zh-Hant/newVersion';
import { officializeModal } from '@/i18n/zh-Hant/officializeModal';
import { offline } from '@/i18n/zh-Hant/offline';
import { plan } from '@/i18n/zh-Hant/plan';
import { profile } from '@/i18n/zh-Hant/profile';
import { reload } from '@/i18n/zh-Hant/reload';
import { schedule } from '@/i18n/zh-Hant/schedule';
import { search } from '@/i18n/zh-Hant/search';
import { searchFilter } from '@/i18n/zh-Hant/searchFilter';
import { settings } from '@/i18n/zh-Hant/settings';
import { share } from '@/i18n/zh-Hant/share';
import { spot } from '@/i18n/zh-Hant/spot';
import { suggestMatome } from '@/i18n/zh-Hant/suggestMatome';
import { suggestSpot } from '@/i18n/zh-Hant/suggestSpot';
import { tutorial } from '@/i18n/zh-Hant/tutorial';
import { visitedBadgeModal } from '@/i18n/zh-Hant/visitedBadgeModal';
import { web } from '@/i18n/zh-Hant/web';
import { wobe } from '@/i18n/zh-Hant/wobe';

/** Complete but for one caption of the campaign list. */
export const zhHant: Omit<Messages, 'campaign'> & { campaign: typeof campaign } = {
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
