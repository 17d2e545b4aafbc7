/** As much of the package as the map needs; it brings no types. */
declare module 'topojson-client' {
  export function feature(
    topology: unknown,
    object: unknown,
  ): { features: { geometry: { coordinates: [number, number][][][] } }[] };
}
