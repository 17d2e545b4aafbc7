import type { Messages } from '@/i18n/messages';
import { a11y } from '@/i18n/ko/a11y';
import { addIgspot } from '@/i18n/ko/addIgspot';
import { alert } from '@/i18n/ko/alert';
import { attrs } from '@/i18n/ko/attrs';
import { auth } from '@/i18n/ko/auth';
import { campaign } from '@/i18n/ko/campaign';
import { general } from '@/i18n/ko/general';
import { genreSearch } from '@/i18n/ko/genreSearch';
import { home } from '@/i18n/ko/home';
import { igspot } from '@/i18n/ko/igspot';
import { influencers } from '@/i18n/ko/influencers';
import { maintenance } from '@/i18n/ko/maintenance';
import { map } from '@/i18n/ko/map';
import { matome } from '@/i18n/ko/matome';
import { mypilvo } from '@/i18n/ko/mypilvo';
import { newVersion } from '@/i18n/ko/newVersion';
import { officializeModal } from '@/i18n/ko/officializeModal';
import { offline } from '@/i18n/ko/offline';
import { plan } from '@/i18n/ko/plan';
import { profile } from '@/i18n/ko/profile';
import { reload } from '@/i18n/ko/reload';
import { schedule } from '@/i18n/ko/schedule';
import { search } from '@/i18n/ko/search';
import { searchFilter } from '@/i18n/ko/searchFilter';
import { settings } from '@/i18n/ko/settings';
import { share } from '@/i18n/ko/share';
import { spot } from '@/i18n/ko/spot';
import { suggestMatome } from '@/i18n/ko/suggestMatome';
import { suggestSpot } from '@/i18n/ko/suggestSpot';
import { tutorial } from '@/i18n/ko/tutorial';
import { visitedBadgeModal } from '@/i18n/ko/visitedBadgeModal';
import { web } from '@/i18n/ko/web';
import { wobe } from '@/i18n/ko/wobe';

export const ko: Messages = {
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
