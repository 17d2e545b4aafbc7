export type Coordinates = { latitude: number; longitude: number };

/** The backend writes 0, 0 for a place whose position it doesn't know. */
export const hasPosition = ({ latitude, longitude }: Partial<Coordinates>) => !!(latitude || longitude);
