/*
 * Joins the Japanese sections into one table with one entry per screen or topic. Every section
 * comes from its own module and keeps its import name as its key, the same arrangement as in the
 * English table. Code that holds this table reaches a text through the section key and then the
 * keys inside that section.
 */
import { a11y } from '@/i18n/ja/a11y';
import { addIgspot } from '@/i18n/ja/addIgspot';
import { alert } from '@/i18n/ja/alert';
import { attrs } from '@/i18n/ja/attrs';
import { auth } from '@/i18n/ja/auth';
import { campaign } from '@/i18n/ja/campaign';
import { general } from '@/i18n/ja/general';
import { genreSearch } from '@/i18n/ja/genreSearch';
import { home } from '@/i18n/ja/home';
import { igspot } from '@/i18n/ja/igspot';
import { influencers } from '@/i18n/ja/influencers';
import { maintenance } from '@/i18n/ja/maintenance';
import { map } from '@/i18n/ja/map';
import { matome } from '@/i18n/ja/matome';
import { mypilvo } from '@/i18n/ja/mypilvo';
import { newVersion } from '@/i18n/ja/newVersion';
import { officializeModal } from '@/i18n/ja/officializeModal';
import { offline } from '@/i18n/ja/offline';
import { plan } from '@/i18n/ja/plan';
import { profile } from '@/i18n/ja/profile';
import { reload } from '@/i18n/ja/reload';
import { schedule } from '@/i18n/ja/schedule';
import { search } from '@/i18n/ja/search';
import { searchFilter } from '@/i18n/ja/searchFilter';
import { settings } from '@/i18n/ja/settings';
import { share } from '@/i18n/ja/share';
import { spot } from '@/i18n/ja/spot';
import { suggestMatome } from '@/i18n/ja/suggestMatome';
import { suggestSpot } from '@/i18n/ja/suggestSpot';
import { tutorial } from '@/i18n/ja/tutorial';
import { visitedBadgeModal } from '@/i18n/ja/visitedBadgeModal';
import { web } from '@/i18n/ja/web';
import { wobe } from '@/i18n/ja/wobe';

/**
 * No type annotation stands here, so the table's type is inferred from the sections, and a
 * forgotten entry is not reported at this spot. A new section needs its import, its line below and
 * the matching entry in the other languages. The entries refer to the imported objects themselves
 * and copy nothing.
 */
export const ja = {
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
