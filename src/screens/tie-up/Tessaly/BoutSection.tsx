/*
 * Draws one bout as a band with the title, then the Astby shop, a versus picture and the Rellin
 * shop, in that order. Words, photos and the judge's verdict come from the static bout, while the
 * spot's name and id are read from the store through the shop's field. The card can therefore be
 * drawn before the record arrives, with only the name left empty. Pressing a card sends the id and
 * an event name through useLogThenOpen; the verdict below it sits outside the pressable area.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Triangle } from '@/components/Triangle';
import { CARD_SHADOW } from '@/screens/tie-up/shared/cardLook';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { Flanked, Ornament } from '@/screens/tie-up/shared/Ornament';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { sides, type Bout, type Shop } from '@/screens/tie-up/Tessaly/bouts';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';

/**
 * Band and Contender are consts declared further down. That works because they are read only when
 * this component renders, after the module has been evaluated. The index is good enough as a key
 * here since the ornaments are a fixed list that is never reordered.
 */
export const BoutSection = ({ bout: { title, ground, ornaments, astby, rellin } }: { bout: Bout }) => (
  <Section ground={ground}>
    {ornaments.map((at, index) => (
      <Ornament key={index} of={['burst', '#F5A35C']} size={140} at={at} />
    ))}
    <Band>{title}</Band>
    <Contender shop={astby} side={sides.astby} />
    <Picture label="VS" source={require('@/assets/images/tie-up/tessaly/versus.webp')} style={styles.versus} />
    <Contender shop={rellin} side={sides.rellin} />
  </Section>
);

const Band = ({ children }: { children: string }) => (
  <Flanked of={['flame', '#E8471E']} size={36}>
    <View style={styles.band}>
      <Centred role="heading" type="Sys/Title3">
        {children}
      </Centred>
    </View>
  </Flanked>
);

/** A shop's card, and what a judge said of its dish. */
const Contender = ({ shop, side }: { shop: Shop; side: (typeof sides)[keyof typeof sides] }) => {
  // shop.field picks the record, so 'senpouSpot1' reads state.tessaly.senpouSpot1. The record may
  // be undefined, hence the optional chaining on both the name and the id. The selector returns a
  // single record, so a change to another shop's record doesn't render this card again.
  const spot = useAppSelector((state) => state.tessaly[shop.field]);
  const open = useLogThenOpen();
  return (
    <>
      <Touchable testID="shop-card" style={styles.card} onPress={() => open.spot(spot?.id, 'click_tessaly_spot')}>
        <Picture decorative source={shop.photo} style={styles.photo} />
        <View style={[styles.badge, { backgroundColor: side.color }]}>
          <Text type="Sys/Headline1" color="GREY_50">
            {side.city}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text type="Sys/Title4" style={[styles.name, { color: side.color }]}>
            {spot?.name}
          </Text>
          <Text type="Sys/Headline3" color="GREY_900">
            {shop.catchLine}
          </Text>
          <Text type="Sys/Caption" color="GREY_800" style={styles.prose}>
            {shop.description}
          </Text>
          <RowColumn style={[styles.strip, { backgroundColor: side.strip }]}>
            <Text type="Sys/Headline3" style={{ color: side.stripInk }}>
              営業時間や口コミを見る
            </Text>
            <ArrowRightIcon style={{ width: 16, color: side.stripInk }} />
          </RowColumn>
        </View>
      </Touchable>
      <Comment image={shop.judge} color={side.color}>
        {shop.verdict}
      </Comment>
    </>
  );
};

/**
 * The triangle and the bubble take the same colour, the city's own, so the two read as one speech
 * bubble whose tip points left at the judge's picture.
 */
const Comment = ({ image, color, children }: { image: number; color: string; children: string }) => (
  <RowColumn>
    <Picture decorative source={image} style={styles.judge} />
    <Triangle pointing="left" color={color} width={9} height={12} />
    <View style={[styles.bubble, { backgroundColor: color }]}>
      <Text type="Sys/Caption-Emphasis" color="GREY_50" style={styles.prose}>
        {children}
      </Text>
    </View>
  </RowColumn>
);

/**
 * The badge's marginTop of -16 lifts the city name over the lower edge of the photo. The photo
 * repeats the card's radius of 12 on its top corners so that the two outlines agree; change them
 * together. Its ratio of 358 / 200 makes it 200 high on a card 358 wide. The judge's radius is
 * half of 72, which gives a circle.
 */
const styles = StyleSheet.create({
  band: { flex: 1, justifyContent: 'center', minHeight: 44, borderRadius: 4, backgroundColor: Color.GREY_50 },
  versus: { alignSelf: 'center', width: 112, height: 88 },
  card: { borderRadius: 12, backgroundColor: Color.GREY_50, ...CARD_SHADOW },
  photo: { width: '100%', aspectRatio: 358 / 200, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  badge: { alignSelf: 'flex-start', marginTop: -16, paddingHorizontal: 16, paddingVertical: 5 },
  texts: { gap: 8, padding: 16, paddingTop: 12 },
  // The card doesn't jump when the name arrives.
  name: { minHeight: 25 },
  prose: { lineHeight: 19 },
  strip: { alignSelf: 'flex-start', gap: 4, minHeight: 28, marginTop: 4, paddingHorizontal: 12, borderRadius: 4 },
  judge: { width: 72, height: 72, marginRight: 4, borderRadius: 36 },
  bubble: { flex: 1, padding: 12, borderRadius: 12 },
});
