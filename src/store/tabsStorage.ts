import { isRecord, listOf } from '@/api/replies';
import { deviceStorage } from '@/platform/deviceStorage';
import { inTurn } from '@/platform/inTurn';
import { joinHistories, type SearchHistoryEntry } from '@/store/searchHistories/slice';

type Part = Record<string, unknown>;
type Stored = Partial<Record<'appParam' | 'notices' | 'searchHistories', Part>>;

/** redux-persist writes each part as a text of its own. */
function parse(text: string): Stored | undefined {
  try {
    const parts = Object.entries(JSON.parse(text) as Record<string, string>);
    return Object.fromEntries(
      parts.map(([name, part]) => [name, JSON.parse(part)]).filter(([, part]) => isRecord(part)),
    );
  } catch {
    return undefined;
  }
}

const stringify = (parts: Stored) =>
  JSON.stringify(Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, JSON.stringify(part)])));

/** The fields that have changed, also those that are gone. */
const changesOf = (before: Part = {}, mine: Part = {}): Part => {
  const names = Object.keys({ ...before, ...mine });
  const changed = names.filter((name) => JSON.stringify(before[name]) !== JSON.stringify(mine[name]));
  return Object.fromEntries(changed.map((name) => [name, mine[name]]));
};

const historiesOf = ({ searchHistories }: Stored) => listOf(searchHistories?.histories as SearchHistoryEntry[]);

function join(before: Stored, mine: Stored, stored: Stored): Stored {
  const changes = changesOf(before.appParam, mine.appParam);
  const appParam = { ...stored.appParam, ...changes };
  // Who signs in or out leaves nothing of the user before, whichever tab has stored it.
  const isOwnerNew = 'userStateOwner' in changes && changes.userStateOwner !== stored.appParam?.userStateOwner;
  if (isOwnerNew) return { ...mine, appParam };
  return {
    appParam,
    notices: 'notices' in changesOf(before, mine) ? mine.notices : stored.notices,
    searchHistories: { histories: joinHistories(historiesOf(before), historiesOf(mine), historiesOf(stored)) },
  };
}

/**
 * The tabs of a browser have one record, of which each knows only what it read as it started. So a tab writes what it has
 * changed since, and leaves the rest as it is stored.
 */
export function tabsStorage(): typeof deviceStorage {
  let known: Stored = {};
  const whenWritten = inTurn();
  return {
    ...deviceStorage,
    async getItem(key) {
      const text = await deviceStorage.getItem(key);
      known = parse(text ?? '') ?? {};
      return text;
    },
    setItem: (key, text) =>
      whenWritten(async () => {
        const mine = parse(text) ?? {};
        const stored = parse((await deviceStorage.getItem(key).catch(() => null)) ?? '');
        const joined = stored ? join(known, mine, stored) : mine;
        known = mine;
        return deviceStorage.setItem(key, stringify(joined));
      }),
  };
}
