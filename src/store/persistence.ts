import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Takes over what was stored, as far as it still has the form that the app expects: a damaged value gives way to the
 * initial one, and fields that an older version did not know yet get their initial values.
 */
function restore<S extends object>(stored: unknown, current: S): S {
  if (!isRecord(stored)) return current;
  const restored = Object.entries(current).map(([key, initial]) => {
    const value = stored[key];
    if (key === '_persist' || value === undefined || value === null) return [key, initial];
    if (isRecord(initial)) return [key, isRecord(value) ? { ...initial, ...value } : initial];
    return [key, Array.isArray(initial) === Array.isArray(value) ? value : initial];
  });
  return { ...current, ...Object.fromEntries(restored) };
}

/** Keeps the named parts of a reducer's state on the device, under a key of their own. */
export function persisted<S extends object>(
  key: string,
  whitelist: (keyof S & string)[],
  reducer: Reducer<S>,
): Reducer<S> {
  const startAnew: Reducer<S> = (state, action) =>
    // After a reset only the marks of the library are left, and it takes those off before it asks here.
    reducer(state && Object.keys(state).length > 0 ? state : undefined, action);
  return persistReducer<S>(
    { key, whitelist, storage: AsyncStorage, stateReconciler: (stored, _, current) => restore(stored, current) },
    startAnew,
  ) as unknown as Reducer<S>;
}

/**
 * A state with everything gone but the marks by which the library knows that it saves here. Without them it would stop
 * saving, and the device would keep the former user's data.
 */
export function emptied<S>(state: S): S | undefined {
  if (!isRecord(state)) return undefined;
  const marks = Object.entries(state).flatMap(([key, value]) => {
    const kept = key === '_persist' ? value : emptied(value);
    return kept === undefined ? [] : [[key, kept]];
  });
  return marks.length > 0 ? (Object.fromEntries(marks) as S) : undefined;
}
