import { useEffect, useRef } from 'react';

/**
 * For what a modal sends. Called at the press, it gives a function that closes the modal once there is an answer, but not
 * if it was closed meanwhile and opened again. It belongs beside the modal: a link that covers the screen takes away what
 * is inside, which is mounted anew on the way back.
 */
export function useLateClose(visible: boolean, onClose: () => void) {
  const opening = useRef(0);
  useEffect(
    () => () => {
      opening.current += 1;
    },
    [visible],
  );
  return () => {
    const begun = opening.current;
    return () => {
      if (opening.current === begun) onClose();
    };
  };
}
