/** In a wide window the app stands in a column as wide as a large phone. `platform/browserPage` draws it. */
export const COLUMN_WIDTH: number = 440;
