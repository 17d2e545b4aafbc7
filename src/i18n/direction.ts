/** Invisible marks that turn the direction of all writing after them. */
const marks = /\p{Bidi_Control}/gu;
/** The same, and letters that run from right to left, such as Arabic and Hebrew ones. */
const turning = /[\p{Bidi_Control}\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc\u{10800}-\u{10fff}\u{1e800}-\u{1efff}]/u;

/** Tells whether the text may change the order in which what stands beside it is drawn. */
export const canTurn = (text: string) => turning.test(text);

export const withoutMarks = (text: string) => text.replace(marks, '');

/**
 * For a text of somebody else's within a sentence, which keeps its own order then. The mark before it is for a sentence that
 * begins with it: a browser would take the direction of the whole from there.
 */
export const isolated = (text: string) => (canTurn(text) ? `\u200e\u2068${withoutMarks(text)}\u2069` : text);

/** For an address, which is written from left to right whatever surrounds it. */
export const leftToRight = (address: string) => `\u2066${address}\u2069`;
