import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { Header: ReactNode; Content: ReactNode };

export const SpotMemoPageTemplate = ({ Header, Content }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      {Header}
      <KeyboardAwareScrollView bottomOffset={16} keyboardShouldPersistTaps="handled">
        {Content}
      </KeyboardAwareScrollView>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { top } = useSafeAreaInsets();
  return createStyle({ page: { flex: 1, paddingTop: top, backgroundColor: color.GREY_50 } });
};
