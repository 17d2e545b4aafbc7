import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsInView } from '@/components/lists/tabContext';
import { showErrorBanner } from '@/utils/AlertHelper';

type Contents = { recordIds: readonly unknown[] } | { items: readonly unknown[] };

interface Options {
  /** The list's state, from the store or from `useLocalList`. */
  list: Contents & { page: number; hasNext: boolean; loading: boolean; isOutdated?: boolean };
  /**
   * Fetches a page; false tells of a failure. The first one can bring along those up to `last`, where the list ends now: who
   * has scrolled down stays there when it loads anew after a change. A pull begins with one page.
   */
  load: (page: number, last: number) => Promise<boolean>;
  /** The first page is loaded at the start, and again whenever this changes: an id, a search text. */
  reloadOn?: unknown;
  /** While false that load waits; it is made each time this turns true. */
  enabled?: boolean;
  /** The first page is in the list already, so none is loaded at the start. */
  startsLoaded?: boolean;
  /** For what goes with a refresh: its event, a count. */
  onRefresh?: () => void;
  /** In place of the usual error banner. With what `load` rejected with, if it did. */
  onFailure?: (page: number, error?: unknown) => void;
}

export type Paging = ReturnType<typeof usePaging>;

/** In ms. A list that is drawn anew reports its end anew: without a rest a failing page would be asked for forever. */
const REST_AFTER_FAILURE = 1000;

/** Decides which page of a list is loaded when, and knows how the latest attempt went. `PagedList` shows it. */
export function usePaging({
  list,
  load,
  reloadOn,
  enabled = true,
  startsLoaded,
  onRefresh,
  onFailure = showErrorBanner,
}: Options) {
  const [attempt, setAttempt] = useState({ page: 1, running: !startsLoaded, failed: false, pulled: false });
  const [isEndWaiting, setEndWaiting] = useState(false);
  // A ref, since scroll events come faster than renders: a state would let a second request through.
  const running = useRef<{ page: number }>(undefined);
  const restUntil = useRef(0);

  /** A list that stays as long as it was reports no new end: the further page that its reload overtakes is due after that. */
  function keepEnd() {
    if (attempt.page > 1 && (attempt.running || attempt.failed)) setEndWaiting(true);
  }

  async function run(page: number, pulled = false) {
    const own = { page, running: true, failed: false, pulled };
    if (page === 1 && !pulled) keepEnd();
    running.current = own;
    restUntil.current = 0;
    setAttempt(own);
    let error: unknown;
    const loaded = await load(page, page > 1 || pulled ? page : list.page).catch((reason: unknown) => {
      error = reason;
      return false;
    });
    if (running.current !== own) return loaded;
    running.current = undefined;
    setAttempt({ page, running: false, failed: !loaded, pulled: false });
    if (!loaded) {
      restUntil.current = Date.now() + REST_AFTER_FAILURE;
      onFailure(page, error);
    }
    return loaded;
  }

  const loadFirst = useEffectEvent(() => void run(1));
  useEffect(() => {
    if (enabled && !startsLoaded) loadFirst();
    return () => {
      running.current = undefined;
    };
  }, [enabled, startsLoaded, reloadOn]);

  // Another screen, such as the list's filter, may have loaded what failed here. While the list is outdated, it has brought only
  // a part.
  const contents = 'recordIds' in list ? list.recordIds : list.items;
  const isLoaded = contents.length > 0 && !list.isOutdated;
  useEffect(() => {
    if (isLoaded) setAttempt((last) => (last.failed ? { ...last, failed: false } : last));
  }, [isLoaded, contents]);

  const hasFirstFailed = attempt.page === 1 && attempt.failed;
  // What has failed here is not tried again at once, but when the list comes back into view.
  const isDue = !!list.isOutdated && !attempt.running && !list.loading && !hasFirstFailed;
  const isInView = useIsInView();
  const retryFirst = useEffectEvent(() => {
    if (enabled && hasFirstFailed && !running.current) void run(1);
  });
  useEffect(() => {
    if (isInView) retryFirst();
  }, [isInView]);
  useEffect(() => {
    if (isInView && enabled && isDue) loadFirst();
  }, [isInView, enabled, isDue]);

  // Who changes the list from elsewhere may load it anew there.
  const onOutdated = useEffectEvent(keepEnd);
  useEffect(() => {
    if (list.isOutdated) onOutdated();
  }, [list.isOutdated]);

  const loading = attempt.running || list.loading || isDue;
  // After a failed first page the list may belong to an earlier search: nothing is added to it.
  const canAddPage = !loading && !hasFirstFailed;

  function loadMore() {
    const isNextUnderWay = running.current?.page === list.page + 1;
    if (!list.hasNext || isNextUnderWay || Date.now() < restUntil.current) return;
    if (canAddPage && !running.current) void run(list.page + 1);
    else setEndWaiting(true);
  }

  // `onEndReached` comes only once, also if that is during another load: the page is then asked for afterwards.
  const catchUp = useEffectEvent(() => {
    setEndWaiting(false);
    loadMore();
  });
  useEffect(() => {
    if (isEndWaiting && canAddPage) catchUp();
  }, [isEndWaiting, canAddPage]);

  // A list whose entries have all been removed has no end to scroll to.
  const isUsedUp = contents.length === 0 && list.hasNext;
  useEffect(() => {
    if (isUsedUp) setEndWaiting(true);
  }, [isUsedUp, list.page]);

  return {
    /** A page is under way, or the first has not been asked for yet. */
    loading,
    /** The latest attempt is for the first page. */
    isFirstPage: attempt.page === 1,
    /** The page under way is one that the user pulled for. */
    refreshing: attempt.pulled,
    /** The latest attempt failed: an empty list is no result then. */
    failed: attempt.failed && !loading,
    hasNext: list.hasNext,
    loadMore,
    /** The first page once more, after a change to what is listed. Says whether it worked. */
    reload: () => run(1),
    retry() {
      if (!running.current) void run(attempt.page);
    },
    refresh() {
      if (attempt.pulled) return;
      onRefresh?.();
      void run(1, true);
    },
  };
}
