/*
 * Sets the order of the island page's sections and starts the loading of its data. The sections
 * get no props: Plans, Matomes and Recommend each read velora.main from the store, so they fill in
 * on their own when it changes.
 */
import { Translator } from '@/i18n/Translator';
import { BubbleHeading } from '@/screens/tie-up/shared/BubbleHeading';
import { frames } from '@/screens/tie-up/shared/frames';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { SavablePlans } from '@/screens/tie-up/shared/SavablePlans';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { Brisqa, KeltoBus, YoqMaas } from '@/screens/tie-up/Velora/islandServices';
import { Matomes } from '@/screens/tie-up/Velora/Matomes';
import { Recommend } from '@/screens/tie-up/Velora/Recommend';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';
import { AlertHelper } from '@/utils/AlertHelper';

/**
 * Defined outside the component, so useLoadOnOpen receives the same function on each render. The
 * message is fixed Japanese and doesn't pass through Translator.
 */
const tellFailure = () => AlertHelper.show('error', '読み込みに失敗しました');

/** The island. */
export const Velora = () => {
  useLoadOnOpen(fetchPage.velora, tellFailure);
  return (
    <PartnerPage frame={frames.velora}>
      <Plans />
      <KeltoBus />
      <Matomes />
      <Recommend />
      <Brisqa />
      <YoqMaas />
    </PartnerPage>
  );
};

const Plans = () => {
  const data = useAppSelector(({ velora }) => velora.main);
  // The translated title and tag come after the spread and so replace those of the record. For
  // plan1 the keys are campaign.veloraMap.plan1.title and .tag. A missing plan leaves undefined in
  // its place, and the other keeps its position.
  const plans = (['plan1', 'plan2'] as const).map(
    (slot) =>
      data[slot] && {
        ...data[slot],
        title: Translator.t(`campaign.veloraMap.${slot}.title`),
        tag: Translator.t(`campaign.veloraMap.${slot}.tag`),
      },
  );
  return (
    <Section ground={['#7FD6D6', colors.shallows]}>
      <BubbleHeading text={Translator.t('campaign.velora.bubbleText')} color={colors.bus} />
      <SavablePlans
        plans={plans}
        accent={colors.lagoon}
        ink={colors.bus}
        events={{ show: 'velora_show_plan', save: 'velora_save_plan' }}
        withStops={{ isVelora: true }}
      />
    </Section>
  );
};
