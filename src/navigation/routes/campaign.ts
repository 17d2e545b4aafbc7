import type { Routes } from '@/navigation/routes/route';
import { forFade, noSwipeBack, verticalAnimation } from '@/navigation/transitions';

export type CampaignParams = {
  'campaign/belmor2023': { resetPrevStack?: boolean } | undefined;
  'campaign/guide': { url: string; title: string };
  'campaign/map': { campaignId: number };
  'campaign/dishes': { campaignId: number; spotId: number };
  'campaign/use-coupon': {
    campaignId: number;
    spotId: number;
    spotName: string;
    couponImage?: string;
    couponText?: string;
    imageSize?: { width: number; height: number };
  };
  'castry-tavrin/vantreljorve/main': undefined;
  'velora/brisqa': undefined;
  'velora/bus-guide': undefined;
  'velora/bus-ticket': undefined;
  'velora/map': undefined;
  'yoq-maas-guide': undefined;
};

export const campaignRoutes: Routes<CampaignParams> = {
  'campaign/belmor2023': { options: forFade },
  'campaign/guide': {},
  'campaign/map': {},
  'campaign/dishes': {},
  'campaign/use-coupon': { options: { ...verticalAnimation, ...noSwipeBack } },
  'castry-tavrin/vantreljorve/main': {},
  'velora/brisqa': {},
  'velora/bus-guide': {},
  'velora/bus-ticket': {},
  'velora/map': {},
  'yoq-maas-guide': {},
};
