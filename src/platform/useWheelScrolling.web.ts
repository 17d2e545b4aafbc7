import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** In ms. A wheel that hasn't moved for so long has come to rest. */
const REST = 120;
/** In px: a mouse that has moved less than this is still clicking. */
const SLOP = 4;

/**
 * Gives the wheel inside `frame` what a browser's scroll view lacks: it starts at its entry, comes to rest on one, and
 * follows a dragging mouse and the arrow keys.
 */
export function useWheelScrolling(frame: RefObject<ViewInstance | null>, index: number, entryHeight: number) {
  const scroller = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    const whole = frame.current as unknown as HTMLElement;
    const inside = [...whole.querySelectorAll('div')];
    const wheel = inside.find((element) => getComputedStyle(element).overflowY === 'auto');
    if (!wheel) return;
    // One stop for the Tab key instead of one for each entry.
    for (const element of inside) element.tabIndex = -1;
    Object.assign(wheel.style, { overscrollBehavior: 'contain', userSelect: 'none' });
    scroller.current = wheel;

    let resting: ReturnType<typeof setTimeout>;
    let isHeld = false;
    let grip: { y: number; top: number } | undefined;
    // CSS snapping goes by the entries' tilted boxes, which move with the wheel.
    const snap = () => {
      // react-native-web has put a `scrollTo` of its own on the element.
      if (!isHeld) wheel.scroll({ top: Math.round(wheel.scrollTop / entryHeight) * entryHeight, behavior: 'smooth' });
    };
    const snapAtRest = () => {
      clearTimeout(resting);
      resting = setTimeout(snap, REST);
    };
    const hold = ({ pointerType, clientY }: PointerEvent) => {
      isHeld = true;
      if (pointerType === 'mouse') grip = { y: clientY, top: wheel.scrollTop };
    };
    const drag = ({ clientY }: PointerEvent) => {
      if (grip && Math.abs(grip.y - clientY) > SLOP) wheel.scrollTop = grip.top + grip.y - clientY;
    };
    // One notch of a mouse's wheel would pass over two entries.
    const turn = (event: WheelEvent) => {
      if (Math.abs(event.deltaY) <= entryHeight) return;
      event.preventDefault();
      wheel.scrollTop += Math.sign(event.deltaY) * entryHeight;
    };
    const step = (event: KeyboardEvent) => {
      const steps = { ArrowUp: -1, ArrowDown: 1 }[event.key];
      if (!steps) return;
      event.preventDefault();
      wheel.scrollTop += steps * entryHeight;
    };
    const release = () => {
      if (isHeld) snapAtRest();
      isHeld = false;
      grip = undefined;
    };

    const listening = new AbortController();
    const options = { signal: listening.signal };
    wheel.addEventListener('scroll', snapAtRest, options);
    wheel.addEventListener('pointerdown', hold, options);
    wheel.addEventListener('wheel', turn, { ...options, passive: false });
    whole.addEventListener('keydown', step, options);
    document.addEventListener('pointermove', drag, options);
    for (const end of ['mouseup', 'touchend', 'touchcancel']) document.addEventListener(end, release, options);
    return () => {
      listening.abort();
      clearTimeout(resting);
    };
  }, [frame, entryHeight]);

  // In one step: the wheel would take any pause of a smooth scroll for the user's choice.
  useLayoutEffect(() => {
    const wheel = scroller.current;
    if (wheel && Math.round(wheel.scrollTop / entryHeight) !== index) wheel.scroll({ top: index * entryHeight });
  }, [index, entryHeight]);
}
