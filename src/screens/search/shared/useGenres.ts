import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/store/hooks';
import { selectGenres } from '@/store/masters/selectors';

export type Item = { id: number; label: string };

const selectCategories = createSelector(selectGenres, (genres) => {
  const itemsOf = (category: number): Item[] =>
    genres
      .filter(({ categoryId }) => categoryId === category)
      .map(({ id, emoji, name }) => ({ id, label: `${emoji ?? ''}${name}` }));
  return { cafeSweetItems: itemsOf(1), foodItems: itemsOf(2), tourismItems: itemsOf(3) };
});

const idsOf = (items: Item[]) => items.map(({ id }) => id);

const selectRows = createSelector(selectCategories, ({ cafeSweetItems, foodItems, tourismItems }) => ({
  cafeSweetItems,
  foodItems: [foodItems.slice(0, 8), foodItems.slice(8, 16), foodItems.slice(16)],
  tourismItems: [tourismItems.slice(0, 5), tourismItems.slice(5)],
  cafeSweetIds: idsOf(cafeSweetItems),
  foodIds: idsOf(foodItems),
  tourismIds: idsOf(tourismItems),
}));

/** The genres of each category, in the backend's order. */
export const useGenres = () => useAppSelector(selectCategories);

/** The same, with the long categories in rows that scroll sideways together. A row may be empty. */
export const useSeparatedGenres = () => useAppSelector(selectRows);
