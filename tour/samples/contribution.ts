import type { ContributionParams } from '@/navigation/routes/contribution';
import type { Samples } from './sample';

export const contributionSamples: Samples<ContributionParams> = {
  'igspot/main': { igspotId: 202, displayUserId: 2 },
  'spot/review': { spotId: 4 },
  'igspot/review': { igspotId: 201 },
  'app/add-igspot/genre': { type: 'new' },
  'app/add-igspot/location': { type: 'new' },
  'app/add-igspot/name': { type: 'edit', id: 201 },
  'app/add-igspot/region': { type: 'new' },
  'spot-idea': { from: 'setting' },
};
