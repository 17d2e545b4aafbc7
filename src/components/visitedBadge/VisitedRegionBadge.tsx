import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';

/** By region id. */
const badges: Record<number, number> = {
  1: require('@/assets/images/visited_region_badge/01_TOKYO.png'),
  2: require('@/assets/images/visited_region_badge/02_HOKKAIDO.png'),
  3: require('@/assets/images/visited_region_badge/03_AOMORI.png'),
  4: require('@/assets/images/visited_region_badge/04_IWATE.png'),
  5: require('@/assets/images/visited_region_badge/05_AKITA.png'),
  6: require('@/assets/images/visited_region_badge/06_MIYAGI.png'),
  7: require('@/assets/images/visited_region_badge/07_YAMAGATA.png'),
  8: require('@/assets/images/visited_region_badge/08_FUKUSHIMA.png'),
  9: require('@/assets/images/visited_region_badge/09_IBARAKI.png'),
  10: require('@/assets/images/visited_region_badge/10_TOCHIGI.png'),
  11: require('@/assets/images/visited_region_badge/11_GUNMA.png'),
  12: require('@/assets/images/visited_region_badge/12_CHIBA.png'),
  13: require('@/assets/images/visited_region_badge/13_SAITAMA.png'),
  14: require('@/assets/images/visited_region_badge/14_KANAGAWA.png'),
  15: require('@/assets/images/visited_region_badge/15_NIIGATA.png'),
  16: require('@/assets/images/visited_region_badge/16_TOYAMA.png'),
  17: require('@/assets/images/visited_region_badge/17_ISHIKAWA.png'),
  18: require('@/assets/images/visited_region_badge/18_FUKUI.png'),
  19: require('@/assets/images/visited_region_badge/19_YAMANASHI.png'),
  20: require('@/assets/images/visited_region_badge/20_NAGANO.png'),
  21: require('@/assets/images/visited_region_badge/21_GIFU.png'),
  22: require('@/assets/images/visited_region_badge/22_SHIZUOKA.png'),
  23: require('@/assets/images/visited_region_badge/23_AICHI.png'),
  24: require('@/assets/images/visited_region_badge/24_MIE.png'),
  25: require('@/assets/images/visited_region_badge/25_SHIGA.png'),
  26: require('@/assets/images/visited_region_badge/26_KYOTO.png'),
  27: require('@/assets/images/visited_region_badge/27_OSAKA.png'),
  28: require('@/assets/images/visited_region_badge/28_HYOGO.png'),
  29: require('@/assets/images/visited_region_badge/29_NARA.png'),
  30: require('@/assets/images/visited_region_badge/30_WAKAYAMA.png'),
  31: require('@/assets/images/visited_region_badge/31_TOTTORI.png'),
  32: require('@/assets/images/visited_region_badge/32_SHIMANE.png'),
  33: require('@/assets/images/visited_region_badge/33_OKAYAMA.png'),
  34: require('@/assets/images/visited_region_badge/34_HIROSHIMA.png'),
  35: require('@/assets/images/visited_region_badge/35_YAMAGUCHI.png'),
  36: require('@/assets/images/visited_region_badge/36_TOKUSHIMA.png'),
  37: require('@/assets/images/visited_region_badge/37_KAGAWA.png'),
  38: require('@/assets/images/visited_region_badge/38_EHIME.png'),
  39: require('@/assets/images/visited_region_badge/39_KOCHI.png'),
  40: require('@/assets/images/visited_region_badge/40_FUKUOKA.png'),
  41: require('@/assets/images/visited_region_badge/41_SAGA.png'),
  42: require('@/assets/images/visited_region_badge/42_NAGASAKI.png'),
  43: require('@/assets/images/visited_region_badge/43_KUMAMOTO.png'),
  44: require('@/assets/images/visited_region_badge/44_OITA.png'),
  45: require('@/assets/images/visited_region_badge/45_MIYAZAKI.png'),
  46: require('@/assets/images/visited_region_badge/46_KAGOSHIMA.png'),
  47: require('@/assets/images/visited_region_badge/47_OKINAWA.png'),
  48: require('@/assets/images/visited_region_badge/48_KOREA.png'),
  49: require('@/assets/images/visited_region_badge/49_HAWAII.png'),
  50: require('@/assets/images/visited_region_badge/50_TAIWAN.png'),
};

type Props = { regionId?: number | null; style?: StyleProp<ImageStyle> };

/** A region's stamp as a solid medal, which can be read on a photo; nothing for a region without one. */
export const VisitedRegionBadge = ({ regionId, style }: Props) =>
  regionId && badges[regionId] ? (
    <Picture
      label={Translator.t('general.term.visited')}
      source={badges[regionId]}
      contentFit="contain"
      style={style}
    />
  ) : null;
