/** In px: a mouse that has moved less than this is still clicking. */
const SLOP = 6;
/** The share of its width that a paged strip has to be dragged to turn the page. */
const PAGE_TURN = 0.15;
/** In ms: a smooth scroll is over by then, in browsers that don't send `scrollend` too. */
const SETTLE = 500;

/** A browser lets only fingers drag what scrolls sideways. This lets the mouse drag every such strip of the app. */
export function enableMouseDrag() {
  // The browser's own dragging of a picture would take the pointer from strips and gestures alike.
  document.addEventListener('dragstart', (event) => event.target instanceof HTMLImageElement && event.preventDefault());
  document.addEventListener('pointerdown', onPointerDown, true);
}

function stripAround(element: Element | null): HTMLElement | undefined {
  if (!element || element.matches('input, textarea')) return undefined;
  const scrolls = element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);
  return scrolls ? (element as HTMLElement) : stripAround(element.parentElement);
}

function onPointerDown(down: PointerEvent) {
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const strip = stripAround(down.target as Element);
  if (!strip) return;

  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let drag: ReturnType<typeof beginDrag> | undefined;

  const onMove = ({ clientX, clientY }: PointerEvent) => {
    const moved = clientX - down.clientX;
    if (Math.abs(moved) > Math.max(SLOP, Math.abs(clientY - down.clientY))) drag ??= beginDrag(strip);
    drag?.move(moved);
  };
  const onEnd = () => {
    listening.abort();
    drag?.end();
  };
  document.addEventListener('pointermove', onMove, options);
  document.addEventListener('pointerup', onEnd, options);
  document.addEventListener('pointercancel', onEnd, options);
}

const settling = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

function beginDrag(strip: HTMLElement) {
  const start = strip.scrollLeft;
  const isPaged = settling.has(strip) || getComputedStyle(strip).scrollSnapType !== 'none';
  clearTimeout(settling.get(strip));
  // Snapping would pull the strip back after each step.
  strip.style.scrollSnapType = 'none';
  document.body.style.userSelect = 'none';
  getSelection()?.removeAllRanges();

  const turnPage = () => {
    const width = strip.clientWidth;
    const pages = (strip.scrollLeft - start) / width;
    const turned = Math.sign(pages) * Math.ceil(Math.abs(pages) - PAGE_TURN);
    strip.scrollTo({ left: (Math.round(start / width) + turned) * width, behavior: 'smooth' });
    const snapAgain = () => {
      settling.delete(strip);
      strip.style.scrollSnapType = '';
    };
    settling.set(strip, setTimeout(snapAgain, SETTLE));
  };

  return {
    move(distance: number) {
      strip.scrollLeft = start - distance;
    },
    end() {
      document.body.style.userSelect = '';
      swallowClick();
      if (isPaged) turnPage();
    },
  };
}

/** Letting go after a drag makes the browser click whatever is under the mouse. */
function swallowClick() {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
