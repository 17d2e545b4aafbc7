import type { Action } from '@reduxjs/toolkit';
import { beginRequest } from '@/store/requests';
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
  actions: {
    setLoading: (loading: boolean) => Action;
    /** A list that takes records and query in one action does it here, and has no `setQuery`. */
    setRecords: (records: R[], query: PageQuery) => Action;
    addRecords: (records: R[], query: PageQuery) => Action;
    setQuery?: (query: PageQuery) => Action;
    setError?: (message: string) => Action;
  };
}

/** By list: tells whether the first page that is under way still counts. */
const firstPages = new Map<string, () => boolean>();

/**
 * Fetches one page of a list: the first replaces what is there, later ones add to it. Answers false for a failure that
 * the user may want to know of; a page that a newer request, a reset or a logout has overtaken is none, and changes
 * nothing.
 */
export const loadPage =
  <R>({ name, actions }: Pageable<R>, page: number, fetchPage: () => Promise<Page<R>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    // It would continue the list that the first page is about to replace, and leave a gap.
    if (page > 1 && firstPages.get(name)?.()) return true;
    const isCurrent = beginRequest(name, page);
    if (page === 1) firstPages.set(name, isCurrent);
    dispatch(actions.setLoading(true));
    try {
      const { records, nextPage, count, also = [] } = await fetchPage();
      if (!isCurrent()) return true;
      const query = { page, hasNext: Boolean(nextPage), ...(typeof count === 'number' && { count }) };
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
