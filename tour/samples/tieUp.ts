import type { TieUpParams } from '@/navigation/routes/tieUp';
import type { Samples } from './sample';

export const tieUpSamples: Samples<TieUpParams> = {
  'qorvan-bus': { id: 1 },
};
