import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useIsSheetOpen } from '@/platform/systemSheets';
import { changeSignal } from '@/utils/changeSignal';

/** iOS takes a modal's view controller away a moment after its view, and refuses the next one until then. */
const DISMISSAL = 80;

/** The id of the modal that a component stands in. */
export const ParentModal = createContext<string | undefined>(undefined);

/** The modals that are open or want to be, in the order of their asking. */
let line: { id: string; parent?: string }[] = [];
const { tell, subscribe } = changeSignal();

const setLine = (next: typeof line) => {
  line = next;
  tell();
};

/** Whether the screen that a component stands in is the one in view. What stands in none always is. */
function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const subscribeToFocus = (listener: () => void) => {
    const ends = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
    return () => ends.forEach((end) => end?.());
  };
  return useSyncExternalStore(subscribeToFocus, () => navigation?.isFocused() ?? true);
}

/**
 * iOS never shows a modal that is opened beside another, so each waits until the one before it is gone. A modal that
 * is rendered inside another opens on top of that one, and waits only for its own neighbours. Nor does iOS show the
 * modal of a covered screen: it gets in line once its screen is back. One that is open when a link covers its screen
 * goes until then too. Beneath a sheet of the system's own none opens either.
 */
export function useModalTurn(isWanted: boolean, isOnScreen: boolean) {
  const id = useId();
  const parent = useContext(ParentModal);

  const [isPresented, setIsPresented] = useState(false);
  if (isOnScreen && !isPresented) setIsPresented(true);
  const endTurn = () => void setTimeout(() => setIsPresented(false), DISMISSAL);

  const isInFront = useIsInFront();
  const isInLine = (isWanted && isInFront) || isPresented;
  useLayoutEffect(() => {
    if (!isInLine) return;
    setLine([...line, { id, parent }]);
    return () => setLine(line.filter((other) => other.id !== id));
  }, [isInLine, id, parent]);

  const isFirst = useSyncExternalStore(subscribe, () => line.find((other) => other.parent === parent)?.id === id);
  const isUnderSheet = useIsSheetOpen();
  const hasTurn = isFirst && isInFront && (isPresented || !isUnderSheet);
  return { id, hasTurn, endTurn };
}
