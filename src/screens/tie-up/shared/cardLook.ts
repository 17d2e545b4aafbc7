import { Color } from '@/theme/colors';

export const CARD_SHADOW = { boxShadow: '0 2px 8px rgba(0,0,0,0.14)' };

/** Shows until a picture has come, and where there is none. */
export const PLACEHOLDER = { backgroundColor: Color.GREY_200 };

/** The share of the window's width that a tile in a strip takes. */
export const TILE_SHARE = 0.39;
