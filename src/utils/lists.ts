/** The list without the key when it is in there, else with it at the end. */
export const toggleKeyFromArray = <T>(list: readonly T[], key: T): T[] =>
  list.includes(key) ? list.filter((item) => item !== key) : [...list, key];

/** The list in pieces of `size`; the last one holds the rest. */
export const eachSlice = <T>(list: readonly T[], size = 2): T[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, i) => list.slice(i * size, (i + 1) * size));

/** Of the entries with the same id only the first stays. */
export function uniqueById<T extends { id: number }>(list: readonly T[]): T[] {
  const seen = new Set<number>();
  return list.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** A copy in random order, every order as likely as any other. */
export function shuffled<T>(list: readonly T[]): T[] {
  const copy = [...list];
  for (let i = copy.length - 1; i > 0; i -= 1) {
    const j = Math.floor(Math.random() * (i + 1));
    [copy[i], copy[j]] = [copy[j]!, copy[i]!];
  }
  return copy;
}
