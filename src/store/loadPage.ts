import type { Action } from '@reduxjs/toolkit';
import { removalsEnd } from '@/api/removals';
import type { TableName } from '@/store/entities/tables';
import { beginRequest, changesOf, fetchUnchanged, firstPages } from '@/store/requests';
import type { AppThunk } from '@/store/store';

export interface Page<R> {
  records: R[];
  /** What the reply tells of a further page. */
  nextPage?: number | null;
  /** The total over all pages, where the reply tells it. */
  count?: number;
  /** What else the reply brings. Dispatched with the records, so never for a page that was overtaken. */
  also?: Action[];
}

export interface PageQuery {
  page: number;
  hasNext: boolean;
  count?: number;
}

/** What `loadPage` needs of a list. A `pagedList` is one; a slice with actions of its own names them here. */
export interface Pageable<R> {
  /** The name of the list's requests, as `beginRequest` and `resetAction` take it. */
  name: string;
  /** Where its entries are, if they can leave the list or change while it is shown: see `entriesChanged`. */
  table?: TableName;
  actions: {
    setLoading: (loading: boolean) => Action;
    /** A list that takes records and query in one action does it here, and has no `setQuery`. */
    setRecords: (records: R[], query: PageQuery) => Action;
    addRecords: (records: R[], query: PageQuery) => Action;
    setQuery?: (query: PageQuery) => Action;
    setError?: (message: string) => Action;
  };
}

/** By list: the changes that its pages make up for, and how many entries a page has. */
const held = new Map<string, { changes: number; pageSize: number }>();

/**
 * Fetches a page so that the list misses nobody. Each entry that has left the backend's list, or moved down in it, has let
 * those behind it move up by one, into pages that were fetched before: as many of these as that takes come with this one.
 * With `last` the pages after it come too, up to that one.
 */
export async function fetchWithMissed<R>(
  { name, table }: Pick<Pageable<R>, 'name' | 'table'>,
  page: number,
  fetchPage: (page: number) => Promise<Page<R>>,
  isCurrent: () => boolean,
  last = page,
): Promise<Page<R>> {
  const before = held.get(name);
  const ask = async () => {
    const changes = changesOf(table);
    const missed = before && page > 1 ? Math.ceil((changes - before.changes) / before.pageSize) : 0;
    const first = Math.max(1, page - missed);
    const numbers = Array.from({ length: last - first + 1 }, (_, index) => first + index);
    return { changes, pages: await Promise.all(numbers.map(fetchPage)) };
  };
  let answer = await fetchUnchanged(table, ask, isCurrent);
  // A further page that comes before the answer to a removal may know the entries from after it, and so lack one.
  while (page > 1 && table && isCurrent() && (await removalsEnd())) {
    answer = await fetchUnchanged(table, ask, isCurrent);
  }
  const { changes, pages } = answer;
  const records = pages.flatMap((one) => one.records);
  const pageSize = page > 1 && before ? before.pageSize : Math.max(1, pages[0]!.records.length);
  if (isCurrent()) held.set(name, { changes, pageSize });
  return { ...pages.at(-1)!, records, also: pages.flatMap(({ also = [] }) => also) };
}

/**
 * Fetches one page of a list: the first replaces what is there, later ones add to it. Answers false for a failure that
 * the user may want to know of; a page that a newer request, a reset or a logout has overtaken is none, and changes
 * nothing. `fetchPage` may be asked for earlier pages too. With `last` a first page brings along those up to that one, for
 * a list that is to stay as long as it is.
 */
export const loadPage =
  <R>(
    list: Pageable<R>,
    page: number,
    fetchPage: (page: number) => Promise<Page<R>>,
    last = page,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { name, actions } = list;
    // It would continue the list that the first page is about to replace, and leave a gap.
    if (page > 1 && firstPages.get(name)?.()) return true;
    const isCurrent = beginRequest(name, page);
    if (page === 1) firstPages.set(name, isCurrent);
    dispatch(actions.setLoading(true));
    try {
      const { records, nextPage, count, also = [] } = await fetchWithMissed(list, page, fetchPage, isCurrent, last);
      if (!isCurrent()) return true;
      const query = { page: last, hasNext: Boolean(nextPage), ...(typeof count === 'number' && { count }) };
      dispatch((page === 1 ? actions.setRecords : actions.addRecords)(records, query));
      if (actions.setQuery) dispatch(actions.setQuery(query));
      for (const action of also) dispatch(action);
      return true;
    } catch (error) {
      if (!isCurrent()) return true;
      if (actions.setError && error instanceof Error) dispatch(actions.setError(error.message));
      return false;
    } finally {
      if (isCurrent()) {
        firstPages.delete(name);
        dispatch(actions.setLoading(false));
      }
    }
  };
