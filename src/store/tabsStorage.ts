import { isRecord, listOf } from '@/api/replies';
import { deviceStorage } from '@/platform/deviceStorage';
import { joinHistories, type SearchHistoryEntry } from '@/store/searchHistories/slice';
import { inTurn } from '@/utils/inTurn';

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
  const joined = (part: keyof Stored) => ({ ...stored[part], ...changesOf(before[part], mine[part]) });
  const appParam = joined('appParam');
  // The rest is one user's: who signs in or out replaces it, and a tab that still shows somebody else leaves it alone.
  const owner = appParam.userStateOwner;
  if (owner !== stored.appParam?.userStateOwner) return { ...mine, appParam };
  if (owner !== mine.appParam?.userStateOwner) return { ...stored, appParam };
  const histories = joinHistories(historiesOf(before), historiesOf(mine), historiesOf(stored));
  return { appParam, notices: joined('notices'), searchHistories: { histories } };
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
