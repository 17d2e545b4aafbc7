import { Children, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** Rows on one card, with a hairline between them. */
export const SettingGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>
    {Children.map(Children.toArray(children), (row, index) => (
      <View style={index > 0 && styles.separated}>{row}</View>
    ))}
  </View>
);

type Props = {
  Icon: ComponentType<IconProps>;
  label: MessageKey;
  onPress?: () => void;
  /** At its right end. */
  children?: ReactNode;
};

export const SettingRow = ({ Icon, label, onPress, children }: Props) => {
  const { fontScale } = useAppSize();
  const content = (
    <>
      <Icon style={styles.icon} />
      <Text type="Sys/Body3" color="GREY_900" style={[styles.label, fontScale > 1.3 && styles.shrinking]}>
        {Translator.t(label)}
      </Text>
      {children}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable style={styles.row} onPress={onPress}>
      {content}
    </Touchable>
  );
};

const styles = createStyle({
  group: { marginHorizontal: 16, paddingHorizontal: 14, borderRadius: 12, backgroundColor: Color.GREY_100 },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: Color.GREY_300 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 52 },
  icon: { color: Color.GREY_700 },
  label: { flexGrow: 1, flexShrink: 0 },
  // In large texts it would leave no room for the value.
  shrinking: { flexShrink: 1 },
});
