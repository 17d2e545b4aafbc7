/** The last `width` characters of the value, filled up on the left: 5 with "0" and 2 gives "05". */
export const leftPadding = (value: number | string, fill: string, width: number) =>
  (fill.repeat(width - 1) + value).slice(-width);

/** Digits, letters and signs as code knows them: a Japanese keyboard gives "１２．５". */
export const halfWidth = (text: string) => text.normalize('NFKC');

/** How wide a text looks beside Japanese: a letter or digit counts half. */
export const getStringLength = (text: string) => text.length - (text.match(/[ -~]/g)?.length ?? 0) / 2;
