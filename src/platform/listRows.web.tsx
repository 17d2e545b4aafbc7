import * as library from '@shopify/flash-list/dist/recyclerview/ViewHolderCollection';
import { useLayoutEffect } from 'react';

/**
 * Stands in for FlashList's rows in the browser (see `metro.config.js`). There the Tab key and screen readers follow the
 * page's order, on phones what is drawn where. FlashList gives a cell that has left the view another row without moving
 * it in the page, so that the walk through a list would skip rows and leave it long before its end.
 */
export function ViewHolderCollection<T>(props: library.ViewHolderCollectionProps<T>) {
  const { refHolder } = props;
  useLayoutEffect(() => {
    const byRow = [...refHolder].sort(([one], [other]) => one - other);
    putInOrder(byRow.map(([, cell]) => cell.current as unknown as Element));
  });
  return <library.ViewHolderCollection {...props} />;
}

/**
 * React would do this too, if it were given the cells by row. But for one that returns to the top it moves all others,
 * which then lose their scroll positions and begin their animations anew.
 */
function putInOrder(cells: Element[]) {
  const list = cells[0]?.parentElement;
  if (!list) return;
  const places = new Map([...list.children].map((cell, place) => [cell, place]));
  const staying = longestRun(cells.map((cell) => places.get(cell)!));
  if (staying.length === cells.length) return;

  const focused = document.activeElement;
  cells.reduceRight<Element | null>((next, cell) => {
    if (!staying.includes(places.get(cell)!)) list.insertBefore(cell, next);
    return cell;
  }, null);
  // A cell that moves loses the focus, although it may still be in view.
  if (focused !== document.activeElement) (focused as HTMLElement).focus({ preventScroll: true });
}

/** As many of the numbers as rise from one to the next. */
function longestRun(numbers: number[]) {
  const longer = (one: number[], other: number[]) => (other.length > one.length ? other : one);
  const runs: number[][] = [];
  for (const number of numbers) runs.push([...runs.filter((run) => run.at(-1)! < number).reduce(longer, []), number]);
  return runs.reduce(longer, []);
}
