import { configureStore } from '@reduxjs/toolkit';
import { persisted } from '@/store/persistence';
import { voidRequestsAtLogout } from '@/store/requests';
import { rootReducer, type RootState } from '@/store/rootReducer';

export const createStore = () =>
  configureStore({
    reducer: persisted<RootState>('root', ['appParam', 'notices', 'searchHistories'], rootReducer),
    // Only the middleware for asynchronous actions: the checks of development builds walk all tables at each action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }),
    enhancers: (defaults) => defaults().concat(voidRequestsAtLogout),
  });
