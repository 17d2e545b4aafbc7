/** In px: a mouse that has moved less than this is still clicking. */
const SLOP = 10;
/** The share of its width that a paged strip has to be dragged to turn the page. */
const PAGE_TURN = 0.15;
/** In ms: a smooth scroll is over by then, in browsers that don't send `scrollend` too. */
const SETTLE = 500;

/**
 * Lets the mouse do what a finger does: it drags every strip that scrolls sideways, and a drag, of a strip or in any
 * gesture, doesn't end in a click.
 */
export function enableMouseDrag() {
  // The browser's own dragging of a picture would take the pointer from strips and gestures alike.
  document.addEventListener('dragstart', (event) => event.target instanceof HTMLImageElement && event.preventDefault());
  document.addEventListener('pointerdown', onPointerDown, true);
  for (const event of ['dragenter', 'dragover', 'drop'] as const) document.addEventListener(event, keepAppOpen);
}

/** Firefox and Safari open what is dropped on a page in its place, and all that was typed is gone. */
function keepAppOpen(event: DragEvent) {
  const { target, dataTransfer } = event;
  if (!dataTransfer) return;
  const isInField = target instanceof Element && target.matches('input, textarea');
  if (isInField && !dataTransfer.types.includes('Files')) return;
  event.preventDefault();
  // Without an effect Safari drops it on the browser instead.
  dataTransfer.dropEffect = 'copy';
}

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

function stripAround(element: Element | null): HTMLElement | undefined {
  if (!element || element.matches('input, textarea')) return undefined;
  return scrollsSideways(element) ? (element as HTMLElement) : stripAround(element.parentElement);
}

function onPointerDown(down: PointerEvent) {
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const strip = stripAround(down.target as Element);
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let hasMoved = false;
  let drag: ReturnType<typeof beginDrag> | undefined;

  const onMove = ({ clientX, clientY }: PointerEvent) => {
    const [x, y] = [clientX - down.clientX, clientY - down.clientY];
    hasMoved ||= Math.hypot(x, y) > SLOP;
    // A strip stops scrolling while one of its own items is being dragged.
    if (strip && Math.abs(x) > Math.max(SLOP, Math.abs(y)) && scrollsSideways(strip)) drag ??= beginDrag(strip);
    drag?.move(x);
  };
  const onEnd = () => {
    listening.abort();
    drag?.end();
    if (hasMoved) swallowClick();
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
    // react-native-web has put a `scrollTo` of its own on the element.
    strip.scroll({ left: (Math.round(start / width) + turned) * width, behavior: 'smooth' });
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
