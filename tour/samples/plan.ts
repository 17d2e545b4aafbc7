import type { PlanParams } from '@/navigation/routes/plan';
import type { Samples } from './sample';

export const planSamples: Samples<PlanParams> = {
  'plan/main': { planId: 1 },
  'plan/map': { planId: 1 },
  'plan/schedule': { planId: 1, schedId: 2 },
  'plan/cover/edit': { planId: 1 },
  'plan/cover/edit/select-image': { planId: 1 },
  'plan/change-start-date': { planId: 1 },
  'plan/members': { planId: 1 },
  'plan/qr-share': { planId: 1 },
  'plan/schedule/map': { name: '京都駅', latitude: 34.9858, longitude: 135.7588, routeUrl: '' },
  'plan/schedule/edit': { type: 'new', planId: 1 },
  'plan/schedule/edit/manual-spot': { from: 'search' },
  'plan/schedule/edit/manual-spot-map': { name: '町家の宿', latLng: { latitude: 34.9985, longitude: 135.7684 } },
  'plan/schedule/edit/station-map': null,
  'plan/schedule/edit/search-spot': null,
  'plan/schedule/edit/search-spot/filter-area': null,
  'plan/schedule/edit/search-nealy-spot/search': null,
  'plan/schedule/edit/search-nealy-spot/filter-area': null,
};
