/*
 * Checks what survives a restart of the store, using a real state file in a temporary folder that
 * is removed at the end.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const folder = mkdtempSync(join(tmpdir(), 'state-'));
afterAll(() => rmSync(folder, { recursive: true }));

function start(): typeof import('./store') {
  process.env.LOCAL_STATE = join(folder, 'state.json');
  // Forgetting the loaded module makes `require` run the store afresh, as a new process would,
  // with the path set above.
  jest.resetModules();
  return require('./store');
}

test('a stored section keeps what it has, and gets from its seed what it lacks', () => {
  const before = start();
  before.section('plans', () => ({ plans: ['Kyoto'] })).plans.pop();
  before.save();

  // The emptied list stays empty, since only the missing `covers` comes from the seed.
  const after = start().section('plans', () => ({ plans: ['Kyoto'], covers: ['maple'] }));
  expect(after).toEqual({ plans: [], covers: ['maple'] });
});

test('a state of another version is set aside', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  writeFileSync(join(folder, 'state.json'), JSON.stringify({ version: 2, sections: { plans: { plans: [] } } }));
  expect(start().section('plans', () => ({ plans: ['Kyoto'] }))).toEqual({ plans: ['Kyoto'] });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('state.json.old'));
});
