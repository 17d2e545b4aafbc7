/*
 * Builds the Redux store around the root reducer. `persisted` wraps that reducer and is given the
 * three slices to keep, together with `stored`, which names a check for each field by its path,
 * slice first. Thunks run through `sessionThunks`, the only middleware.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import { isRecord } from '@/api/replies';
import { locales } from '@/i18n/Translator';
import { hasTabs } from '@/platform/device';
import { oneOf, persisted, type StoredChecks } from '@/store/persistence';
import { sessionThunks } from '@/store/requests';
import { rootReducer, type RootState } from '@/store/rootReducer';
import { isHistoryEntry } from '@/store/searchHistories/slice';
import { tabsStorage } from '@/store/tabsStorage';

const isText = (value: unknown) => typeof value === 'string';
const stored: StoredChecks = {
  'appParam.locale': oneOf(locales),
  'appParam.loginHistories': isText,
  'appParam.appReviewLastShowDate': isText,
  'notices.allUserNotices': isRecord,
  'notices.personalNotices': isRecord,
  'searchHistories.histories': isHistoryEntry,
};

/**
 * Each call builds a separate store. The `Tuple` replaces the default middleware altogether, so a
 * further one has to be listed there.
 */
export const createStore = () =>
  configureStore({
    reducer: persisted<RootState>(
      'root',
      ['appParam', 'notices', 'searchHistories'],
      rootReducer,
      stored,
      hasTabs ? tabsStorage() : undefined,
    ),
    // Without Redux Toolkit's immutability and serialisability checks, which would walk all tables at each action.
    middleware: () => new Tuple(sessionThunks),
  });
