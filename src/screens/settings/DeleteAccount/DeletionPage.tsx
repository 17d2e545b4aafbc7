import type { ReactNode } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

const STEPS = [1, 2, 3];

type Props = { name: MessageKey; step?: number; title: MessageKey; children: ReactNode };

/** The frame of the screens on the way out. */
export const DeletionPage = ({ name, step, title, children }: Props) => (
  <Page scroll header={<BasicHeader title={Translator.t(name)} />} style={styles.page}>
    {!!step && <StepIndicator step={step} />}
    <Text role="heading" type="Sys/Title4" color="GREY_900" textAlign="center">
      {Translator.t(title)}
    </Text>
    {children}
  </Page>
);

export const Paragraph = ({ text, textAlign }: { text: MessageKey; textAlign?: TextStyle['textAlign'] }) => (
  <Text type="Sys/Body3" color="GREY_900" textAlign={textAlign}>
    {Translator.t(text)}
  </Text>
);

const StepIndicator = ({ step }: { step: number }) => (
  <View accessible role="img" aria-label={`${step} / ${STEPS.length}`} style={styles.steps}>
    {STEPS.map((one) => (
      <View key={one} style={styles.steps}>
        {one > 1 && <View style={[styles.line, one <= step && styles.reached]} />}
        <View style={[styles.dot, one <= step && styles.reached]}>
          <Text framed type="Sys/Caption-Emphasis" color={one <= step ? 'GREY_50' : 'GREY_700'}>
            {one}
          </Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 20, padding: 24, paddingTop: 16 },
  steps: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  line: { width: 48, height: 2, backgroundColor: Color.GREY_200 },
  dot: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Color.GREY_200,
  },
  reached: { backgroundColor: Color.CORAL_400 },
});
