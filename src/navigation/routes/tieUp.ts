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
  'app/search/campaigns': {},
  'app/search/playlists/ruvan': {},
  'corvith/main': {},
  'dravel-city/main': {},
  frulan: {},
  'frulan/bddvd': {},
  'goshuin-merova/main': {},
  'hanabi/main': {},
  'qorvan-bus': {},
  tessaly: {},
  'velora/main': {},
  'zendra/main': {},
  'zudorovoriz/main': {},
  'zudorovoriz/stations': {},
};
