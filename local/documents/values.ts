/** A field's value as the protocol writes it: `{ stringValue: 'a' }`, `{ integerValue: '1' }`. */
export interface Value {
  nullValue?: null;
  booleanValue?: boolean;
  integerValue?: string;
  doubleValue?: number;
  timestampValue?: string;
  stringValue?: string;
  referenceValue?: string;
  mapValue?: { fields?: Fields };
}
export type Fields = Record<string, Value>;

function toValue(plain: unknown): Value {
  if (typeof plain === 'string') return { stringValue: plain };
  if (typeof plain === 'boolean') return { booleanValue: plain };
  if (typeof plain === 'number') return { integerValue: String(plain) };
  if (plain instanceof Date) return { timestampValue: plain.toISOString() };
  return plain ? { mapValue: { fields: toFields(plain) } } : { nullValue: null };
}

export const toFields = (record: object): Fields =>
  Object.fromEntries(Object.entries(record).map(([name, plain]) => [name, toValue(plain)]));

/** Values of different kinds have an order too: that of this list. */
const KINDS = ['null', 'boolean', 'number', 'timestamp', 'string', 'reference', 'map'];

function comparable(value: Value): [kind: string, content: string | number | boolean] {
  const [type = '', content] = Object.entries(value)[0] ?? [];
  const kind = type.replace('Value', '');
  if (kind === 'integer' || kind === 'double') return ['number', Number(content)];
  // Times may differ in the number of their decimals.
  if (kind === 'timestamp')
    return [kind, content.replace(/\.?(\d*)Z$/, (_: string, rest: string) => rest.padEnd(9, '0'))];
  // References are compared without the project's own part.
  if (kind === 'reference') return [kind, pathOf(content)];
  return [kind, kind === 'map' ? JSON.stringify(content) : (content ?? 0)];
}

export function compare(a: Value, b: Value): number {
  const [kindA, x] = comparable(a);
  const [kindB, y] = comparable(b);
  if (kindA !== kindB) return KINDS.indexOf(kindA) - KINDS.indexOf(kindB);
  return x === y ? 0 : x < y ? -1 : 1;
}

export const isSameKind = (a: Value, b: Value) => comparable(a)[0] === comparable(b)[0];

/** What follows the project and database in a document's full name. */
export const pathOf = (name: string) => name.slice(name.indexOf('/documents') + '/documents/'.length);

/** "members.`a-b`" names the field "a-b" of the map "members". */
const segments = (path: string) =>
  [...path.matchAll(/`((?:[^`\\]|\\.)*)`|[^.`]+/g)].map(([whole, quoted]) => quoted?.replace(/\\(.)/g, '$1') ?? whole);

export const getField = (fields: Fields, path: string): Value | undefined =>
  segments(path).reduce<Value | undefined>((value, name) => value?.mapValue?.fields?.[name], { mapValue: { fields } });

/** No value removes the field. */
export function setField(fields: Fields, path: string, value: Value | undefined) {
  const names = segments(path);
  const last = names.pop() ?? '';
  const map = names.reduce((inner, name) => {
    const next = inner[name]?.mapValue ? inner[name] : (inner[name] = { mapValue: {} });
    return (next.mapValue!.fields ??= {});
  }, fields);
  if (value) map[last] = value;
  else delete map[last];
}
