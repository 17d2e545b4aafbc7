/*
 * Fits the temple walk's data to the shared TripIdeas layout. The page's record gives the playlist
 * and two plan slots, Translator gives the wording, and this component merges the two before
 * handing them over together with colours and event names.
 */
import { Translator } from '@/i18n/Translator';
import { frames } from '@/screens/tie-up/shared/frames';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { TripIdeas } from '@/screens/tie-up/TripIdeas/TripIdeas';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';

/** The walk from temple to temple, collecting their stamps. */
export const GoshuinMerova = () => {
  useLoadOnOpen(fetchPage.goshuinMerova);
  // Once matome is taken out, slots holds the rest of the record, from which the plans are picked
  // by name.
  const { matome, ...slots } = useAppSelector((state) => state.goshuinMerova);
  // The spread comes first so that the translated title and tag win over those in the record. An
  // empty slot stays in the list as undefined: with plan2 missing the result is [plan1,
  // undefined], which TripIdeas accepts. The key is built without a dot before title, as in
  // campaign.goshuinMerova.plan1title.
  const plans = (['plan1', 'plan2'] as const).map(
    (slot) =>
      slots[slot] && {
        ...slots[slot],
        title: Translator.t(`campaign.goshuinMerova.${slot}title`),
        tag: Translator.t(`campaign.goshuinMerova.${slot}tag`),
      },
  );
  return (
    <TripIdeas
      frame={frames.goshuinMerova}
      accent="#A62B2B"
      events={{ matome: 'merova_matome', show: 'merova_show_plan', save: 'merova_save_plan' }}
      overview={{
        text: Translator.t('campaign.goshuinMerova.overview'),
        color: '#FBF3E4',
        ground: '#3A2226',
        emblem: { of: { source: require('@/assets/images/tie-up/merova/emblem.webp') }, size: 112 },
      }}
      matomes={
        matome && {
          title: `\u{1F3AF}\uFE0F ${Translator.t('campaign.goshuinMerova.matomeTitle')}`,
          ground: '#FAF4E8',
          items: [{ ...matome, overview: Translator.t('campaign.goshuinMerova.matome1.desc') }],
        }
      }
      plans={{
        title: Translator.t('campaign.goshuinMerova.planTitle'),
        ornament: ['blossom', '#E39AA6'],
        items: plans,
      }}
    />
  );
};
