import type { ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { BorderButton } from '@/components/buttons/BorderButton';
import { Gradient } from '@/components/Gradient';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';
import { Color, type ColorName } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; onClose: () => void };

/** How a place is taken from the map site, in three pictures. */
export const AddSpotHelpModal = ({ visible, onClose }: Props) => {
  const { height } = useAppSize();
  return (
    <Dialog visible={visible} onClose={onClose} style={[styles.card, { height: height * 0.72 }]}>
      <Text role="heading" type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('plan.addSched.addManSpot.howToRegister')}
      </Text>
      <Text type="Sys/Caption" color="GREY_600" textAlign="center">
        {Translator.t('plan.addSched.addManSpot.useGoogleMaps')}
      </Text>
      <ScrollView style={styles.list} contentContainerStyle={styles.steps}>
        <Step text={Translator.t('plan.addSched.addManSpot.step1')}>
          <SitePrompt />
        </Step>
        <Step text={Translator.t('plan.addSched.addManSpot.step2')}>
          <Picture decorative source={require('@/assets/images/result_search.svg')} style={pictures.result} />
        </Step>
        <Step text={Translator.t('plan.addSched.addManSpot.step3')}>
          <DrawnButton pointedAt text={Translator.t('addIgspot.map.submit')} color="GREY_50" style={styles.submit} />
        </Step>
      </ScrollView>
      <Gradient
        pointerEvents="box-none"
        colors={['rgba(255,255,255,0)', '#fff']}
        locations={[0, 0.35]}
        style={styles.foot}
      >
        <BorderButton type="info" text="OK" containerStyle={styles.ok} onClick={onClose} />
      </Gradient>
    </Dialog>
  );
};

const Step = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.step}>
    <Text type="Sys/Headline3" color="GREY_900">
      {text}
    </Text>
    <View aria-hidden style={styles.drawing}>
      {children}
    </View>
  </View>
);

/** The site offers its app first, and lays the question out differently in Japanese. */
const SitePrompt = () => {
  const isStacked = useAppSelector(({ appParam }) => appParam.locale === 'ja');
  return (
    <View style={[styles.prompt, !isStacked && styles.sideBySide]}>
      <DrawnButton
        text={Translator.t('plan.addSched.addManSpot.continue')}
        color="GREY_50"
        style={[styles.filled, !isStacked && styles.narrow]}
      />
      <DrawnButton
        pointedAt
        text={Translator.t('plan.addSched.addManSpot.useWebVer')}
        color="GREY_900"
        style={[styles.outlined, !isStacked && styles.wide]}
      />
    </View>
  );
};

type DrawnProps = { text: string; color: ColorName; pointedAt?: boolean; style: ViewStyle | (ViewStyle | false)[] };

const DrawnButton = ({ text, color, pointedAt, style }: DrawnProps) => (
  <View style={[styles.button, style]}>
    <Text type="Sys/Caption-Emphasis" color={color} textAlign="center">
      {text}
    </Text>
    {pointedAt && (
      <Picture decorative source={require('@/assets/images/pointing-finger.svg')} style={pictures.finger} />
    )}
  </View>
);

const pictures = createStyle({
  result: { width: 232, height: 105 },
  finger: { position: 'absolute', right: 6, bottom: -16, width: 30, height: 30 },
});

const styles = createStyle({
  card: { gap: 4, paddingTop: 20 },
  list: { flex: 1 },
  steps: { gap: 20, paddingTop: 14, paddingHorizontal: 20, paddingBottom: 100 },
  step: { gap: 8 },
  drawing: { alignSelf: 'center', width: 232 },
  prompt: { gap: 8, padding: 14, borderRadius: 12, backgroundColor: Color.GREY_100 },
  sideBySide: { flexDirection: 'row-reverse' },
  button: { justifyContent: 'center', minHeight: 32, paddingHorizontal: 6, borderRadius: 16 },
  filled: { backgroundColor: Color.GREY_500 },
  outlined: { borderWidth: 1, borderColor: Color.GREY_500, backgroundColor: Color.WHITE },
  narrow: { width: 84 },
  wide: { flex: 1 },
  submit: { minHeight: 40, borderRadius: 12, backgroundColor: Color.CORAL_400 },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', paddingTop: 28, paddingBottom: 16 },
  ok: { width: 160, backgroundColor: Color.WHITE },
});
