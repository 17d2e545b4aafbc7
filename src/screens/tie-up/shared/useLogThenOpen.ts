import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import type { PlanParams } from '@/navigation/routes/plan';
import { logEvent, type EventParams } from '@/platform/analytics';
import { openUrl } from '@/utils/openUrl';

export interface Opening {
  /** Whose bus stops a plan's map shows. */
  withStops?: Pick<PlanParams['plan/main'], 'isVelora' | 'isZudorovoriz'>;
}

/**
 * What a press on a partner's card does: it logs its event, with the id unless it brings other parameters, and opens
 * the record. A card whose document hasn't come has no id, and does nothing.
 */
export function useLogThenOpen({ withStops }: Opening = {}) {
  const { navigate } = useAppNavigation();
  const opener =
    (idName: string, open: (id: number) => void) => (id: number | undefined, event: string, params?: EventParams) => {
      if (!id) return;
      logEvent(event, params ?? { [idName]: id });
      open(id);
    };
  return {
    plan: opener('plan_id', (planId) => navigate('plan/main', { planId, ...withStops })),
    playlist: opener('playlist_id', (playlistId) => navigate('playlists/show', { playlistId })),
    spot: opener('spot_id', (spotId) => navigate('spot/main', { spotId })),
    outside(address: string, event: string, params?: EventParams) {
      logEvent(event, params);
      openUrl(address);
    },
  };
}
