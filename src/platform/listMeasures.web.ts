import * as library from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

/**
 * Stands in for FlashList's measuring in the browser (see `metro.config.js`). A screen that another one covers has no
 * layout there. Its list would take every row for 0 high: lose its place, mount all rows and ask for page after page.
 */

const isLaidOut = (element: Element) => element.getClientRects().length > 0;

/** Gives for an element without a layout what was measured last. */
function remembering<Measures, Others extends unknown[]>(measure: (element: Element, ...others: Others) => Measures) {
  const lastSeen = new WeakMap<Element, Measures>();
  return (element: Element, ...others: Others) => {
    if (isLaidOut(element)) lastSeen.set(element, measure(element, ...others));
    return lastSeen.get(element) ?? measure(element, ...others);
  };
}

export const { areDimensionsEqual, areDimensionsNotEqual, roundOffPixel } = library;

export const measureParentSize = remembering(library.measureParentSize);
export const measureFirstChildLayout = remembering(library.measureFirstChildLayout);

export const measureItemLayout: typeof library.measureItemLayout = (row, known) =>
  known && !isLaidOut(row) ? { ...known, x: 0, y: 0 } : library.measureItemLayout(row, known);
