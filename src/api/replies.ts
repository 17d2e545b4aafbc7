/**
 * The types of the operations say what the backend should send. These check what it did send, once, in converters and
 * thunks, so that screens can trust their records.
 */

import { hasPosition } from '@/utils/coordinates';

/** Thrown for a reply or a record that can't be used. A thunk catches it like any failed request. */
export class UnusableReply extends Error {
  override name = 'UnusableReply';
}

type Maybe<T> = T | null | undefined;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The reply, if it is a record at all and not null or a gateway's HTML page. */
export function recordOf<T extends object>(reply: Maybe<T>): T {
  if (!isRecord(reply)) throw new UnusableReply('The reply is no record');
  return reply;
}

/** The record, if it has the field that it is known by. A converter's first step. */
export function withId<T extends object>(record: Maybe<T>, key = 'id' as keyof T): T {
  if (!recordOf(record)[key]) throw new UnusableReply(`The record has no ${String(key)}`);
  return record as T;
}

/** A list inside a record: one that is missing or null is empty, and null entries are left out. */
export const listOf = <T>(list: Maybe<readonly Maybe<T>[]>): T[] =>
  Array.isArray(list) ? list.filter((entry) => entry !== null && entry !== undefined) : [];

/** Converts each entry of such a list and passes over those for which the converter throws. */
export const convertEach = <Reply, Converted>(
  list: Maybe<readonly Reply[]>,
  convert: (reply: Reply) => Converted,
): Converted[] =>
  listOf(list).flatMap((entry) => {
    try {
      return [convert(entry)];
    } catch {
      return [];
    }
  });

/**
 * The list that a request was made for: `itemsOf(data.items, convertSpot)`. Null is an empty list, but a reply that
 * doesn't even name the list is a failure and must not pass for "nothing found".
 */
export function itemsOf<Reply, Converted>(list: Maybe<readonly Reply[]>, convert: (reply: Reply) => Converted) {
  if (list !== null && !Array.isArray(list)) throw new UnusableReply('The reply holds no list');
  return convertEach(list, convert);
}

/** A text to show: never "null". */
export const textOf = (value: unknown): string =>
  typeof value === 'string' ? value : typeof value === 'number' ? String(value) : '';

/** A number, also one that came as a text like "4.2"; nothing for anything else. */
export function numberOf(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** Nothing for a place without coordinates. */
export function positionOf(place: { latitude?: unknown; longitude?: unknown }) {
  const [latitude, longitude] = [numberOf(place.latitude), numberOf(place.longitude)];
  if (latitude === undefined || longitude === undefined) return undefined;
  return hasPosition({ latitude, longitude }) ? { latitude, longitude } : undefined;
}
