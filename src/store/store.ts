import { persistStore } from 'redux-persist';
import { createStore } from '@/store/createStore';
import type { RootState } from '@/store/rootReducer';

export type { RootState } from '@/store/rootReducer';

/** The app's one store, and what tells when the device's copy is back in it. */
export const store = createStore();
export const persistor = persistStore(store);

export type AppDispatch = typeof store.dispatch;
/** An asynchronous action: `dispatch` gives back the promise of its result. */
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;
