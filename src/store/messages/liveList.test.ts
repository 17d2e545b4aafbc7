/*
 * Checks how a room's message list follows its live query, by feeding made-up results to
 * `followResult` and comparing ids, cursors and object identity. `listening` plays the caller: it
 * keeps the list and the last result's ids between calls of `hear`, while `page` adds older
 * history by hand. A stored message's id is usually its time, so expected lists read as runs of
 * numbers. Fifteen messages, as in `down(40, 26)`, make a full result.
 */
import { addedInFront, followResult, writtenSince, type LiveList } from '@/store/messages/liveList';
import type { DmMessageRecord } from '@/store/messages/records';

/** A number is a message that the server stored at that time; a text is one of our own, still pending. */
type Entry = number | string | DmMessageRecord;

function message(entry: Entry): DmMessageRecord {
  if (typeof entry === 'object') return entry;
  const confirmedAt = typeof entry === 'number' ? entry : undefined;
  const time = confirmedAt ?? 5000;
  return { id: String(entry), authId: 'a', userId: '1', deleted: false, createdAt: time, updatedAt: time, confirmedAt };
}

const down = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, index) => from - index);
const stored = (id: string, at: number) => ({ ...message(at), id });

/** A room that is listened to. Cursors are the ids of their messages. */
function listening() {
  let list: LiveList<string> = { messages: [] };
  let before: string[] = [];
  const written: string[] = [];
  return {
    hear(entries: Entry[], { fromCache = false } = {}) {
      const messages = entries.map(message);
      const ids = messages.map(({ id }) => id);
      // Compared with the last result, not with the list: older messages that came through `page`
      // were not in it, and so aren't reported as removed.
      const removedIds = before.filter((id) => !ids.includes(id));
      const next = followResult(list, { messages, removedIds, cursor: ids.at(-1), fromCache });
      // Must run before `list` is replaced, since `writtenSince` judges by the old `completeUntil`
      // and the old ids.
      written.push(...writtenSince(list, next.messages).map(({ id }) => id));
      list = next;
      before = ids;
    },
    page(times: number[]) {
      list = { ...list, messages: [...list.messages, ...times.map(message)], cursor: String(times.at(-1)) };
    },
    list: () => list,
    written,
    shown: () => list.messages.map(({ id }) => Number(id) || id),
  };
}

function withOlderPage() {
  const room = listening();
  room.hear(down(40, 26));
  room.page(down(25, 11));
  return room;
}

// In the first case 27 ends a full result, so 26, though reported as removed, stays because 26 <=
// 27: it was pushed out. In the third case 26 is newer than the last one, 25, so it was deleted.
test.each<[string, Entry[][], Entry[]]>([
  ['what a new message pushes out stays', [down(41, 27), down(43, 29)], down(43, 11)],
  ['a deleted one goes, and what fills its place stays put', [[40, ...down(38, 25)]], [40, ...down(38, 11)]],
  ['the oldest of the result is deleted', [[...down(40, 27), 25]], [...down(40, 27), ...down(25, 11)]],
  ['a result that the cache can’t fill up takes no older ones away', [down(39, 26)], down(39, 11)],
  ['a refused message goes again', [['mine', ...down(40, 27)], down(40, 26)], down(40, 11)],
  [
    'pending ones keep the order of their sending, and the server’s time places them in the end',
    [
      ['a', ...down(40, 27)],
      ['a', 'b', ...down(40, 28)],
      ['b', 42, stored('a', 41), ...down(40, 29)],
    ],
    ['b', 42, 'a', ...down(40, 11)],
  ],
])('%s', (_, results, shown) => {
  const room = withOlderPage();
  for (const result of results) room.hear(result);
  expect(room.shown()).toEqual(shown);
  expect(room.list().cursor).toBe('11');
});

test('a message keeps the time that it was first shown with, and others are not touched', () => {
  const room = withOlderPage();
  room.hear(['mine', ...down(40, 27)]);
  const [, neighbour] = room.list().messages;
  room.hear([stored('mine', 41), ...down(40, 27)]);
  expect(room.list().messages[0]).toMatchObject({ createdAt: 5000, confirmedAt: 41 });
  expect(room.list().messages[1]).toBe(neighbour);
});

test.each([
  ['still pending', 'mine'],
  ['confirmed before the server’s result has come', stored('mine', 61)],
])('after more new messages than a result holds the list starts afresh, with our own %s', (_, mine) => {
  const room = withOlderPage();
  room.hear([mine, ...down(40, 27)], { fromCache: true });
  // 47 lies above 40, up to which the list was complete, so 41 to 46 may be missing and the old
  // messages go. The cached result must not raise that limit to 61, or the gap would go unnoticed.
  room.hear([mine, ...down(60, 47)]);
  expect(room.shown()).toEqual(['mine', ...down(60, 47)]);
  expect(room.list().cursor).toBe('47');
});

test('a short conversation has no older page, and a long one has it also after an empty start offline', () => {
  const [short, long] = [listening(), listening()];
  short.hear(down(14, 1));
  // A full result now, but its last message, 2, is not above the 14 already covered, so no cursor
  // is set; 1 stays as pushed out.
  short.hear(down(16, 2));
  expect(short.list().cursor).toBeUndefined();
  expect(short.shown()).toEqual(down(16, 1));

  long.hear([], { fromCache: true });
  long.hear(down(40, 26));
  expect(long.list().cursor).toBe('26');
});

test('new is what is written from now on, not what loads, returns or takes a deleted one’s place', () => {
  const [long, empty] = [listening(), listening()];
  long.hear(down(39, 25), { fromCache: true });
  long.hear(down(40, 26));
  long.hear(down(39, 25));
  long.hear(down(39, 25), { fromCache: true });
  expect(long.written).toEqual([]);
  long.hear([42, 41, ...down(39, 27)]);
  expect(long.written).toEqual(['41', '42']);

  empty.hear([], { fromCache: true });
  // An empty result from the server sets the limit to 0, where the cached one left none; without
  // it, 1 would count as merely loaded.
  empty.hear([]);
  empty.hear([1]);
  expect(empty.written).toEqual(['1']);
});

test('the list is stored whole after a removal, or where a fast clock would disorder it', () => {
  const [theirs, old] = [message(3), message(1)];
  const ours = { ...message('ours'), confirmedAt: 2 };
  expect(addedInFront([old], [theirs, old])).toEqual([theirs]);
  // `ours` shows 5000 but stands below `theirs` with 3, so the times shown are out of order.
  expect(addedInFront([ours, old], [theirs, ours, old])).toBeUndefined();
  expect(addedInFront([theirs, old], [old])).toBeUndefined();
});
