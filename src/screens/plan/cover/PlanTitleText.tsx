import type { ComponentProps } from 'react';
import { TextBox } from '@/components/forms/TextBox';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = Pick<ComponentProps<typeof TextBox>, 'value' | 'onChangeText'>;

export const PlanTitleText = (props: Props) => (
  <TextBox
    {...props}
    height={50}
    maxLength={100}
    returnKeyType="done"
    placeholder={Translator.t('plan.common.createPlan.planTitle')}
    customContainerStyle={styles.underlined}
    customTextContainerStyle={styles.text}
  />
);

const styles = createStyle({
  underlined: { borderRadius: 0, borderWidth: 0, borderBottomWidth: 1 },
  text: { paddingHorizontal: 0, fontSize: 19 },
});
