/*
 * Fits the fireworks data to the shared TripIdeas layout. Playlists and plans go from the store to
 * the layout as they are, with no translated text merged into them; Translator supplies just the
 * introduction and the two headings.
 */
import { Translator } from '@/i18n/Translator';
import { frames } from '@/screens/tie-up/shared/frames';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { TripIdeas } from '@/screens/tie-up/TripIdeas/TripIdeas';
import { useAppSelector } from '@/store/hooks';
import { fetchPage } from '@/store/partnerPages/thunks';

/**
 * Used for both the accent and the introduction's text, so the two change together.
 */
const INDIGO = '#343FA0';

/** Fireworks all over Japan. */
export const Hanabi = () => {
  useLoadOnOpen(fetchPage.hanabi);
  // Here matomes is a list, and TripIdeas maps over it without a check, so the state must hold an
  // array even before the fetch has finished.
  const { matomes, plans } = useAppSelector((state) => state.hanabi);
  return (
    <TripIdeas
      frame={frames.hanabi}
      accent={INDIGO}
      events={{ matome: 'hanabi_matome', show: 'hanabi_show_plan', save: 'hanabi_save_plan' }}
      overview={{
        text: Translator.t('campaign.hanabi.overview'),
        color: INDIGO,
        ground: '#EDEFFC',
        emblem: { of: { source: require('@/assets/images/tie-up/hanabi/map.webp') }, size: 210, height: 200 },
      }}
      matomes={{
        title: `\u{1F386} ${Translator.t('campaign.hanabi.matome.title')}`,
        ground: '#F8F8FC',
        items: matomes,
      }}
      plans={{ title: Translator.t('campaign.hanabi.plan.title'), ornament: ['burst', '#FFD166'], items: plans }}
    />
  );
};
