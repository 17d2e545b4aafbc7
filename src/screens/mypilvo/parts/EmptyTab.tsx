import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = PropsWithChildren<{
  title: MessageKey;
  picture: { source: number; width: number; height: number };
  text?: MessageKey;
  /** The room above it. */
  top: number;
}>;

export const EmptyTab = ({ title, picture: { source, ...size }, text, top, children }: Props) => (
  <View style={[styles.column, { marginTop: top }]}>
    <Text type="Sys/Headline1" color="GREY_800" textAlign="center">
      {Translator.t(title)}
    </Text>
    <Picture decorative source={source} contentFit="contain" style={size} />
    {text && (
      <Text type="Sys/Caption" color="GREY_700" textAlign="center">
        {Translator.t(text)}
      </Text>
    )}
    {children}
  </View>
);

const styles = createStyle({ column: { alignItems: 'center', gap: 16 } });
