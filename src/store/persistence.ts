import type { Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';
import { isRecord } from '@/api/replies';
import { deviceStorage } from '@/platform/deviceStorage';

/** What a stored value has to be beyond its type, by its path: "basic.searchType". A list's check is for each entry. */
export type StoredChecks = Record<string, (value: unknown) => boolean>;

export const oneOf = (known: readonly unknown[]) => (value: unknown) => known.includes(value);

/**
 * Takes over what was stored as far as it is still what the app expects. A damaged or unknown value gives way to the
 * initial one, as does a field that an older version did not know yet; a list loses such entries.
 */
function restore(stored: unknown, initial: unknown, path: string, checks: StoredChecks): unknown {
  if (stored === undefined || stored === null) return initial;
  const isValid = checks[path] ?? ((value) => value !== null);
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored.filter(isValid) : initial;
  if (isRecord(initial)) {
    if (!isRecord(stored)) return initial;
    const keys = Object.keys({ ...initial, ...stored });
    return Object.fromEntries(keys.map((key) => [key, restore(stored[key], initial[key], `${path}.${key}`, checks)]));
  }
  const hasType = initial === undefined || initial === null || typeof stored === typeof initial;
  return hasType && isValid(stored) ? stored : initial;
}

/** Keeps the named parts of a reducer's state on the device, under a key of their own. */
export function persisted<S extends object>(
  key: string,
  whitelist: (keyof S & string)[],
  reducer: Reducer<S>,
  checks: StoredChecks = {},
  storage = deviceStorage,
): Reducer<S> {
  const startAnew: Reducer<S> = (state, action) =>
    // After a reset only redux-persist's `_persist` is left, and it takes that off before it asks here.
    reducer(state && Object.keys(state).length > 0 ? state : undefined, action);
  const stateReconciler = (stored: S, _: S, current: S): S => {
    const parts = whitelist.map((part) => [part, restore(stored[part], current[part], part, checks)]);
    return { ...current, ...Object.fromEntries(parts) };
  };
  return persistReducer<S>({ key, whitelist, storage, stateReconciler }, startAnew) as unknown as Reducer<S>;
}

/**
 * A state with everything gone but the `_persist` by which redux-persist knows that it saves here. Without that it would
 * stop saving, and the device would keep the former user's data.
 */
export function emptied<S>(state: S): S | undefined {
  if (!isRecord(state)) return undefined;
  const marks = Object.entries(state).flatMap(([key, value]) => {
    const kept = key === '_persist' ? value : emptied(value);
    return kept === undefined ? [] : [[key, kept]];
  });
  return marks.length > 0 ? (Object.fromEntries(marks) as S) : undefined;
}
