/** Colours of the world at four times of the day. */
export interface Light {
  sky: [top: string, bottom: string];
  sun: string;
  /**
   * Belongs to scenes that place the sun by the hour; `river` takes only the sun's colour and
   * keeps a position of its own.
   */
  sunAt: [x: number, y: number];
  far: string;
  near: string;
  water: string;
  /** House fronts. */
  wall: string;
  window: string;
}

/**
 * `satisfies` makes sure that each hour has every colour, yet keeps the four keys as literal
 * types.
 */
export const LIGHTS = {
  noon: {
    sky: ['#7cc4ec', '#e4f4f6'],
    sun: '#fffbe6',
    sunAt: [318, 74],
    far: '#9fc9bd',
    near: '#74b07c',
    water: '#62bcd4',
    wall: '#f7efe2',
    window: '#a9d3e3',
  },
  morning: {
    sky: ['#a9d8ee', '#fdeedb'],
    sun: '#fff4d0',
    sunAt: [92, 120],
    far: '#b3cfc9',
    near: '#8dbb90',
    water: '#9ad6dd',
    wall: '#fbf3e6',
    window: '#c7e0e6',
  },
  evening: {
    sky: ['#e98a7b', '#fcdcab'],
    sun: '#fff1c4',
    sunAt: [300, 178],
    far: '#b78d97',
    near: '#87806f',
    water: '#e5a890',
    wall: '#f3d7bd',
    window: '#ffe6a3',
  },
  night: {
    sky: ['#18234a', '#4d5a95'],
    sun: '#f7f1d3',
    sunAt: [306, 78],
    far: '#303d70',
    near: '#27365a',
    water: '#34487f',
    wall: '#3d4672',
    window: '#ffdc8a',
  },
} satisfies Record<string, Light>;

/**
 * Derived from the table, so a new entry there becomes a valid hour here without a second edit.
 */
export type Hour = keyof typeof LIGHTS;
