import { useEffect, useEffectEvent, useRef } from 'react';
import { returnFocus } from '@/platform/focusTrail';
import type { History } from '@/platform/useBackKey';

let isPassedOn = false;

export function passBackKeyOn() {
  isPassedOn = true;
}

/** As on a phone, a sheet or dialog takes the back key before the screen beneath. Modals hear it as the escape key. */
function closeModal() {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  isPassedOn = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return !isPassedOn;
}

/** The newest is last. */
const handlers: (() => void)[] = [];

export function useBackPress(active: boolean, onPress: () => void) {
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!active) return;
    const handler = () => press();
    handlers.push(handler);
    return () => void handlers.splice(handlers.indexOf(handler), 1);
  }, [active]);
}

function askScreen() {
  const handler = handlers.at(-1);
  handler?.();
  return !!handler;
}

/**
 * Makes the browser's "back" the back key of the app. Each move adds an entry to the browser's history, for "back" to
 * take away; the answer is to be called after every move.
 */
export function useBackKey(app: History) {
  // A reload keeps the entries of before.
  const entry = useRef(Number(history.state) || 0);
  /** The key of the route for which no further entry is due. */
  const settled = useRef<string>(undefined);
  /** Since the last "back". Browsers pass over entries that a page has added without a press. */
  const hasPressed = useRef(true);

  const goForward = (entries: number) => {
    entry.current += entries;
    history.go(entries);
  };

  const addEntry = () => {
    if (hasPressed.current) history.pushState((entry.current += 1), '');
    // One is enough for "back" to be heard. If none is left, that is the one which it has just taken.
    else if (entry.current === 0) goForward(1);
  };

  const onPopState = useEffectEvent(({ state }: PopStateEvent) => {
    hasPressed.current = false;
    const taken = entry.current - (Number(state) || 0);
    entry.current -= taken;
    if (taken <= 0) return;
    const putBack = () => goForward(taken);
    if (closeModal() || askScreen()) return putBack();
    // Entries of screens that were closed inside the app are left over: "back" on the first screen leaves.
    if (!app.canGoBack()) return history.back();
    const shown = app.getCurrentRoute()?.key;
    app.goBack();
    settled.current = app.getCurrentRoute()?.key;
    // The screen asks before it closes, or there are more screens than entries: a link opens several by one move.
    if (settled.current === shown || (entry.current === 0 && app.canGoBack())) putBack();
  });

  useEffect(() => {
    const listener = (event: PopStateEvent) => onPopState(event);
    addEventListener('popstate', listener);
    return () => removeEventListener('popstate', listener);
  }, []);

  // A press on the first screen may open a sheet, which is no move. Without an entry "back" would leave the app.
  const onPress = useEffectEvent(() => {
    hasPressed.current = true;
    if (entry.current === 0) addEntry();
  });
  useEffect(() => {
    const listener = (event: Event) => {
      // To browsers every key is a press but this one.
      if ((event as KeyboardEvent).key !== 'Escape') onPress();
    };
    const presses = ['pointerup', 'keydown'];
    presses.forEach((press) => addEventListener(press, listener, true));
    return () => presses.forEach((press) => removeEventListener(press, listener, true));
  }, []);

  return () => {
    returnFocus();
    const shown = app.getCurrentRoute()?.key;
    if (shown === settled.current) return;
    if (app.canGoBack()) addEntry();
    settled.current = shown;
  };
}
