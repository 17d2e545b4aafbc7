import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { createStyle, useTheme } from '@/theme/theme';

type Props = Record<'Header' | 'Modals' | 'Content', ReactNode>;

export const DiscoverMainPageTemplate = ({ Header, Modals, Content }: Props) => {
  const styles = useStyles();
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      {Header}
      {Modals}
      <View style={styles.content}>{Content}</View>
    </SafeAreaView>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_100 },
    content: { flex: 1 },
  });
};
