type Amount = number | string;

const decimals = (amount: Amount) => String(amount).split('.')[1]?.length ?? 0;

/** Adds as on paper: 0.1 and 0.2 make 0.3. */
export function calcAdd(a: Amount, b: Amount): number {
  const places = Math.max(decimals(a), decimals(b));
  const whole = (amount: Amount) => Number(String(amount).replace('.', '')) * 10 ** (places - decimals(amount));
  return (whole(a) + whole(b)) / 10 ** places;
}

/** Leaves out a decimal part of zeros: "1500.00" is "1500", but "1500.50" stays. */
export const formatZeroDidit = (value: Amount) => String(value).replace(/^(\d+)\.0+$/, '$1');

export function formatNumber(value: Amount): string {
  const text = formatZeroDidit(value);
  return text.replace(text.includes('.') ? /\d(?=(\d{3})+\.\d+$)/g : /\d(?=(\d{3})+$)/g, '$&,');
}

/** A count of `from` or more is cut to whole `unit`s, and `shown` of those make one `sign`: 12 of 1000 are "1.2万". */
type Step = { from: number; unit: number; shown: number; sign: string };

const byTenThousands = (hundredMillion: string, tenThousand: string): Step[] => [
  { from: 100_000_000, unit: 10_000_000, shown: 10, sign: hundredMillion },
  { from: 1_000_000, unit: 10_000, shown: 1, sign: tenThousand },
  { from: 10_000, unit: 1000, shown: 10, sign: tenThousand },
];

const byThousands: Step[] = [
  { from: 100_000_000, unit: 1_000_000, shown: 1, sign: 'M' },
  { from: 1_000_000, unit: 100_000, shown: 10, sign: 'M' },
  { from: 10_000, unit: 100, shown: 10, sign: 'K' },
];

const counts: Record<string, { steps: Step[]; short: (n: number) => string; whole: (n: number) => string }> = {
  ja: { steps: byTenThousands('億', '万'), short: formatNumber, whole: formatNumber },
  en: { steps: byThousands, short: formatNumber, whole: formatNumber },
  ko: { steps: byTenThousands('억', '만'), short: formatNumber, whole: String },
  'zh-Hans': { steps: byTenThousands('亿', '万'), short: String, whole: String },
  'zh-Hant': { steps: byTenThousands('億', '萬'), short: String, whole: String },
};

/** "1.2万" or "12.3K": cut down, never rounded up. */
export function formatFollowerCount(locale: string, count: number): string {
  const format = counts[locale];
  if (!format) return String(count);
  const step = format.steps.find(({ from }) => count >= from);
  return step ? format.short(Math.floor(count / step.unit) / step.shown) + step.sign : format.whole(count);
}
