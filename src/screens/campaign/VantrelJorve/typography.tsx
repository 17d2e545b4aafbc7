/*
 * Gives the district's pages their serif text in a few fixed roles: headings, running text, notes
 * and link rows. They all end in one wrapper, which puts the serif prefix before a short type name
 * and sets the default colour. Margins and line heights are kept here too, so a change to them
 * reaches every page that uses these pieces.
 */
import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OpenLinkIcon, type IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import type { FontType } from '@/theme/fonts';
import { useTheme } from '@/theme/theme';

/**
 * Takes the short name out of a font type: `Sys/Serif/Body3` gives `Body3`. A type with another
 * prefix gives never and so drops out of the union.
 */
type SerifOf<Type> = Type extends `Sys/Serif/${infer Name}` ? Name : never;
type SerifProps = Omit<ComponentProps<typeof Text>, 'type'> & { type?: SerifOf<FontType> };

/**
 * The remaining props are spread last but can't hold `type` or `color`, which are taken out first
 * to receive their defaults.
 */
export const Serif = ({ type = 'Caption', color = 'GREY_900', ...text }: SerifProps) => (
  <Text type={`Sys/Serif/${type}`} color={color} {...text} />
);

/** Running text, set more openly than a caption. */
export const Paragraph = ({ style, ...text }: SerifProps) => (
  <Serif style={[text.type === 'Body3' ? styles.body : styles.caption, style]} {...text} />
);

/**
 * An empty lead counts as none: the double negation makes it false, which React leaves undrawn.
 */
export const Heading = ({ title, lead }: { title: string; lead?: string }) => (
  <View style={styles.heading}>
    <Serif role="heading" type="Title3" textAlign="center">
      {title}
    </Serif>
    {!!lead && <Paragraph textAlign="center">{lead}</Paragraph>}
  </View>
);

export const SubHeading = ({ children, lead }: PropsWithChildren<{ lead?: string }>) => (
  <View style={styles.subHeading}>
    <Serif role="heading" type="Headline1" textAlign="center">
      {children}
    </Serif>
    {!!lead && <Paragraph textAlign="center">{lead}</Paragraph>}
  </View>
);

export const Note = ({ children }: PropsWithChildren) => (
  <Serif type="Caption2" color="GREY_700" textAlign="right" style={styles.note}>
    {children}
  </Serif>
);

type LinkProps = { text?: string; Icon?: ComponentType<IconProps>; centred?: boolean; onPress: () => void };

/**
 * `Icon` has a capital because JSX takes a lowercase tag for a built-in element.
 */
export const LinkRow = ({ text = '関連リンク', Icon = OpenLinkIcon, centred, onPress }: LinkProps) => {
  const { color } = useTheme();
  return (
    <Touchable role="link" hitSlop={10} style={[styles.link, centred && styles.centred]} onPress={onPress}>
      <Serif underline color="GOLD_100" style={styles.shrink}>
        {text}
      </Serif>
      <Icon style={{ width: 16, color: color.GOLD_100 }} />
    </Touchable>
  );
};

/**
 * The row is at most as wide as its parent and its text may shrink, so a long text wraps and
 * leaves room for the icon.
 */
const styles = StyleSheet.create({
  caption: { lineHeight: 19 },
  body: { lineHeight: 24 },
  heading: { gap: 10, marginBottom: 4 },
  subHeading: { gap: 6, marginTop: 16 },
  note: { marginTop: -8 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, maxWidth: '100%' },
  centred: { alignSelf: 'center' },
  shrink: { flexShrink: 1 },
});
