import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconProps } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** What an empty list says. The children, such as a button, come last. */
type Words = PropsWithChildren<{ title: MessageKey; text?: MessageKey; style?: StyleProp<ViewStyle> }>;

export type Drawing = { source: number; width: number; height: number };
type Look = Pick<ComponentProps<typeof Text>, 'type' | 'color' | 'style'>;

/** For a list whose filter hides what is in it. */
export const NOTHING_FITS = {
  title: 'search.empty.spotNotFound',
  text: 'search.searchSpot.tryChangingFilter',
} as const;

const CAPTION: Look = { type: 'Sys/Caption', color: 'GREY_700' };

export const EmptyWithPicture = ({
  title,
  picture: { source, ...size },
  text,
  titleLook = { type: 'Sys/Headline1', color: 'GREY_800' },
  textLook = CAPTION,
  style,
  children,
}: Words & { picture: Drawing; titleLook?: Look; textLook?: Look }) => (
  <View style={[styles.withPicture, style]}>
    <Line message={title} {...titleLook} />
    <Picture decorative source={source} contentFit="contain" style={size} />
    {text && <Line message={text} {...textLook} />}
    {children}
  </View>
);

/** The title is bold where a text follows it. */
export const EmptyWithIcon = ({ Icon, title, text, style, children }: Words & { Icon: ComponentType<IconProps> }) => (
  <View style={[styles.withIcon, style]}>
    <Icon style={styles.icon} />
    <Line message={title} type={text ? 'Sys/Headline2(1st)' : 'Sys/Headline2(2nd)'} color="GREY_900" />
    {text && <Line message={text} {...CAPTION} />}
    {children}
  </View>
);

const Line = ({ message, ...look }: Look & { message: MessageKey }) => (
  <Text textAlign="center" {...look}>
    {Translator.t(message)}
  </Text>
);

const styles = createStyle({
  withPicture: { alignItems: 'center', gap: 16 },
  withIcon: { alignItems: 'center', gap: 8, paddingHorizontal: 32 },
  icon: { width: 32, marginBottom: 8, color: Color.GREY_700 },
});
