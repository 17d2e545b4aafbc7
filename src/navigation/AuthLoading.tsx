import { View } from 'react-native';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';

/** In place of the navigation tree while it isn't known who is signed in. */
export const AuthLoading = () => {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Text>loading</Text>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.WHITE },
  });
};
