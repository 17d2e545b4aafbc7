import type { Action } from '@reduxjs/toolkit';
import { createStore } from '@/store/createStore';

export type TestStore = ReturnType<typeof createStore>;

/** The app's store, new, after these actions. Nothing is read from the device or written to it. */
export function testStore(...actions: Action[]): TestStore {
  const store = createStore();
  for (const action of actions) store.dispatch(action);
  return store;
}
