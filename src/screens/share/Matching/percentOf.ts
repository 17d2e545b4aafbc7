/** Rounded up, but not for the noise of binary fractions: 0.07 × 100 is a little more than 7. */
export const percentOf = (ratio: number) => Math.ceil(Number((ratio * 100).toFixed(6)));
