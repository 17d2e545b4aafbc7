import type { Sheet } from '../sheet';
import { campaignAssets } from './campaign';
import { districtAssets } from './district';
import { tieUpAssets } from './tieUp';

/** The pictures below "/pictures/assets/", by the file names of `src/utils/images.ts`. */
export const ASSETS: Record<string, () => Sheet> = { ...campaignAssets, ...districtAssets, ...tieUpAssets };
