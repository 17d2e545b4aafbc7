import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';

type Props = {
  title: string;
  /** Limits the title's lines; without it a long title wraps. */
  numberOfLines?: number;
  /** Without it there is no arrow. */
  onClickBack?: () => void;
  right: ReactNode;
};

/** Of the folder list and the folder screen: its sides have room for a word. */
export const FolderHeaderBar = ({ title, numberOfLines, onClickBack, right }: Props) => (
  <View style={styles.bar}>
    <View style={styles.side}>{onClickBack && <BackButton onPress={onClickBack} />}</View>
    <Text
      role="heading"
      type="Sys/Headline3"
      color="GREY_900"
      textAlign="center"
      numberOfLines={numberOfLines}
      style={styles.title}
    >
      {title}
    </Text>
    <View style={[styles.side, styles.right]}>{right}</View>
  </View>
);

const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 16 },
  side: { minWidth: 68, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1 },
});
