export const PINK = '#CF4A80';
export const BROWN = '#5A3A2A';

/** The anime's title creatures, and the old turtle who lodges with them. */
export const cast = {
  blue: { source: require('@/assets/images/tie-up/frulan/blue.svg') },
  pink: { source: require('@/assets/images/tie-up/frulan/pink.svg') },
  yellow: { source: require('@/assets/images/tie-up/frulan/yellow.svg') },
  elder: { source: require('@/assets/images/tie-up/frulan/elder.svg') },
};
