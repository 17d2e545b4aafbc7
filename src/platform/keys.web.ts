import { rememberFocus } from '@/platform/focusTrail';

/** What these keys press besides buttons. React Native for Web leaves it out. */
const pressedBy: Partial<Record<string, string>> = {
  ' ': '[role=checkbox]:not(input), [role=radio], [role=switch]:not(input), [role=tab], [role=menuitem]',
  Enter: '[role=link]:not(a)',
};

/** In px, as browsers have it. */
const LINE = 40;

/** How far each key scrolls, given the height of the view and of all that is in it. */
const distances: Partial<Record<string, (view: number, all: number) => number>> = {
  ArrowUp: () => -LINE,
  ArrowDown: () => LINE,
  PageUp: (view) => -0.875 * view,
  PageDown: (view) => 0.875 * view,
  ' ': (view) => 0.875 * view,
  Home: (_, all) => -all,
  End: (_, all) => all,
};

/** Lets the keyboard press and scroll what the browser, left alone, wouldn't. */
export function enableKeys() {
  rememberFocus();
  document.addEventListener('keydown', press, true);
  document.addEventListener('keydown', scroll);
  leaveEscapeToInputMethods();
}

/**
 * Escape also drops what an input method suggests. The dialog around the field hears only that the key is let go, which
 * looks as ever, and would close.
 */
function leaveEscapeToInputMethods() {
  let isTaken = false;
  const onKeyDown = ({ isComposing, keyCode }: KeyboardEvent) => {
    // In Safari the composition has ended by now, and only the code 229 is left of it.
    isTaken = isComposing || keyCode === 229;
  };
  const onKeyUp = (event: KeyboardEvent) => {
    // The browser's "back" closes dialogs by an event of our own.
    if (isTaken && event.key === 'Escape' && event.isTrusted) event.stopPropagation();
  };
  document.addEventListener('keydown', onKeyDown, true);
  document.addEventListener('keyup', onKeyUp, true);
}

function press(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const pressable = pressedBy[event.key];
  if (!pressable || !target.matches(pressable)) return;
  event.preventDefault();
  if (!event.repeat) target.click();
}

const scrollsUpAndDown = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

function scrollerAround(element: Element | null): Element | undefined {
  if (!element) return undefined;
  return scrollsUpAndDown(element) ? element : scrollerAround(element.parentElement);
}

/** The one in the middle of the page, or of the dialog over it. */
function scrollerInView() {
  const dialog = [...document.querySelectorAll('[aria-modal=true]')].at(-1) ?? document.body;
  return document
    .elementsFromPoint(innerWidth / 2, innerHeight / 2)
    .find((element) => dialog.contains(element) && scrollsUpAndDown(element));
}

/** The chat's list stands on its head, so that it begins at its end. */
const isUpsideDown = (element: Element) => new DOMMatrix(getComputedStyle(element).transform).d < 0;

/** A browser's keys scroll only what holds the focus or was clicked, and that way round in which it was built. */
function scroll(event: KeyboardEvent) {
  const target = event.target as Element;
  const distance = distances[event.key];
  if (!distance || event.defaultPrevented || event.ctrlKey || event.altKey || event.metaKey) return;
  if (target.matches('input, textarea, select, [role=slider]')) return;
  const around = scrollerAround(target);
  const scroller = around ?? scrollerInView();
  if (!scroller || (around && !isUpsideDown(around))) return;
  event.preventDefault();
  const way = (isUpsideDown(scroller) ? -1 : 1) * (event.key === ' ' && event.shiftKey ? -1 : 1);
  const top = scroller.scrollTop + way * distance(scroller.clientHeight, scroller.scrollHeight);
  // react-native-web has put a `scrollTo` of its own on the element.
  scroller.scroll({ top, behavior: event.repeat ? 'instant' : 'smooth' });
}
