import { useState } from 'react';
import { Translator } from '@/i18n/Translator';
import { StepPage } from '@/screens/contribution/AddIgspot/StepPage';
import { useStep } from '@/screens/contribution/AddIgspot/useStep';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { useAppSelector } from '@/store/hooks';
import { selectPrefectureGroups } from '@/store/masters/selectors';
import { createStyle } from '@/theme/theme';

/** The last step: choosing a prefecture, or none, creates the spot. */
export const AddIgSpotRegion = () => {
  const step = useStep('region');
  const groups = useAppSelector(selectPrefectureGroups);
  const [pressedId, setPressedId] = useState<number>();

  const choose = (regionId?: number) => {
    setPressedId(regionId);
    step.submit({ regionId });
  };

  return (
    <StepPage step={step} onPressSkip={() => choose()}>
      {groups.map((group, index) => (
        <ChipRow wrap key={index} style={styles.group}>
          {group.map(({ id, emoji, name }) => (
            <Chip
              key={id}
              role="radio"
              label={emoji ? `${emoji} ${name}` : name}
              checked={id === pressedId}
              style={styles.card}
              onPress={() => choose(id)}
            />
          ))}
        </ChipRow>
      ))}
      <ChipRow>
        <Chip label={Translator.t('general.term.other')} style={styles.card} onPress={() => choose()} />
      </ChipRow>
    </StepPage>
  );
};

const styles = createStyle({ group: { rowGap: 8, marginBottom: 4 }, card: { minHeight: 32 } });
