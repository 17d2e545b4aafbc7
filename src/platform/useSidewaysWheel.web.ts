import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** In px: a wheel that has turned less may just be scrolling the page, a little askew. */
const PUSH = 30;
/** In ms: a touchpad goes on for a while after the fingers have left it. The next push comes after a pause. */
const PAUSE = 120;

/** Tells when the wheel, or two fingers on a touchpad, push what is in `frame` to the side: once for each push. */
export function useSidewaysWheel(frame: RefObject<ViewInstance | null>, onTurn: (step: 'prev' | 'next') => void) {
  const turn = useEffectEvent(onTurn);
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    let pushed = 0;
    let pause: ReturnType<typeof setTimeout>;
    const onWheel = (event: WheelEvent) => {
      if (Math.abs(event.deltaX) <= Math.abs(event.deltaY)) return;
      event.preventDefault();
      clearTimeout(pause);
      pause = setTimeout(() => (pushed = 0), PAUSE);
      const before = pushed;
      pushed += event.deltaX;
      if (Math.abs(before) < PUSH && Math.abs(pushed) >= PUSH) turn(pushed > 0 ? 'next' : 'prev');
    };
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => {
      clearTimeout(pause);
      element.removeEventListener('wheel', onWheel);
    };
  }, [frame]);
}
