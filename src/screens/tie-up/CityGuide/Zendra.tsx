import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { AccessFromTokyo } from '@/screens/tie-up/CityGuide/AccessFromTokyo';
import { PlanTile } from '@/screens/tie-up/CityGuide/cards';
import { Grid, PopularSpotList, useCellWidth, usePartnerLists } from '@/screens/tie-up/CityGuide/lists';
import { TILE_SHARE } from '@/screens/tie-up/shared/cardLook';
import { frames } from '@/screens/tie-up/shared/frames';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

const PLAYLIST_COLORS = ['#FFF4CC', '#DCF4E1', '#FFE7E0'];
const PLAN_COUNT = 4;

/** The waterfront. */
export const Zendra = () => {
  const { playlists, plans } = usePartnerLists('zendra');
  const open = useLogThenOpen();
  const side = useAppSize().width * TILE_SHARE;
  const planWidth = useCellWidth(16);
  return (
    <PartnerPage frame={frames.zendra}>
      <Section ground="#14634A">
        <Text type="Sys/Body3" color="GREY_50">
          {Translator.t('campaign.zendra.overview')}
        </Text>
      </Section>
      <Section title={`🎯 ${Translator.t('campaign.zendra.matomeTitle')}`}>
        {playlists.slice(0, PLAYLIST_COLORS.length).map(({ id, hero_image, title, overview }, place) => (
          <MatomeCard
            key={id}
            thumbnail={resizeImagePath(hero_image, 400)}
            side={side}
            title={title}
            description={overview}
            color={PLAYLIST_COLORS[place]}
            onPress={() => open.playlist(id, 'zendra_matome')}
          />
        ))}
      </Section>
      <Section ground="#DFF1E8" title={`📝 ${Translator.t('campaign.zendra.planTitle')}`}>
        <Grid gap={16}>
          {plans.slice(0, PLAN_COUNT).map((plan) => (
            <PlanTile key={plan.id} plan={plan} width={planWidth} onPress={() => open.plan(plan.id, 'zendra_plan')} />
          ))}
        </Grid>
      </Section>
      <AccessFromTokyo />
      <Section ground="#F1F5F2" title={`📍\uFE0F ${Translator.t('campaign.zendra.spotTitle')}`}>
        <PopularSpotList
          partner="zendra"
          description={Translator.t('campaign.zendra.spotDesc')}
          stationType="Sys/Caption"
          onPress={(id) => open.spot(id, 'zendra_spot')}
        />
      </Section>
    </PartnerPage>
  );
};
