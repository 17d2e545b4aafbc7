/*
 * Joins the English sections into one table with one entry per screen or topic. Each section lives
 * in its own module and is imported under the name that also serves as its key, so a lookup goes
 * from this table to a section and then to a text. The texts themselves are edited in the section
 * modules, not in this one.
 */
import type { Messages } from '@/i18n/messages';
import { a11y } from '@/i18n/en/a11y';
import { addIgspot } from '@/i18n/en/addIgspot';
import { alert } from '@/i18n/en/alert';
import { attrs } from '@/i18n/en/attrs';
import { auth } from '@/i18n/en/auth';
import { campaign } from '@/i18n/en/campaign';
import { general } from '@/i18n/en/general';
import { genreSearch } from '@/i18n/en/genreSearch';
import { home } from '@/i18n/en/home';
import { igspot } from '@/i18n/en/igspot';
import { influencers } from '@/i18n/en/influencers';
import { maintenance } from '@/i18n/en/maintenance';
import { map } from '@/i18n/en/map';
import { matome } from '@/i18n/en/matome';
import { mypilvo } from '@/i18n/en/mypilvo';
import { newVersion } from '@/i18n/en/newVersion';
import { officializeModal } from '@/i18n/en/officializeModal';
import { offline } from '@/i18n/en/offline';
import { plan } from '@/i18n/en/plan';
import { profile } from '@/i18n/en/profile';
import { reload } from '@/i18n/en/reload';
import { schedule } from '@/i18n/en/schedule';
import { search } from '@/i18n/en/search';
import { searchFilter } from '@/i18n/en/searchFilter';
import { settings } from '@/i18n/en/settings';
import { share } from '@/i18n/en/share';
import { spot } from '@/i18n/en/spot';
import { suggestMatome } from '@/i18n/en/suggestMatome';
import { suggestSpot } from '@/i18n/en/suggestSpot';
import { tutorial } from '@/i18n/en/tutorial';
import { visitedBadgeModal } from '@/i18n/en/visitedBadgeModal';
import { web } from '@/i18n/en/web';
import { wobe } from '@/i18n/en/wobe';

/**
 * Shorthand properties tie each key to its import name, so renaming a section's export also means
 * changing the key in Messages and in the other languages. The annotation checks the table as a
 * whole: leaving out a section that Messages requires is a type error. Inside this module, alert
 * means the section and hides the browser's global function.
 */
export const en: Messages = {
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
