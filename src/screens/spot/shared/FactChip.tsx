import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  /** An emoji, or an icon. */
  icon?: ReactNode;
  text: string;
  /** The text is cut at this width. */
  maxWidth?: number;
  /** Light on dark, in place of grey on grey. */
  onPhoto?: boolean;
};

/** A spot's region, genre or rating, above its name. */
export const FactChip = ({ icon, text, maxWidth, onPhoto }: Props) => (
  <View style={[chipShape, { backgroundColor: onPhoto ? 'rgba(0,0,0,0.3)' : Color.GREY_100 }]}>
    {typeof icon === 'string' ? <Text type="Sys/Caption">{icon}</Text> : icon}
    <Text type="Sys/Caption" color={onPhoto ? 'GREY_50' : 'GREY_700'} numberOfLines={1} style={{ maxWidth }}>
      {text}
    </Text>
  </View>
);

export const chipShape = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  minHeight: 20,
  paddingHorizontal: 8,
  borderRadius: 10,
} as const;
