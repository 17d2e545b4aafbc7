import { configureStore } from '@reduxjs/toolkit';
import { isRecord } from '@/api/replies';
import { locales } from '@/i18n/Translator';
import { oneOf, persisted, type StoredChecks } from '@/store/persistence';
import { voidRequestsAtReset } from '@/store/requests';
import { rootReducer, type RootState } from '@/store/rootReducer';

const isText = (value: unknown) => typeof value === 'string';
const stored: StoredChecks = {
  'appParam.locale': oneOf(locales),
  'appParam.loginHistories': isText,
  'appParam.appReviewLastShowDate': isText,
  'notices.allUserNotices': isRecord,
  'notices.personalNotices': isRecord,
  'searchHistories.histories': isRecord,
};

export const createStore = () =>
  configureStore({
    reducer: persisted<RootState>('root', ['appParam', 'notices', 'searchHistories'], rootReducer, stored),
    // Only the thunk middleware: Redux Toolkit's immutability and serialisability checks would walk all tables at each
    // action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }),
    enhancers: (defaults) => defaults().concat(voidRequestsAtReset),
  });
