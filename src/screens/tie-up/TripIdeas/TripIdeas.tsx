/*
 * Lays out a themed page in three parts: an emblem with an introduction, an optional section of
 * playlist cards, and the plans that can be saved. It fetches nothing and reads no store itself;
 * the calling screen passes in data, texts, colours and event names. Presses on playlists are
 * handled here, while those on plans are left to SavablePlans.
 */
import { View } from 'react-native';

import type { TieUpPlanRef, TieUpPlaylistRef } from '@/api/operations/partnerPages';
import { Text } from '@/components/Text';
import { BubbleHeading } from '@/screens/tie-up/shared/BubbleHeading';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Flanked, Ornament, type OrnamentProps } from '@/screens/tie-up/shared/Ornament';
import { PartnerPage, type Frame } from '@/screens/tie-up/shared/PartnerPage';
import { SavablePlans } from '@/screens/tie-up/shared/SavablePlans';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = {
  frame: Frame;
  accent: string;
  /**
   * The matome name is sent when a playlist card is pressed. The whole object also goes on to
   * SavablePlans.
   */
  events: { matome: string; show: string; save: string };
  overview: { text: string; color: string; ground: string; emblem: OrnamentProps };
  /** Without it the whole section is absent. */
  matomes?: { title: string; ground: string; items: TieUpPlaylistRef[] };
  /**
   * An undefined item stands for a plan that isn't there. The list is passed to SavablePlans
   * without being filtered.
   */
  plans: { title: string; ornament: OrnamentProps['of']; items: (TieUpPlanRef | undefined)[] };
};

/** The page of the temple walk and of the fireworks: a few words, playlists, and plans to take along. */
export const TripIdeas = ({ frame, accent, events, overview, matomes, plans }: Props) => {
  // Used by the playlist cards below. Their key is the playlist's id, so an id must not occur
  // twice in one list. The playlist's own overview is renamed to description there because
  // overview already names this component's prop. With an empty list the section still shows its
  // title.
  const open = useLogThenOpen();
  return (
    <PartnerPage frame={frame}>
      <Section ground={overview.ground}>
        <View style={{ alignSelf: 'center' }}>
          <Ornament {...overview.emblem} />
        </View>
        <Text type="Sys/Body3" style={{ color: overview.color }}>
          {overview.text}
        </Text>
      </Section>
      {matomes && (
        <Section ground={matomes.ground} title={matomes.title}>
          {matomes.items.map(({ id, hero_image, title, overview: description, bgcolor }) => (
            <MatomeCard
              key={id}
              thumbnail={resizeImagePath(hero_image, 400)}
              title={title}
              description={description}
              color={bgcolor}
              onPress={() => open.playlist(id, events.matome)}
            />
          ))}
        </Section>
      )}
      <Section>
        <Flanked of={plans.ornament} size={36}>
          <BubbleHeading text={plans.title} color={accent} />
        </Flanked>
        <SavablePlans plans={plans.items} accent={accent} events={events} />
      </Section>
    </PartnerPage>
  );
};
