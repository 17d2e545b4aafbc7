import { cellsOf } from '@/components/lists/MasonryList';

it('keeps a column as high as it was, and draws whatever has not been measured', () => {
  const heights = new Map(Object.entries({ a: 100, b: 150, c: 100, d: 100, e: 50, g: 70 }));
  const cells = cellsOf([...'abcdefg'], (item) => item, heights, [200, 400]);
  expect(cells.map((cell) => ('item' in cell ? cell.item : cell.height))).toEqual([250, 'c', 'd', 50, 'f', 70]);
});
