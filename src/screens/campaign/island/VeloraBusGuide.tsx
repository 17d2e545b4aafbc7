/*
 * Explains how to ride the island's buses: their sizes, where to board, how to pay and where to
 * buy the pass. It is a scrolling stack of coloured sections filled with speech bubbles, and the
 * texts come from the translations. Two small helpers take translation keys instead of finished
 * text, so the page itself reads as a list of keys.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Comment } from '@/components/Comment';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { TitledPage } from '@/screens/campaign/TitledPage';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { KeltoBusTicketButton } from '@/screens/tie-up/shared/KeltoBusTicketButton';
import { Section } from '@/screens/tie-up/shared/Section';
import { Color } from '@/theme/colors';

/**
 * Derived from the translator's own parameter, so a key it doesn't accept fails when the types are
 * checked.
 */
type Key = Parameters<typeof Translator.t>[0];

/**
 * `as const` keeps every key a literal type. As plain strings they would no longer fit what
 * `Translator.t` accepts. The key of a row is its React key too.
 */
const VEHICLES = [
  ['campaign.keltoBusGuide.sizeLarge', require('@/assets/images/campaign/keltobus_big.png')],
  ['campaign.keltoBusGuide.sizeMedium', require('@/assets/images/campaign/keltobus_medium.png')],
  ['campaign.keltoBusGuide.sizeSmall', require('@/assets/images/campaign/keltobus_small.png')],
  ['campaign.keltoBusGuide.sizeWagon', require('@/assets/images/campaign/keltobus_wagon.png')],
] as const;

export const VeloraBusGuide = () => {
  // The bottom inset becomes an empty view inside the last topic, not padding on the page, so the
  // sand ground runs on to the screen's edge while the last bubble stays above the home bar.
  const { bottom } = useSafeAreaInsets();
  // The topics' grounds alternate between shallows and sand, which sets neighbours apart; a topic
  // added in between shifts the pattern for those after it.
  return (
    <TitledPage scroll title={Translator.t('campaign.veloraMap.guideBtn')}>
      <Section ground={colors.bus}>
        <Text type="Sys/Headline3" color="GREY_50" textAlign="center" style={styles.overview}>
          {Translator.t('campaign.keltoBusGuide.overview')}
        </Text>
      </Section>
      <Topic ground={colors.shallows} emoji="🚌" title="campaign.keltoBusGuide.sizeTitle">
        <View style={styles.card}>
          {VEHICLES.map(([label, picture]) => (
            <RowColumn key={label}>
              <Text type="Sys/Caption-Emphasis" color="GREY_900" style={styles.half}>
                {Translator.t(label)}
              </Text>
              <Picture decorative source={picture} contentFit="contain" style={[styles.half, styles.vehicle]} />
            </RowColumn>
          ))}
        </View>
        <Bubble icon="🙆‍♀️" text="campaign.keltoBusGuide.sizeComment1" />
      </Topic>
      <Topic ground={colors.sand} emoji="🦶🏻" title="campaign.keltoBusGuide.placeToRide">
        <Bubble icon="💁‍♀️" text="campaign.keltoBusGuide.placeToRideComment1" />
      </Topic>
      <Topic ground={colors.shallows} emoji="💰" title="campaign.keltoBusGuide.howToPayment">
        <Bubble icon="💁‍♀️" text="campaign.keltoBusGuide.howToPaymentComment1" />
        <Bubble icon="🙅‍♀️" text="campaign.keltoBusGuide.howToPaymentComment2" />
        <Bubble icon="👇" text="campaign.keltoBusGuide.howToPaymentComment3" />
        <KeltoBusTicketButton />
      </Topic>
      <Topic ground={colors.sand} emoji="👆" title="campaign.keltoBusGuide.purchage">
        <Bubble icon="🙋‍♀️" text="campaign.keltoBusGuide.purchageComment1" />
        <View style={{ height: bottom }} />
      </Topic>
    </TitledPage>
  );
};

/**
 * The emoji is joined to the translated title here, so the translations don't have to contain it.
 */
const Topic = ({
  ground,
  emoji,
  title,
  children,
}: PropsWithChildren<{ ground: string; emoji: string; title: Key }>) => (
  <Section ground={ground} title={`${emoji} ${Translator.t(title)}`}>
    {children}
  </Section>
);

/**
 * Fixes the bubble's colours, so that all of them look alike on either ground.
 */
const Bubble = ({ icon, text }: { icon: string; text: Key }) => (
  <Comment icon={icon} text={Translator.t(text)} color={Color.GREY_50} fontColor={Color.GREY_900} />
);

/**
 * Two halves fill a row of the card, label on the left and vehicle on the right. The vehicle's
 * frame is 163 to 64, so a half of 163 points is 64 high, and `contain` fits each picture in whole
 * without cropping.
 */
const styles = StyleSheet.create({
  overview: { lineHeight: 24 },
  card: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: Color.GREY_50 },
  half: { width: '50%' },
  vehicle: { aspectRatio: 163 / 64 },
});
