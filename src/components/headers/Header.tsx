import { View, type StyleProp, type ViewStyle } from 'react-native';

import { BackButton } from '@/components/headers/BackButton';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  title?: string;
  /** Limits the title's lines; without it a long title wraps. */
  numberOflines?: number;
  underline?: boolean;
  /** In place of going back. */
  onClickBack?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const Header = ({ title, numberOflines, underline, onClickBack, style }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.bar, underline && styles.underline, style]}>
      <BackButton style={styles.side} onPress={onClickBack} />
      <View style={styles.title}>
        {!!title && (
          <Text role="heading" type="Sys/Headline3" color="GREY_900" textAlign="center" numberOfLines={numberOflines}>
            {title}
          </Text>
        )}
      </View>
      <View style={styles.side} />
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    bar: { flexDirection: 'row', width: '100%', minHeight: 40, paddingHorizontal: 5, backgroundColor: color.GREY_50 },
    underline: { borderBottomWidth: 1, borderColor: color.GREY_200 },
    side: { justifyContent: 'center', width: 50, paddingHorizontal: 10 },
    title: { flex: 1, justifyContent: 'center' },
  });
};
