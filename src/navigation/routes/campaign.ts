/*
 * Ties the campaign screen names to their parameters and to the code that opens them. The
 * parameter type says what an opener passes for a name, and the table typed with it holds a `load`
 * function that imports the screen's module and picks one export from it. `Routes` is mapped over
 * the parameter type, so a name that is added to one and not to the other fails to compile.
 * Building the table imports no screen, because the imports sit inside the functions.
 */
import type { Routes } from '@/navigation/routes/route';
import { forFade, noSwipeBack, verticalAnimation } from '@/navigation/transitions';

export type CampaignParams = {
  'campaign/belmor2023': { resetPrevStack?: boolean } | undefined;
  'campaign/guide': { url: string; title: string };
  'campaign/map': { campaignId: number };
  'campaign/dishes': { campaignId: number; spotId: number };
  'campaign/use-coupon': {
    /**
     * The two ids and the spot's name are required. Image, text and size are optional
     * independently of one another, so a `couponImage` can arrive without an `imageSize`.
     */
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
  'campaign/belmor2023': {
    // The parentheses matter: the module has to be awaited before its export is read, as the
    // promise itself has no `Belmor2023`.
    load: async () => (await import('@/screens/campaign/Belmor2023/Belmor2023')).Belmor2023,
    options: forFade,
  },
  'campaign/guide': { load: async () => (await import('@/screens/campaign/WebPages')).CampaignGuide },
  'campaign/map': { load: async () => (await import('@/screens/campaign/maps/CouponCampaignMap')).CouponCampaignMap },
  'campaign/dishes': { load: async () => (await import('@/screens/campaign/CampaignDishes')).CampaignDishes },
  'campaign/use-coupon': {
    load: async () => (await import('@/screens/campaign/UseCoupon')).UseCoupon,
    options: { ...verticalAnimation, ...noSwipeBack },
  },
  'castry-tavrin/vantreljorve/main': {
    load: async () => (await import('@/screens/campaign/VantrelJorve/VantrelJorve')).VantrelJorve,
  },
  'velora/brisqa': { load: async () => (await import('@/screens/campaign/WebPages')).Brisqa },
  'velora/bus-guide': { load: async () => (await import('@/screens/campaign/island/VeloraBusGuide')).VeloraBusGuide },
  'velora/bus-ticket': { load: async () => (await import('@/screens/campaign/island/StepPages')).VeloraBusTicket },
  'velora/map': { load: async () => (await import('@/screens/campaign/maps/VeloraMapPage')).VeloraMapPage },
  'yoq-maas-guide': { load: async () => (await import('@/screens/campaign/island/StepPages')).YoqMaasGuide },
};
