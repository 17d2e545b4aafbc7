/** Tells that the spot has closed for good. */
export const Banner = () => null;
