import type { EntityRecord, TableName } from '@/store/entities/tables';
import type { PagedList } from '@/store/paginatedList';
import { beginRequest } from '@/store/requests';
import type { AppThunk } from '@/store/store';

interface Page<T extends TableName> {
  records: EntityRecord<T>[];
  /** What the reply tells of a further page. */
  nextPage?: number | null;
}

/**
 * Fetches one page of a list: the first replaces what is there, later ones add to it. Answers false for a failure that
 * the user may want to know of; a page that a newer request or a logout has overtaken is none, and changes nothing.
 */
export const loadPage =
  <T extends TableName>(
    list: PagedList<T>,
    page: number,
    fetchPage: () => Promise<Page<T>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { setLoading, setRecords, addRecords, setQuery, setError } = list.actions;
    const isCurrent = beginRequest(list.name, page);
    dispatch(setLoading(true));
    try {
      const { records, nextPage } = await fetchPage();
      if (!isCurrent()) return true;
      dispatch(page === 1 ? setRecords(records) : addRecords(records));
      dispatch(setQuery({ page, hasNext: Boolean(nextPage) }));
      return true;
    } catch (error) {
      if (!isCurrent()) return true;
      if (error instanceof Error) dispatch(setError(error.message));
      return false;
    } finally {
      if (isCurrent()) dispatch(setLoading(false));
    }
  };
