import type { CampaignParams } from '@/navigation/routes/campaign';
import type { Samples } from './sample';

export const campaignSamples: Samples<CampaignParams> = {
  'campaign/guide': { url: 'https://www.pilvo.example/guide/dunmere', title: '【東京・ダンミア】ダンミークーポン' },
  'campaign/map': { campaignId: 3 },
  'campaign/dishes': { campaignId: 3, spotId: 30720 },
  'campaign/use-coupon': { campaignId: 3, spotId: 30720, spotName: 'ベルモア食堂', couponText: 'ドリンク1杯無料' },
};
