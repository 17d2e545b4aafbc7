import { StyleSheet, View } from 'react-native';

import { CheckCircleIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = { text: string; valid: boolean };

export const PasswordRuleHint = ({ text, valid }: Props) => (
  <View style={styles.row}>
    <CheckCircleIcon style={[styles.icon, valid && styles.valid]} />
    <Text type="Sys/Caption" color={valid ? 'YELLOW_GREEN_700' : 'GREY_700'} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 5 },
  icon: { width: 10, height: 10, color: Color.GREY_500 },
  valid: { color: Color.YELLOW_GREEN_700 },
  text: { flexShrink: 1, marginLeft: 5 },
});
