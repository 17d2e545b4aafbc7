/*
 * Holds the opening look of the partner pages, one entry each, for `PartnerPage` to turn into a
 * background and a key visual. The language is chosen later, at render, so an entry lists
 * whichever pictures exist. Those with `ja` alone show that picture in every language.
 */
import type { Frame } from '@/screens/tie-up/shared/PartnerPage';
import { Color } from '@/theme/colors';
import * as images from '@/utils/images';

/**
 * The shared default; entries with a tinted page give their own instead.
 */
const ground = Color.GREY_50;

/**
 * `satisfies` checks each entry against `Frame` yet keeps the exact keys, so a misspelt page name
 * fails to compile. A proportion is width to height: 390 / 628 makes a box 628 high on a window
 * 390 wide, and 390 / 272 one that is wider than tall.
 */
export const frames = {
  velora: {
    ground,
    proportion: 390 / 412,
    keyVisual: { ja: images.VELORA_HEADER_IMAGE_JA, en: images.VELORA_HEADER_IMAGE_EN },
  },
  zudorovoriz: {
    ground,
    proportion: 379 / 390,
    keyVisual: { ja: images.ZUDOROVORIZ_HEADER_IMAGE_JA, en: images.ZUDOROVORIZ_HEADER_IMAGE_EN },
  },
  zendra: {
    ground,
    proportion: 0.946,
    keyVisual: {
      ja: images.ZENDRA_HEADER_IMAGE_JA,
      en: images.ZENDRA_HEADER_IMAGE_EN,
      ko: images.ZENDRA_HEADER_IMAGE_KO,
      'zh-Hans': images.ZENDRA_HEADER_IMAGE_ZHHANS,
      'zh-Hant': images.ZENDRA_HEADER_IMAGE_ZHHANT,
    },
  },
  goshuinMerova: {
    ground: '#F1E4CE',
    proportion: 379 / 390,
    keyVisual: { ja: images.MEROVA_HEADER_IMAGE_JA, en: images.MEROVA_HEADER_IMAGE_EN },
  },
  hanabi: {
    ground: '#3B4496',
    proportion: 1,
    isWhole: true,
    keyVisual: { ja: images.HANABI_HEADER_IMAGE_JA, en: images.HANABI_HEADER_IMAGE_EN },
  },
  corvith: { ground, proportion: 390 / 412, keyVisual: { ja: images.CORVITH_TOP } },
  dravelCity: {
    ground: '#FFF9DB',
    proportion: 390 / 412,
    keyVisual: { ja: images.DRAVEL_HEADER_IMAGE_JA, en: images.DRAVEL_HEADER_IMAGE_EN },
  },
  frulan: { ground, proportion: 390 / 628, keyVisual: { ja: images.FRULAN_TOP } },
  frulanBddvd: { ground: '#FFFAF0', proportion: 390 / 272, keyVisual: { ja: images.FRULAN_BDDVD_TOP } },
  tessaly: { ground, proportion: 390 / 306, keyVisual: { ja: images.TESSALY_HEADER_IMAGE_JA } },
  vantrelJorve: { ground, proportion: 390 / 333, keyVisual: { ja: images.VANTRELJORVE_HEADER_IMAGE_JA } },
} satisfies Record<string, Frame>;
