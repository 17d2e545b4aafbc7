/*
 * Presents two recommenders, each with a header picture, a short text, a spot and a playlist, and
 * puts a link to a social account between them. Picks draws either one from the recommenders
 * table, which says where its colours, translations and store records are found. All presses share
 * one event name and are told apart by the who and type sent with them.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { InstagramIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { outsideAddress } from '@/platform/config';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { VELORA_VELORA_NOW, VELORA_YOQ_STAFF } from '@/utils/images';

/**
 * The type sent along is 'sns' for the account link, 'spot' or 'matome' for the cards.
 */
const EVENT = 'velora_recommend';

/**
 * The outer key is what gets reported as who. Prefixes in texts and fields are completed by Picks:
 * for velora_now, 'influencer' gives influencerText and influencerDesc, and 'veloraNow' gives
 * veloraNowSpot and veloraNowMatome. The frame colour surrounds the introduction, and color fills
 * the cards.
 */
const recommenders = {
  velora_now: {
    header: VELORA_VELORA_NOW,
    frame: '#B4E3E3',
    color: colors.mist,
    texts: 'influencer',
    fields: 'veloraNow',
  },
  yoq: { header: VELORA_YOQ_STAFF, frame: '#FCDFC5', color: colors.sand, texts: 'staff', fields: 'yoq' },
} as const;

export const Recommend = () => {
  const open = useLogThenOpen();
  // The account belongs to velora_now alone, so who is fixed here and the link stands directly
  // under that recommender's cards. The address is looked up at the press.
  const onPressSns = () => open.outside(outsideAddress('VELORA_NOW'), EVENT, { who: 'velora_now', type: 'sns' });
  return (
    <Section title={`\u{1F44D} ${Translator.t('campaign.velora.influencerTitle')}`}>
      <Picks who="velora_now" />
      <Touchable role="link" style={styles.social} onPress={onPressSns}>
        <Picture decorative source={require('@/assets/images/tie-up/velora/velora-now.webp')} style={styles.avatar} />
        <View style={styles.account}>
          <Text type="Sys/Caption2" color="GREY_700">
            {Translator.t('campaign.velora.socialMediaTitle')}
          </Text>
          <RowColumn>
            <Text type="Sys/Headline3" color="GREY_900">
              VELORA NOW
            </Text>
            <InstagramIcon style={styles.instagram} />
          </RowColumn>
        </View>
      </Touchable>
      <View style={styles.separator} />
      <Picks who="yoq" />
    </Section>
  );
};

/** Who they are, their spot and their playlist. */
const Picks = ({ who }: { who: keyof typeof recommenders }) => {
  // The table decides everything that differs between the two, so the drawing below has no case
  // for either of them.
  const { header, frame, color, texts, fields } = recommenders[who];
  // Spot and playlist are selected and checked separately, so one can be shown while the other is
  // missing. The introduction above them doesn't depend on either.
  const spot = useAppSelector(({ velora }) => velora.main[`${fields}Spot`]);
  const matome = useAppSelector(({ velora }) => velora.main[`${fields}Matome`]);
  const open = useLogThenOpen();
  return (
    <>
      <View>
        <Picture decorative source={header} style={[styles.header, { backgroundColor: frame }]} />
        <View style={[styles.about, { borderColor: frame }]}>
          <Text type="Sys/Caption-Emphasis" color="GREY_900">
            {Translator.t(`campaign.velora.${texts}Text`)}
          </Text>
          <Text type="Sys/Caption" color="GREY_800">
            {Translator.t(`campaign.velora.${texts}Desc`)}
          </Text>
        </View>
      </View>
      {spot && (
        <MatomeCard
          thumbnail={spot.hero_image}
          lead={`\u{1F44D}${Translator.t('campaign.velora.spotText')}`}
          title={spot.title}
          description={spot.description}
          footer={
            <View style={styles.pill}>
              <Text type="Sys/Caption-Emphasis" color="GREY_50">
                {Translator.t('campaign.velora.influencerSpotBtn')}
              </Text>
            </View>
          }
          color={color}
          onPress={() => open.spot(spot.id, EVENT, { who, type: 'spot' })}
        />
      )}
      {matome && (
        <MatomeCard
          thumbnail={matome.hero_image}
          title={matome.title}
          description={matome.description}
          color={color}
          onPress={() => open.playlist(matome.id, EVENT, { who, type: 'matome' })}
        />
      )}
    </>
  );
};

/**
 * The header and the box under it form one frame: the header is rounded at the top and filled with
 * the frame colour, the box is rounded at the bottom and has no top border, so no line crosses the
 * join. At a width of 358 the header is 358 × 309 / 1074 = 103 high. The pill only looks like a
 * button; it has no press handler, and the card around it takes the press.
 */
const styles = StyleSheet.create({
  header: { width: '100%', aspectRatio: 1074 / 309, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  about: {
    gap: 6,
    padding: 12,
    borderWidth: 2,
    borderTopWidth: 0,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 13,
    backgroundColor: colors.bus,
  },
  social: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10 },
  avatar: { width: 32, height: 32, borderRadius: 16 },
  account: { flexShrink: 1 },
  instagram: { width: 16, marginLeft: 4, color: Color.GREY_900 },
  separator: { height: 1, marginVertical: 8, backgroundColor: Color.GREY_200 },
});
