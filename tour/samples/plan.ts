import type { PlanParams } from '@/navigation/routes/plan';
import type { Samples } from './sample';

const item = { id: 'kanto', name: '関東', regionsText: '' } as const;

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
  'plan/schedule/edit/station-map': { id: 10, name: '渋谷', latLng: { latitude: 35.6581, longitude: 139.7017 } },
  'plan/schedule/edit/search-spot': { planId: 1 },
  'plan/schedule/edit/search-spot/filter-area': { item },
  'plan/schedule/edit/search-nealy-spot/search': { planId: 1, schedId: 2, latitude: 34.9858, longitude: 135.7588 },
  'plan/schedule/edit/search-nealy-spot/filter-area': { item },
};
