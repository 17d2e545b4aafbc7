/*
 * Closes the brochure with a cross, a logo and the small print, all set inside the shared
 * `LogoFooter`. It is static: no props, no state and nothing read from the store.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Serif } from '@/screens/campaign/VantrelJorve/typography';
import { LogoFooter } from '@/screens/tie-up/shared/LogoFooter';

/**
 * Each entry is one note with its own ※ mark. They are joined by line breaks into a single text,
 * so an entry needs no break of its own and long ones simply wrap.
 */
const DISCLAIMERS = [
  '※掲載の情報は2023年8月時点のもので、今後変更となる場合があります。',
  '※周辺環境の写真は2023年5月から8月にかけて撮影したものです。',
  '※「image」と記した写真はイメージです。',
  '※朝の空撮ビジュアルは、航空写真をもとにCG加工したものです。',
  '※完成予想図は計画段階の図面をもとに描いたもので、形状・色・植栽・家具・照明は変更となる場合があります。また、素材の質感は実際と異なって見えることがあります。',
  '※電車の所要時間は朝の通勤時（7:00〜9:00）の出発から到着までの最短〜最長の時間で、時間帯により異なります。',
];

export const Footer = () => (
  <LogoFooter caption="おでかけ・旅行計画アプリ" style={styles.footer}>
    <Picture decorative source={require('@/assets/images/campaign/cross.svg')} style={styles.cross} />
    <Picture label="ジョルヴ" source={require('@/assets/images/campaign/jorve-logo.png')} style={styles.logo} />
    <Serif type="Caption2-Emphasis" color="GREY_700" style={styles.disclaimers}>
      {DISCLAIMERS.join('\n')}
    </Serif>
  </LogoFooter>
);

const styles = StyleSheet.create({
  footer: { gap: 16, paddingBottom: 56 },
  cross: { width: 14, height: 14 },
  logo: { width: 105, height: 57 },
  disclaimers: { alignSelf: 'stretch', marginTop: 16, fontSize: 8, lineHeight: 11 },
});
