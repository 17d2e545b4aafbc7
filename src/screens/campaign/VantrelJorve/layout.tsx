import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Paragraph, Serif } from '@/screens/campaign/VantrelJorve/typography';
import { PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { Color, type ColorName } from '@/theme/colors';
import { useTheme } from '@/theme/theme';

const MARGIN = 16;

/** A band across the page; its children stand one under the other. */
export const Band = ({ ground = 'GREY_50', children }: PropsWithChildren<{ ground?: ColorName }>) => (
  <View style={[styles.band, { backgroundColor: useTheme().color[ground] }]}>{children}</View>
);

type HeadProps = { picture: string; title: string; lead: string; ground: ColorName; color: ColorName };

export const SectionHead = ({ picture, title, lead, ground, color }: HeadProps) => (
  <View style={{ backgroundColor: useTheme().color[ground] }}>
    <Picture decorative source={picture} style={styles.sectionPicture} />
    <Serif role="heading" type="Title1" color={color} textAlign="center" style={styles.title}>
      {title}
    </Serif>
    <Paragraph type="Body3" textAlign="center" style={styles.lead}>
      {lead}
    </Paragraph>
  </View>
);

type WideProps = {
  source: string;
  /** At a width of 390. */
  height?: number;
  /** Lines that lie over its left edge, each on a white strip. */
  strips?: string[];
};

/** A picture from edge to edge of its band. */
export const WidePicture = ({ source, height = 160, strips = [] }: WideProps) => (
  <View style={styles.bleed}>
    <Picture decorative source={source} style={{ width: '100%', aspectRatio: 390 / height, ...PLACEHOLDER }} />
    <View style={styles.strips}>
      {strips.map((line) => (
        <Serif key={line} type="Body3" style={styles.strip}>
          {line}
        </Serif>
      ))}
    </View>
  </View>
);

/** A picture with a column of text beside it. */
export const Beside = ({
  picture,
  side,
  children,
}: PropsWithChildren<{ picture: ReactNode; side: 'left' | 'right' }>) => (
  <RowColumn style={[styles.beside, side === 'right' && styles.mirrored]}>
    {picture}
    <View style={styles.column}>{children}</View>
  </RowColumn>
);

/** Scrolls sideways, from edge to edge of its band. */
export const Sideways = ({ children }: PropsWithChildren) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bleed}
    contentContainerStyle={styles.sideways}
  >
    {children}
  </ScrollView>
);

/** Cards side by side. */
export const CardRow = ({ gap = 16, children }: PropsWithChildren<{ gap?: number }>) => (
  <View style={{ flexDirection: 'row', gap }}>{children}</View>
);

/** An ornamental line. Its picture is longer than any column, and is cut off rather than stretched. */
export const Rule = ({ source, height }: { source: number; height: number }) => (
  <Picture decorative source={source} contentPosition="left" style={{ width: '100%', height }} />
);

const styles = StyleSheet.create({
  band: { gap: 16, paddingHorizontal: MARGIN, paddingVertical: 40 },
  sectionPicture: { width: '100%', aspectRatio: 390 / 150 },
  title: { marginTop: 32, letterSpacing: 2 },
  lead: { marginTop: 8, paddingHorizontal: MARGIN },
  bleed: { marginHorizontal: -MARGIN },
  strips: { position: 'absolute', top: 16, left: 0, alignItems: 'flex-start', gap: 6 },
  strip: { paddingVertical: 3, paddingLeft: MARGIN, paddingRight: 10, backgroundColor: Color.GREY_50 },
  beside: { gap: 16, marginTop: 8 },
  mirrored: { flexDirection: 'row-reverse' },
  column: { flex: 1, gap: 8 },
  sideways: { gap: 8, paddingHorizontal: MARGIN },
});
