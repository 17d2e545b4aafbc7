import { FIRST_FIX, getCurrentPosition } from '@/platform/location';
import type { Coordinates } from '@/utils/coordinates';

/**
 * Where the nearest places of a list are asked from; null without a position. A further page goes on from where the first
 * was asked for: from anywhere else it would leave out some places and repeat others.
 */
export const whereToAsk = async (page: number, { askedFrom }: { askedFrom?: Coordinates | null }) =>
  (page > 1 && askedFrom) || getCurrentPosition(FIRST_FIX);
