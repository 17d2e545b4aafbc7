import { returnFocus } from '@/platform/focusTrail';
import { Color } from '@/theme/colors';
import { COLUMN_WIDTH } from '@/theme/column';

/**
 * In a wide window the body is the app's column. `contain` makes it the frame of all that is `position: fixed` too, so
 * modals, which React Native for Web appends to the body, keep to it without knowing. A desktop's scroll bars would
 * take their room from rows and grids that are measured for the column's whole width.
 *
 * A strip at its end and a list pulled at its top would hand the gesture on to the browser, which goes back or reloads.
 * Set on the strips themselves, `overscroll-behavior` would also hold a page that is scrolled a little askew.
 *
 * What is unseen is there for screen readers, which pass over what is hidden in any simpler way.
 */
const COLUMN = `
* {
  scrollbar-width: none;
}
html {
  overscroll-behavior: none;
}
.unseen {
  position: absolute;
  width: 1px;
  height: 1px;
  margin: -1px;
  overflow: hidden;
  clip-path: inset(50%);
  white-space: nowrap;
}
@media (min-width: ${COLUMN_WIDTH + 1}px) {
  html {
    overflow: hidden;
    background: linear-gradient(160deg, ${Color.GREY_100} 40%, ${Color.CORAL_25});
  }
  html body {
    contain: paint;
    overflow: clip;
    width: ${COLUMN_WIDTH}px;
    margin: 0 auto;
    background: ${Color.WHITE};
    box-shadow: 0 0 0 1px rgba(0, 0, 0, 0.04), 0 0 48px rgba(0, 0, 0, 0.1);
  }
}`;

/**
 * A contrast theme gives all texts one colour and all grounds another. Stars and a map's labels would say nothing then, so
 * they keep theirs, and what is drawn for a white ground keeps that too. What is chosen gets a frame that lies half inside:
 * lists cut off what is around their rows, and photos cover what is within. The calendar's library tells the chosen day by
 * its name alone.
 */
const CONTRAST = `
@media (forced-colors: active) {
  [role='img'],
  .maplibregl-marker {
    forced-color-adjust: none;
  }
  [role='img'] {
    max-width: max-content;
    background: white;
  }
  [aria-pressed='true'],
  [aria-selected='true'],
  [aria-checked='true'],
  [aria-current='true'],
  [aria-label$='選択中'] {
    outline: 4px solid Highlight;
    outline-offset: -2px;
    &:focus-visible {
      outline: 8px double Highlight;
    }
  }
}`;

export const drawColumn = () => {
  document.head.append(Object.assign(document.createElement('style'), { textContent: COLUMN + CONTRAST }));
  document.getElementById('root')?.setAttribute('role', 'main');
};

/**
 * An iPhone zooms into each field whose text is below 16 px, and stays so. Only there a page that forbids it can still be
 * zoomed by hand.
 */
export const keepZoom = () => {
  if (!CSS.supports('-webkit-touch-callout', 'none')) return;
  document.querySelector<HTMLMetaElement>('meta[name=viewport]')!.content += ', maximum-scale=1';
};

/**
 * A `ref` for modals. Screen readers announce a dialog by its name: its first line of text, which is its title, unless it
 * brings one. Once it has closed, the focus goes back to what opened it.
 */
export const asDialog = (modal: unknown) => {
  // A field that takes the focus as its dialog opens hides from react-native-web what had it before.
  if (!modal) setTimeout(returnFocus);
  if (!(modal instanceof HTMLElement) || modal.hasAttribute('aria-label')) return;
  const name = /^.*\p{L}.*$/mu.exec(modal.innerText)?.[0] ?? modal.querySelector('img')?.alt;
  if (name) modal.setAttribute('aria-label', name);
};

/**
 * A `ref` for a view with an `exiting` animation. Reanimated removes it a frame after that has ended, and for this frame
 * it would be back in its old place, over whatever is being pressed.
 */
export const stayOut = (view: unknown) => {
  if (view instanceof HTMLElement) view.style.animationFillMode = 'forwards';
};

/** Props for a view that lies beneath another: the Tab key passes over it. */
export const inertIf = (inert: boolean): object => ({ inert });

/**
 * A screen under another one is not displayed, and `onLayout` would tell all its views that they have no size. Lists
 * and headers would shrink to fit, and come back scrolled elsewhere. As on phones, they now hear nothing.
 */
export const keepCoveredLayouts = () => {
  window.ResizeObserver = class extends window.ResizeObserver {
    constructor(tell: ResizeObserverCallback) {
      super((entries, observer) => {
        const displayed = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (displayed.length > 0) tell(displayed, observer);
      });
    }
  };
};

/** Japanese and Chinese share characters but draw them differently: the browser picks the glyphs by this. */
export const setPageLanguage = (tag: string) => {
  document.documentElement.lang = tag;
  // Korean has spaces between its words, but a browser breaks its lines after any syllable.
  document.documentElement.style.wordBreak = tag.startsWith('ko') ? 'keep-all' : '';
};

/**
 * Whether another version has been published since this page was loaded: its first script has another name then, which
 * changes with any of the app's files. Without a network nobody knows.
 */
export async function isPageOutdated() {
  const { pathname } = new URL(document.body.querySelector('script')!.src);
  try {
    const page = await fetch(location.href, { cache: 'no-store', headers: { accept: 'text/html' } });
    return page.ok && !(await page.text()).includes(pathname);
  } catch {
    return false;
  }
}
