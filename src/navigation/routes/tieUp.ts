import type { Routes } from '@/navigation/routes/route';

export type TieUpParams = {
  'app/search/campaigns': undefined;
  'app/search/playlists/ruvan': undefined;
  'corvith/main': undefined;
  'dravel-city/main': undefined;
  frulan: undefined;
  'frulan/bddvd': undefined;
  'goshuin-merova/main': undefined;
  'hanabi/main': undefined;
  'qorvan-bus': { id: number };
  tessaly: undefined;
  'velora/main': undefined;
  'zendra/main': undefined;
  'zudorovoriz/main': undefined;
  'zudorovoriz/stations': undefined;
};

export const tieUpRoutes: Routes<TieUpParams> = {
  'app/search/campaigns': {
    load: async () => (await import('@/screens/tie-up/CampaignList/CampaignList')).CampaignList,
  },
  'app/search/playlists/ruvan': {
    load: async () => (await import('@/screens/tie-up/RuvanPlaylists/RuvanPlaylists')).RuvanPlaylists,
  },
  'corvith/main': { load: async () => (await import('@/screens/tie-up/Corvith/CorvithLpp')).CorvithLpp },
  'dravel-city/main': { load: async () => (await import('@/screens/tie-up/DravelCity/DravelCity')).DravelCity },
  frulan: { load: async () => (await import('@/screens/tie-up/Frulan/Frulan')).Frulan },
  'frulan/bddvd': { load: async () => (await import('@/screens/tie-up/Frulan/FrulanBddvd')).FrulanBddvd },
  'goshuin-merova/main': { load: async () => (await import('@/screens/tie-up/TripIdeas/GoshuinMerova')).GoshuinMerova },
  'hanabi/main': { load: async () => (await import('@/screens/tie-up/TripIdeas/Hanabi')).Hanabi },
  'qorvan-bus': { load: async () => (await import('@/screens/tie-up/QorvanBus/QorvanBus')).QorvanBus },
  tessaly: { load: async () => (await import('@/screens/tie-up/Tessaly/Tessaly')).Tessaly },
  'velora/main': { load: async () => (await import('@/screens/tie-up/Velora/Velora')).Velora },
  'zendra/main': { load: async () => (await import('@/screens/tie-up/CityGuide/Zendra')).Zendra },
  'zudorovoriz/main': { load: async () => (await import('@/screens/tie-up/CityGuide/ZudoroVoriz')).ZudoroVoriz },
  'zudorovoriz/stations': {
    load: async () => (await import('@/screens/tie-up/QorvanBus/ZudoroVorizStations')).ZudoroVorizStations,
  },
};
