/*
 * Answers a structured query from the store's documents in a fixed order of steps: pick the
 * collection, filter, sort, cut at the cursor, then limit. The filter tree is walked recursively,
 * and its leaves compare a document's value with the given one. A single function, `place`, both
 * sorts the documents and finds where the cursor falls among them, so the two can't disagree about
 * the order.
 */
import { type Document, documentsIn, Refusal } from './store';
import { compare, getField, isSameKind, pathOf, type Value } from './values';

type Direction = 'ASCENDING' | 'DESCENDING';
interface Cursor {
  values: Value[];
  before?: boolean;
}

interface Filter {
  fieldFilter?: { op: string; field: { fieldPath: string }; value: Value };
  compositeFilter?: { op: string; filters: Filter[] };
}

/** A query as the client sends it. */
export interface Query {
  parent: string;
  structuredQuery: {
    from: { collectionId: string }[];
    where?: Filter;
    orderBy?: { field: { fieldPath: string }; direction?: Direction }[];
    startAt?: Cursor;
    limit?: number | { value: number };
  };
}

type Found = [path: string, document: Document];

/**
 * Each test reads the result of comparing the document's value with the filter's: 3 against 5
 * gives -1, which passes LESS_THAN and fails EQUAL.
 */
const TESTS: Record<string, (order: number) => boolean> = {
  EQUAL: (order) => order === 0,
  LESS_THAN: (order) => order < 0,
  LESS_THAN_OR_EQUAL: (order) => order <= 0,
  GREATER_THAN: (order) => order > 0,
  GREATER_THAN_OR_EQUAL: (order) => order >= 0,
};

const valueOf = ([path, { fields }]: Found, field: string): Value | undefined =>
  field === '__name__' ? { referenceValue: `/documents/${path}` } : getField(fields, field);

function fits(found: Found, filter: Filter | undefined): boolean {
  if (!filter) return true;
  // Any other composite, such as OR, has no fieldFilter and so ends in the refusal below.
  if (filter.compositeFilter?.op === 'AND') return filter.compositeFilter.filters.every((one) => fits(found, one));
  const { op = '', field, value } = filter.fieldFilter ?? {};
  const test = TESTS[op];
  if (!test || !field || !value)
    throw new Refusal('UNIMPLEMENTED', 12, `Not a condition known here: ${JSON.stringify(filter)}`);
  const actual = valueOf(found, field.fieldPath);
  // A missing field or a value of another kind never matches, so the text "2" is not GREATER_THAN
  // the number 1.
  return !!actual && isSameKind(actual, value) && test(compare(actual, value));
}

/** The path of the collection that a query looks at. */
export const collectionOf = ({ parent, structuredQuery }: Query) =>
  [pathOf(parent), structuredQuery.from[0]?.collectionId].filter(Boolean).join('/');

export function runQuery(query: Query): Found[] {
  const { where, orderBy = [], startAt, limit } = query.structuredQuery;
  // Documents that are equal in all other ways are ordered by their names.
  const isByName = orderBy.some(({ field }) => field.fieldPath === '__name__');
  // The added name order follows the last direction given: after createdAt DESCENDING, names
  // descend too. Without any order, names ascend.
  const orders = isByName
    ? orderBy
    : [...orderBy, { field: { fieldPath: '__name__' }, direction: orderBy.at(-1)?.direction }];

  /** Where a document stands beside the values of another one or of a cursor, which may name the first few only. */
  function place(found: Found, values: (Value | undefined)[]): number {
    for (const [index, { field, direction }] of orders.entries()) {
      const other = values[index];
      // A cursor with fewer values than there are orders is level with every document that agrees
      // on those values.
      if (!other) return 0;
      const order = compare(valueOf(found, field.fieldPath)!, other);
      if (order !== 0) return direction === 'DESCENDING' ? -order : order;
    }
    return 0;
  }
  // With `before`, documents level with the cursor are kept (0 passes); without it, only those
  // after it are (1 or more).
  const isAfterStart = (found: Found) => !startAt || place(found, startAt.values) >= (startAt.before ? 0 : 1);

  // Documents that lack a field in the order are dropped before sorting, which `place` relies on
  // when it takes each value as present. The limit comes last, so it counts from the cursor.
  return documentsIn(collectionOf(query))
    .filter((found) => fits(found, where) && orders.every(({ field }) => valueOf(found, field.fieldPath)))
    .sort((a, b) =>
      place(
        a,
        orders.map(({ field }) => valueOf(b, field.fieldPath)),
      ),
    )
    .filter(isAfterStart)
    .slice(0, (typeof limit === 'object' ? limit.value : limit) ?? Infinity);
}
