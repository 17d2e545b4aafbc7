/** @jest-environment ./local/testEnvironment.js */
import { readdirSync, readFileSync } from 'node:fs';
import { GROUPS } from './backend';

// The store is replaced by one that hands back each section's seed, so the handlers load with
// their first data.
jest.mock('../store', () => ({ section: (_name: string, seed: () => object) => seed() }));

const TABLES = 'src/api/operations';

test('every operation that the app calls has a handler', () => {
  const app = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join('\n');
  // As `Spot.fetchSpot`, or as 'fetchSpot' where a table chooses among several.
  const named = new Set(app.match(/(?<=[.'])\w+/g));
  const called = readdirSync(TABLES)
    .flatMap((file) => Object.entries<object>(require(`../../${TABLES}/${file}`)))
    .flatMap(([table, operations]) => (table.endsWith('Operations') ? Object.entries(operations) : []))
    .filter(([name]) => named.has(name));
  // Operations are compared as objects, not by name, so a handler in one table does not cover an
  // operation of the same name in another.
  const handled = GROUPS.flatMap(({ operations, handlers }) => Object.keys(handlers).map((name) => operations[name]));

  // Without this, a search that finds no calls would let the next check pass on an empty list.
  expect(called).not.toEqual([]);
  expect(called.filter(([, operation]) => !handled.includes(operation))).toEqual([]);
});
