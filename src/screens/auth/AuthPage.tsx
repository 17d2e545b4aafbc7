import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { BasicHeader } from '@/components/headers/BasicHeader';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  title: string;
  /** Between the content and the sides of the screen. */
  inset?: number;
  children: ReactNode;
};

/** The frame of the sign-in screens: a header that leads back, and a body that keeps clear of the keyboard. */
export const AuthPage = ({ title, inset = 16, children }: Props) => {
  const styles = useStyles(inset);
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

const useStyles = (inset: number) => {
  const { color, spaceSize } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_100 },
    body: { flexGrow: 1, paddingHorizontal: inset, paddingBottom: spaceSize.large },
  });
};
