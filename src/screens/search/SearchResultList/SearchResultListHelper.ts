import type { PagedListHandle } from '@/components/lists/PagedList';

let list: PagedListHandle | null = null;

/** Lets the filter, which lies above the results, bring them back to their top. */
export const SearchResultListHelper = {
  setScrollView(scrollView: PagedListHandle | null) {
    list = scrollView;
  },
  moveToTop: () => list?.scrollToTop(),
};
