import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Triangle } from '@/components/Triangle';

type Props = {
  /** An emoji for who is speaking. */
  icon: string;
  text: string;
  /** The bubble's colour. */
  color: string;
  fontColor: string;
  bold?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Comment = ({ icon, text, color, fontColor, bold, style }: Props) => (
  <RowColumn style={style}>
    <Text aria-hidden style={styles.icon}>
      {icon}
    </Text>
    <Triangle pointing="left" color={color} width={9} height={10} />
    <View style={[styles.bubble, { backgroundColor: color }]}>
      <Text type={bold ? 'Sys/Headline3' : 'Sys/Body3'} style={{ color: fontColor }}>
        {text}
      </Text>
    </View>
  </RowColumn>
);

const styles = StyleSheet.create({
  icon: { marginRight: 6, fontSize: 32, lineHeight: 42 },
  bubble: { flex: 1, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 12 },
});
