/**
 * A table that grows to thousands of records can't be copied whole for each page that comes in: that alone takes longer
 * than a frame. So its records lie in many small buckets, of which a change copies only those that it touches. For
 * everybody else it is an ordinary object that can't be written to.
 */
type Records<T> = Readonly<Record<string, T>>;

/** A power of two, so that the hash needs no division. */
const BUCKETS = 256;
const none: Records<never> = Object.freeze({});
const bucketsOf = new WeakMap<object, readonly Records<unknown>[]>();

function indexOf(key: string) {
  let hash = 0;
  for (let i = 0; i < key.length; i += 1) hash = (hash * 31 + key.charCodeAt(i)) | 0;
  return hash & (BUCKETS - 1);
}

function tableOf<T>(buckets: readonly Records<T>[]): Record<string, T> {
  const bucketOf = (key: string | symbol) => (typeof key === 'string' ? buckets[indexOf(key)]! : none) as object;
  const table = new Proxy<Record<string, T>>(
    {},
    {
      get: (_, key) => Reflect.get(bucketOf(key), key),
      has: (_, key) => Reflect.has(bucketOf(key), key),
      ownKeys: () => buckets.flatMap((bucket) => Object.keys(bucket)),
      getOwnPropertyDescriptor: (_, key) => {
        const descriptor = Reflect.getOwnPropertyDescriptor(bucketOf(key), key);
        return descriptor && { ...descriptor, configurable: true };
      },
      set: () => false,
    },
  );
  bucketsOf.set(table, buckets);
  return table;
}

/** The table with these records put over it; undefined takes a record out. */
export function withRecords<T>(table: Records<T>, records: Records<NoInfer<T> | undefined>): Record<string, T> {
  const known = bucketsOf.get(table) as readonly Records<T>[] | undefined;
  const buckets: Record<string, T>[] = known ? [...known] : Array.from({ length: BUCKETS }, () => none);
  const copied = new Set<number>();
  for (const [key, record] of Object.entries(known ? records : { ...table, ...records })) {
    const index = indexOf(key);
    if (!copied.has(index)) buckets[index] = { ...buckets[index] };
    copied.add(index);
    if (record === undefined) delete buckets[index]![key];
    else buckets[index]![key] = record;
  }
  return tableOf(buckets);
}
