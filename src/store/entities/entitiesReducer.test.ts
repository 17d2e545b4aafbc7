import { entitiesReducer, initialState } from '@/store/entities/entitiesReducer';
import { normalise, type EntitiesState } from '@/store/entities/tables';

const records = (from: number, count: number, name: string) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, name })) as never[];

test('a page of records leaves every other record and table as it is', () => {
  const before = entitiesReducer(initialState(), { type: 'a', payload: normalise('spots', records(0, 10_000, 'old')) });
  const after = entitiesReducer(before, { type: 'b', payload: normalise('spots', records(9_980, 30, 'new')) });

  const kept = Object.keys(before.spots).filter((id) => after.spots[id] === before.spots[id]);
  expect(kept).toHaveLength(9_980);
  expect(Object.keys(after.spots)).toHaveLength(10_010);
  expect({ ...after, spots: null }).toEqual({ ...before, spots: null });
  expect(after.plans).toBe(before.plans);
  expect(entitiesReducer(after, { type: 'c', payload: normalise('spots', []) })).toBe(after);
});

test('the list of plans keeps what only a whole plan has', () => {
  const plan = { id: 1, title: '旅', memo: 'x', dateItems: ['1日目'], links: ['a'], prices: [3] };
  const list = (...plans: object[]) => ({
    type: 'Plan/mypilvo/addRecords',
    payload: normalise('plans', plans as never),
  });
  const full = entitiesReducer(initialState(), { type: 'Plan/set', payload: normalise('plans', [plan as never]) });
  const { plans } = entitiesReducer(full, list({ id: 1, title: '新しい旅', memo: undefined }, { id: 2, title: '海' }));
  expect(plans[1]).toEqual({ ...plan, title: '新しい旅', memo: undefined });
  expect(plans[2]).toEqual({ id: 2, title: '海', dateItems: [], links: [], prices: [] });
});

describe('the messages of a chat', () => {
  const message = (id: number) => ({
    id: `m${id}`,
    authId: 'a',
    userId: '1',
    deleted: false,
    createdAt: id,
    updatedAt: id,
  });
  const change = (state: EntitiesState, name: string, ...ids: number[]) => {
    const { entities, result } = normalise('messages', ids.map(message));
    const type = `DirectMessageRooms/Messages/${name}Messages`;
    return entitiesReducer(state, { type, payload: { roomId: 'r', entities, messages: result, ids: result } });
  };
  const range = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, i) => from - i);
  const shown = (state: EntitiesState) => state.directMessageRooms.r?.messages.map((key) => Number(key.slice(1)));

  test('stay in order, each once', () => {
    let state = change(initialState(), 'set', ...range(20, 5));
    state = change(state, 'append', 5, ...range(4, 1));
    expect(shown(state)).toEqual(range(20, 1));
    // The live query gives its newest fifteen at each change, here in another order and with one more.
    state = change(state, 'prepend', 8, 21, 20);
    expect(shown(state)).toEqual([21, 20, ...range(19, 8), 7, 6, 5, 4, 3, 2, 1]);
    state = change(state, 'remove', 21, 1);
    expect(shown(state)).toEqual(range(20, 2));
    expect(state.messages.m21).toEqual(message(21));
  });

  test.each([
    ['append', [2, 1]],
    ['prepend', [2, 1]],
    ['remove', undefined],
  ])('%s works on a room that a logout has just emptied', (name, expected) => {
    expect(shown(change(initialState(), name, 2, 1))).toEqual(expected);
  });
});
