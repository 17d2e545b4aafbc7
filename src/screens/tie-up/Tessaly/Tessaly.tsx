/*
 * Puts together the page of the food contest: an introduction, one section for each bout, a card
 * for the summary playlist and the partners' logos. The fetch is started through useLoadOnOpen,
 * but nothing here waits for it, because the texts and bouts are constants in the code. What the
 * store adds is the playlist's image and id here, and the spots' names and ids inside BoutSection.
 */
import { Text } from '@/components/Text';
import { outsideAddress } from '@/platform/config';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { frames } from '@/screens/tie-up/shared/frames';
import { LogoFooter } from '@/screens/tie-up/shared/LogoFooter';
import { MatomeCard } from '@/screens/tie-up/shared/MatomeCard';
import { Flanked } from '@/screens/tie-up/shared/Ornament';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { bouts } from '@/screens/tie-up/Tessaly/bouts';
import { BoutSection } from '@/screens/tie-up/Tessaly/BoutSection';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';
import { openUrl } from '@/utils/openUrl';

/**
 * Written out here and not looked up through Translator, like the other texts of this page, so it
 * stays Japanese whatever the app's language.
 */
const INTRODUCTION =
  '「うちのまちのほうが、おいしい！」アストビーを知りつくす商店会長・青木さんと、レリンを食べ歩いて三十年の名物記者・赤井さん。ゆずらないふたりが自慢のお店を持ち寄り、ついに決着をつけることになりました。勝負はオムライス、ラーメン、パンの三番。審査員は、味にうそをつかない地元の高校生たちです。となり同士の意地と誇りをかけた戦いのゆくえを、あなたもぜひ、その舌で確かめてください！';

/**
 * Kept outside the component, so LogoFooter gets the same array on each render.
 */
const logos = [
  {
    name: '週刊きたまち',
    source: require('@/assets/images/tie-up/tessaly/newspaper.webp'),
    // The address is looked up at the press, not when the module loads. The press goes straight to
    // openUrl and carries no event name, unlike the cards on this page.
    onPress: () => openUrl(outsideAddress('TESSALY_NEWSPAPER')),
  },
  {
    name: '若葉ヶ丘高等学校',
    source: require('@/assets/images/tie-up/tessaly/school.webp'),
    onPress: () => openUrl(outsideAddress('TESSALY_SCHOOL')),
  },
];

/** Two neighbouring cities meet in three bouts of food. In Japanese for everybody. */
export const Tessaly = () => {
  useLoadOnOpen(fetchPage.tessaly);
  // May be undefined. The card below is still drawn then, since its title and description are
  // fixed; just the thumbnail and the id are missing.
  const matome = useAppSelector((state) => state.tessaly.matome);
  const open = useLogThenOpen();
  return (
    <PartnerPage frame={frames.tessaly} showsVerticalScrollIndicator={false}>
      <Section ground="#000000">
        <Text type="Sys/Body3" color="GREY_50">
          {INTRODUCTION}
        </Text>
      </Section>
      {bouts.map((bout) => (
        <BoutSection key={bout.title} bout={bout} />
      ))}
      <Section ground="#FFFAF0">
        <Flanked of={['flame', '#E8471E']} size={24}>
          <Centred role="heading" type="Sys/Headline3">
            {'今回ご紹介のスポットは\nマップでもご覧いただけます！'}
          </Centred>
        </Flanked>
        <MatomeCard
          thumbnail={matome?.hero_image}
          title="【大阪】アストビーVSレリン グルメ三番勝負"
          description="となり合うふたつのまちが、自慢の味で真っ向勝負！オムライス、ラーメン、パンの三番を制するのは、いったいどっちのまち？"
          color="#FFE2A8"
          onPress={() => open.playlist(matome?.id, 'click_tessaly_matome', {})}
        />
      </Section>
      <LogoFooter logos={logos} />
    </PartnerPage>
  );
};
