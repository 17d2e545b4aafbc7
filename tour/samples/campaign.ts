import type { CampaignParams } from '@/navigation/routes/campaign';
import type { Samples } from './sample';

export const campaignSamples: Samples<CampaignParams> = {
  'campaign/guide': null,
  'campaign/map': null,
  'campaign/dishes': null,
  'campaign/use-coupon': null,
};
