/** On a device the app takes the whole window. */
export const COLUMN_WIDTH: number = Infinity;
