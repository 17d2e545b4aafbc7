import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Takes over what was stored as far as it still has the form that the app expects. A damaged value gives way to the
 * initial one, as does a field that an older version did not know yet.
 */
function restore(stored: unknown, initial: unknown): unknown {
  if (stored === undefined || stored === null) return initial;
  if (initial === undefined || initial === null) return stored;
  if (isRecord(initial) && isRecord(stored)) {
    const fields = Object.entries(initial).map(([key, value]) => [key, restore(stored[key], value)]);
    return { ...stored, ...Object.fromEntries(fields) };
  }
  return typeof stored === typeof initial && Array.isArray(stored) === Array.isArray(initial) && !isRecord(initial)
    ? stored
    : initial;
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
  const stateReconciler = (stored: S, _: S, current: S): S => {
    const parts = whitelist.map((part) => [part, restore(stored[part], current[part])]);
    return { ...current, ...Object.fromEntries(parts) };
  };
  return persistReducer<S>(
    { key, whitelist, storage: AsyncStorage, stateReconciler },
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
