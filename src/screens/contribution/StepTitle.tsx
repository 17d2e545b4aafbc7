import type { ReactNode } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = { title: string; onPressSkip?: () => void; right?: ReactNode };

/** The large heading of a step. */
export const StepTitle = ({ title, onPressSkip, right }: Props) => (
  <RowColumn style={styles.row}>
    <Text role="heading" type="Sys/Headline1" color="GREY_900" style={styles.title}>
      {title}
    </Text>
    {onPressSkip && (
      <Touchable hitSlop={12} onPress={onPressSkip}>
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('general.btn.skip')}
        </Text>
      </Touchable>
    )}
    {right}
  </RowColumn>
);

const styles = createStyle({ row: { gap: 12 }, title: { flex: 1 } });
