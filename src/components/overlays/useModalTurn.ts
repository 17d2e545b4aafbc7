import { createContext, useContext, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** iOS takes a modal's view controller away a moment after its view, and refuses the next one until then. */
const DISMISSAL = 80;

/** The id of the modal that a component stands in. */
export const ParentModal = createContext<string | undefined>(undefined);

/** The modals that are open or want to be, in the order of their asking. */
let line: { id: string; parent?: string }[] = [];
const listeners = new Set<() => void>();

const setLine = (next: typeof line) => {
  line = next;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * iOS never shows a modal that is opened beside another, so each waits until the one before it is gone. A modal that
 * is rendered inside another opens on top of that one, and waits only for its own neighbours.
 */
export function useModalTurn(isWanted: boolean, isOnScreen: boolean) {
  const id = useId();
  const parent = useContext(ParentModal);

  const [isPresented, setIsPresented] = useState(false);
  if (isOnScreen && !isPresented) setIsPresented(true);
  const endTurn = () => void setTimeout(() => setIsPresented(false), DISMISSAL);

  const isInLine = isWanted || isPresented;
  useLayoutEffect(() => {
    if (!isInLine) return;
    setLine([...line, { id, parent }]);
    return () => setLine(line.filter((other) => other.id !== id));
  }, [isInLine, id, parent]);

  const hasTurn = useSyncExternalStore(subscribe, () => line.find((other) => other.parent === parent)?.id === id);
  return { id, hasTurn, endTurn };
}
