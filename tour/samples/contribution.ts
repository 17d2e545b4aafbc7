import type { ContributionParams } from '@/navigation/routes/contribution';
import type { Samples } from './sample';

export const contributionSamples: Samples<ContributionParams> = {
  'igspot/main': null,
  'spot/review': null,
  'igspot/review': null,
  'app/add-igspot/genre': null,
  'app/add-igspot/location': null,
  'app/add-igspot/name': null,
  'app/add-igspot/region': null,
  'spot-idea': null,
};
