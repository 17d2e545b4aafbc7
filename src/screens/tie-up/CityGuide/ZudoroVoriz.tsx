import { MapLineIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { PlanTile } from '@/screens/tie-up/CityGuide/cards';
import { PopularSpotList, usePartnerLists } from '@/screens/tie-up/CityGuide/lists';
import { frames } from '@/screens/tie-up/shared/frames';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { PictureStrip, Strip } from '@/screens/tie-up/shared/PictureStrip';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { WideButton } from '@/screens/tie-up/shared/WideButton';

const NAVY = '#1B4A86';

/** Siluna, the port city, by bus. */
export const ZudoroVoriz = () => {
  const { playlists, plans } = usePartnerLists('zudorovoriz');
  const open = useLogThenOpen({ withStops: { isZudorovoriz: true } });
  const { navigate } = useAppNavigation();

  const onPressRoutes = () => {
    logEvent('siluna_rout_btn');
    navigate('zudorovoriz/stations');
  };

  return (
    <PartnerPage frame={frames.zudorovoriz}>
      <Section ground={NAVY}>
        <Text type="Sys/Headline3" color="GREY_50">
          {Translator.t('campaign.siluna.overview')}
        </Text>
        <WideButton
          Icon={MapLineIcon}
          text={Translator.t('campaign.siluna.viewBusStops')}
          color={NAVY}
          height={64}
          picture={{ source: require('@/assets/images/tie-up/siluna/route-map-corner.webp'), width: 72 }}
          onPress={onPressRoutes}
        />
      </Section>
      <Section ground="#FFF8E6" title={`💡 ${Translator.t('campaign.siluna.matomeTitle')}`}>
        <PictureStrip items={playlists} onPress={(id) => open.playlist(id, 'siluna_matome')} />
      </Section>
      <Section ground="#D9ECF8" title={`📝 ${Translator.t('campaign.siluna.planTitle')}`}>
        <Strip
          items={plans}
          renderItem={(plan, width) => (
            <PlanTile plan={plan} width={width} onPress={() => open.plan(plan.id, 'siluna_plan')} />
          )}
        />
      </Section>
      <Section ground="#F1F3F7" title={`📍  ${Translator.t('campaign.siluna.spotTitle')}`}>
        <PopularSpotList
          partner="zudorovoriz"
          description={Translator.t('campaign.siluna.spotDesc')}
          stationType="Sys/Caption2"
          onPress={(id) => open.spot(id, 'siluna_spot')}
        />
      </Section>
    </PartnerPage>
  );
};
