import { useStore } from 'react-redux';
import { useTimers } from '@/screens/map/useTimers';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';

/** In ms: twice as long as a move takes. */
const LONGEST_MOVE = 1000;

/** Searches that follow a move which the tab itself has asked for. */
export function useSearchAfterMove() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const timers = useTimers<'search'>();
  const search = () => dispatch(searchMarkersByBBox.standard());
  const storedBox = () => store.getState().ui.map.standard.bbox;

  return {
    searchIn: (wait: number) => timers.start('search', wait, search),
    /** Where the end of a move searches: a camera that is there already doesn't move, but the filter may be new. */
    searchUnlessMoved() {
      const before = storedBox();
      timers.start('search', LONGEST_MOVE, () => storedBox() === before && search());
    },
  };
}
