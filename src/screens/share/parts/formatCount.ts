/** Short, and the same in every language: from 10,000 on it counts in 万. */
export function formatCount(count?: number) {
  if (count === undefined) return '';
  if (count < 10_000) return String(count);
  if (count > 9_990_000) return '999万+';
  return `${(count / 10_000).toFixed(1).replace(/\.0$/, '')}万`;
}
