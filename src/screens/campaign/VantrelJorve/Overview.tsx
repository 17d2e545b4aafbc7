/*
 * Opens the brochure with four charm points on alternating sides, followed by three large cards,
 * one for each audience. Both groups are drawn from constant tables, so adding or reordering an
 * entry there changes the page. A pressed card reports its audience's name through `onPress`, and
 * the parent uses that name to scroll to the matching section.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Band, Rule } from '@/screens/campaign/VantrelJorve/layout';
import { Heading, Paragraph, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { Color } from '@/theme/colors';
import * as images from '@/utils/images';

/**
 * Each row holds title, picture and caption. The title is also the React key, so it has to be
 * unique, and a row's position decides which side its picture is on.
 */
const CHARM_POINTS = [
  ['Access', images.VANTRELJORVE_CHARM_POINT_ACCESS, '大阪梅田と新大阪。\nふたつの都心の、ちょうど間に。'],
  ['Nature', images.VANTRELJORVE_CHARM_POINT_NATURE, '四季をうつす水と緑が、\nいつも暮らしのすぐそばに。'],
  [
    'Fireworks',
    images.VANTRELJORVE_CHARM_POINT_FIREWORKS,
    '梅田の高層ビル群を背に、\n川面を染める大輪の花。\n夏の花火大会は、この街の誇り。',
  ],
  ['Gourmet', images.VANTRELJORVE_CHARM_POINT_GRURMET, '路地を曲がるたびに出会う、\n通いたくなる名店の数々。'],
] as const;

/**
 * The first item is more than a heading: it is the value given to `onPress`, and `VantrelJorve`
 * finds the section by it, so it must equal a block name there.
 */
const AUDIENCES = [
  ['Family', images.VANTRELJORVE_FAMILY_HEADER, '家族で暮らすジョルヴ'],
  ['Dinks', images.VANTRELJORVE_DINKS_HEADER, '夫婦で楽しむジョルヴ'],
  ['Single', images.VANTRELJORVE_SINGLE_HEADER, 'じぶん時間を満たすジョルヴ'],
] as const;

/**
 * Works out to 'Family' | 'Dinks' | 'Single'. It is taken from the table, which needs `as const`
 * for this, so a new row widens the type by itself.
 */
export type Audience = (typeof AUDIENCES)[number][0];

/**
 * Even rows (0 and 2) have the picture on the left and the text panel at the bottom right; odd
 * rows (1 and 3) are mirrored. Among the audience cards only the middle one is aligned to the
 * right. Each card's picture comes first in its children, so the texts are drawn over it.
 */
export const Overview = ({ onPress }: { onPress: (section: Audience) => void }) => (
  <>
    <Band ground="GREY_100">
      <Heading title="都心を使う。自然と暮らす。" lead="そのどちらも叶う街、ジョルヴ。" />
      <View style={styles.charmPoints}>
        {CHARM_POINTS.map(([title, picture, caption], index) => (
          <View key={title} style={index % 2 ? styles.pictureRight : styles.pictureLeft}>
            <Picture decorative source={picture} style={styles.charmPicture} />
            <View style={[styles.panel, index % 2 ? styles.panelLeft : styles.panelRight]}>
              <Serif type="Body3" color="GOLD_50">
                {title}
              </Serif>
              <Paragraph textAlign={title === 'Gourmet' ? 'right' : 'left'}>{caption}</Paragraph>
            </View>
          </View>
        ))}
      </View>
    </Band>
    <View style={styles.jumps}>
      <SubHeading>あなたに合ったジョルヴの魅力をご紹介</SubHeading>
      <View style={styles.cards}>
        {AUDIENCES.map(([title, picture, subtitle], index) => (
          <Touchable key={title} style={[styles.card, index === 1 && styles.toRight]} onPress={() => onPress(title)}>
            <Picture decorative source={picture} style={StyleSheet.absoluteFill} />
            <Serif type="Title1" color="GREY_50" style={styles.cardTitle}>
              {title}
            </Serif>
            <Serif type="Body3" color="GREY_50">
              {subtitle}
            </Serif>
            <View style={styles.pill}>
              <Serif type="Caption-Emphasis">詳しく見る</Serif>
            </View>
          </Touchable>
        ))}
      </View>
    </View>
    <Rule source={require('@/assets/images/campaign/castry-overview-separator.png')} height={8} />
  </>
);

/**
 * `pictureLeft` is 34 taller than the picture of 130, and its panel sits at the bottom, so the
 * panel reaches below the picture. `pictureRight` is just as high as the picture, and its panel,
 * with no top or bottom given, is centred by `justifyContent`.
 */
const styles = StyleSheet.create({
  charmPoints: { gap: 24 },
  pictureLeft: { height: 164 },
  pictureRight: { alignItems: 'flex-end', justifyContent: 'center', height: 130 },
  charmPicture: { width: 260, height: 130 },
  panel: { position: 'absolute', gap: 2, paddingVertical: 10, paddingHorizontal: 14, backgroundColor: Color.GREY_50 },
  panelLeft: { left: 0 },
  panelRight: { right: 0, bottom: 0 },
  jumps: { gap: 24, paddingTop: 24, paddingBottom: 40 },
  cards: { gap: 4 },
  card: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    height: 149,
    paddingHorizontal: 22,
    backgroundColor: Color.GREY_700,
  },
  toRight: { alignItems: 'flex-end' },
  cardTitle: { fontSize: 30 },
  pill: {
    justifyContent: 'center',
    height: 32,
    marginTop: 12,
    paddingHorizontal: 22,
    borderRadius: 16,
    backgroundColor: Color.GREY_50,
  },
});
