import { shareText } from '@/platform/share';
import { PILVO_WEB } from '@/utils/urls';

/** Shares the spot's web address, under what else is known of the place: a line each, without the empty ones. */
export function shareSpot(extId: string, facts: (string | null | undefined)[]) {
  const link = `${PILVO_WEB}/spots/${encodeURIComponent(extId)}`;
  shareText([...facts, link].filter(Boolean).join('\n'), link);
}
