import { useSyncExternalStore } from 'react';
import { isIOS } from '@/platform/device';
import { changeSignal } from '@/utils/changeSignal';

const open = new Set<object>();
const { tell, subscribe } = changeSignal();

/**
 * For one of the system's own sheets: call it as the sheet opens, and the function that it gives once the sheet has gone. iOS
 * shows no modal that is asked for meanwhile, nor ever says so.
 */
export function sheetOpens(): () => void {
  if (!isIOS) return () => undefined;
  const sheet = {};
  open.add(sheet);
  tell();
  return () => {
    if (open.delete(sheet)) tell();
  };
}

/** In ms. Most sheets tell of their end as they begin to slide away. */
const SLIDES_AWAY = 500;

/** The same for a sheet that answers by a promise, which is given back. */
export function trackSheet<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const hasGone = sheetOpens();
  return answer.finally(() => setTimeout(hasGone, SLIDES_AWAY));
}

const waiting: (() => void)[] = [];

/** Resolves at the app's next touch. On any platform that means that no sheet covers it. */
export const nextTouch = () => new Promise<void>((resolve) => void waiting.push(resolve));

/** A touch of the app proves it: some sheets that couldn't open never end. */
export function noSheetIsOpen() {
  waiting.splice(0).forEach((resolve) => resolve());
  if (!open.size) return;
  open.clear();
  tell();
}

export const useIsSheetOpen = () => useSyncExternalStore(subscribe, () => open.size > 0);
