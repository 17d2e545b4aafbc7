import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = { title: MessageKey; right?: ReactNode; children: ReactNode };

/** Beside every section. */
export const MARGIN = 16;

export const Section = ({ title, right, children }: Props) => (
  <View style={styles.section}>
    <RowColumn style={styles.heading}>
      <Text role="heading" type="Sys/Headline3" color="GREY_900">
        {Translator.t(title)}
      </Text>
      {right}
    </RowColumn>
    {children}
  </View>
);

const styles = createStyle({
  section: { gap: 8, paddingHorizontal: MARGIN },
  heading: { justifyContent: 'space-between' },
});
