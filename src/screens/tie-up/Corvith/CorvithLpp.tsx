import { StyleSheet } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { outsideAddress } from '@/platform/config';
import { BubbleHeading } from '@/screens/tie-up/shared/BubbleHeading';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { frames } from '@/screens/tie-up/shared/frames';
import { LogoFooter } from '@/screens/tie-up/shared/LogoFooter';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Flanked, Ornament } from '@/screens/tie-up/shared/Ornament';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { PlanCard } from '@/screens/tie-up/shared/PlanCard';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { VideoBlock } from '@/screens/tie-up/shared/VideoBlock';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { PILVO_LP } from '@/utils/urls';

const SEA = '#1D74A8';
const LEAF = ['leaf', '#9BCB85'] as const;
const WAVE = ['wave', '#FFFFFF'] as const;

const OVERVIEW =
  '観光学部の学生が、まちの魅力を発掘しました！コルヴィス市（こるゔぃすし）は、海と山のあいだにあるまち。ゆたかな自然が育んだ「おいしい」と「たのしい」がつまったスポットをご紹介します。';

const covers = [
  ['plan1', require('@/assets/images/tie-up/corvith/cover1.webp')],
  ['plan2', require('@/assets/images/tie-up/corvith/cover2.webp')],
  ['plan3', require('@/assets/images/tie-up/corvith/cover3.webp')],
] as const;

/** The city between sea and mountains, as students found it. In Japanese for everybody. */
export const CorvithLpp = () => {
  useLoadOnOpen(fetchPage.corvith);
  return (
    <PartnerPage frame={frames.corvith}>
      <Section>
        <Text type="Sys/Body3" color="GREY_900">
          {OVERVIEW}
        </Text>
      </Section>
      <Picture decorative source={require('@/assets/images/tie-up/corvith/map.webp')} style={styles.map} />
      <Plan />
      <Matome />
      <Movies />
      <Footer />
    </PartnerPage>
  );
};

const Plan = () => {
  const plans = useAppSelector((state) => state.corvith);
  const open = useLogThenOpen();
  return (
    <Section ground={['#B9E0F2', '#E3F3FA']} style={styles.plans}>
      <Ornament of={WAVE} size={44} at={{ top: 16, left: 10 }} />
      <Ornament of={WAVE} size={44} at={{ top: 16, right: 10 }} />
      <Ornament of={['shell', '#FFFFFF']} size={32} at={{ bottom: 8, left: 12 }} />
      <Ornament of={['shell', '#FFFFFF']} size={32} at={{ bottom: 8, right: 12 }} />
      <BubbleHeading text="コルヴィス市を巡る！旅のしおり" type="Sys/Caption-Emphasis" color={SEA} />
      {covers.map(
        ([slot, cover]) =>
          plans[slot] && (
            <PlanCard
              key={slot}
              title={plans[slot].title}
              thumbnail={cover}
              accent={SEA}
              viewLabel="しおりを見る"
              onPressShow={() => open.plan(plans[slot]?.id, 'corvith_show_plan')}
            />
          ),
      )}
    </Section>
  );
};

const Matome = () => {
  const matome = useAppSelector((state) => state.corvith.matome);
  const open = useLogThenOpen();
  return (
    matome && (
      <Section ground="#EDF6E2" style={styles.matome}>
        <Ornament of={LEAF} size={52} at={{ top: 8, left: 4 }} />
        <Ornament of={LEAF} size={52} at={{ top: 8, right: 4 }} mirrored />
        <Ornament of={['blossom', '#F6A03C']} size={24} at={{ top: 22, left: '47%' }} />
        <Centred role="heading" type="Sys/Headline1">
          {'コルヴィス市おすすめスポット\nまとめました！'}
        </Centred>
        <MatomeCard
          raised
          thumbnail={resizeImagePath(matome.hero_image, 400)}
          title={matome.title}
          description={matome.overview}
          onPress={() => open.playlist(matome.id, 'corvith_matome')}
        />
      </Section>
    )
  );
};

const Movies = () => {
  const youtubeIds = useAppSelector((state) => state.corvith.youtubeIds);
  return (
    <Section ground="#FFF6DF" style={styles.movies}>
      <Flanked of={['sparkle', '#F6A03C']} size={24}>
        <Centred role="heading" type="Sys/Headline1">
          ショート動画でも紹介中♪
        </Centred>
      </Flanked>
      {youtubeIds.map((id) => (
        <VideoBlock
          key={id}
          videoId={id}
          proportion={358 / 300}
          onPlay={() => logEvent('corvith_play_youtube', { youtube_id: id })}
        />
      ))}
    </Section>
  );
};

const Footer = () => {
  const open = useLogThenOpen();
  const link = (address: string, name: string) => () => open.outside(address, 'corvith_footer', { name });
  return (
    <LogoFooter
      logos={[
        {
          name: 'コルヴィス市',
          source: require('@/assets/images/tie-up/corvith/city.webp'),
          onPress: link(outsideAddress('CORVITH_CITY'), 'city'),
        },
        {
          name: 'コルヴィス大学 観光学部',
          source: require('@/assets/images/tie-up/corvith/academy.webp'),
          onPress: link(outsideAddress('CORVITH_ACADEMY'), 'academy'),
        },
      ]}
      caption="おでかけ・旅行計画アプリ"
      onPressApp={link(PILVO_LP, 'pilvo')}
    />
  );
};

const styles = StyleSheet.create({
  map: { width: '100%', aspectRatio: 390 / 110 },
  plans: { gap: 24, paddingBottom: 48 },
  matome: { paddingTop: 56 },
  movies: { gap: 32 },
});
