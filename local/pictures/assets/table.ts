import type { Sheet } from '../sheet';
import { tieUpAssets } from './tieUp';

/** The pictures below "/pictures/assets/", by the file names of `src/utils/images.ts`. */
export const ASSETS: Record<string, () => Sheet> = { ...tieUpAssets };
