import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { TextBox } from '@/components/forms/TextBox';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { StepPage } from '@/screens/contribution/AddIgspot/StepPage';
import { useStep } from '@/screens/contribution/AddIgspot/useStep';
import { createStyle } from '@/theme/theme';

export const AddIgspotName = () => {
  const step = useStep('name');
  const [typed, setTyped] = useState<string>();
  const name = typed ?? step.spot.name ?? '';

  const onPressSubmit = () => {
    logEvent('onclick_submit');
    if (name) step.submit({ name });
  };

  return (
    <StepPage step={step}>
      <TextBox
        autoFocus
        multiline
        height={88}
        maxLength={200}
        textAlignVertical="top"
        accessibilityLabel={Translator.t('suggestSpot.name.title')}
        value={name}
        onChangeText={setTyped}
      />
      {step.isNew && (
        <Text type="Sys/Caption" color="GREY_700" style={styles.note}>
          {Translator.t('addIgspot.nameEdit.description')}
        </Text>
      )}
      <Button
        type="primary"
        text={Translator.t(step.isNew ? 'general.btn.next' : 'general.btn.change')}
        containerStyle={styles.submit}
        onClick={onPressSubmit}
      />
    </StepPage>
  );
};

const styles = createStyle({ note: { marginTop: -12 }, submit: { minHeight: 48 } });
