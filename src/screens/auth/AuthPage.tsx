import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { BasicHeader } from '@/components/BasicHeader';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { title: string; children: ReactNode };

/** The frame of the sign-in screens: a header that leads back, and a body that keeps clear of the keyboard. */
export const AuthPage = ({ title, children }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <BasicHeader title={title} safeTop />
      <KeyboardAwareScrollView
        bounces={false}
        bottomOffset={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  );
};

const useStyles = () => {
  const { color, spaceSize } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_100 },
    body: { flexGrow: 1, paddingHorizontal: spaceSize.regular, paddingBottom: spaceSize.large },
  });
};
