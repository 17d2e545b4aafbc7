import type { Page } from '@playwright/test';
import { onScreen, openRoute } from '../../../e2e/user';
import { scroll, type } from '../gestures';
import type { Scenario } from '../scenario';

const stops = {
  open: (page: Page) => openRoute(page, 'zudorovoriz/stations'),
  rows: (page: Page) => page.getByTestId('bus-stop'),
};

export const scenarios: Scenario[] = [
  { name: 'bus-stops', ...stops, gesture: scroll() },
  {
    name: 'bus-stop-search',
    ...stops,
    gesture: type((page) => onScreen(page).field('バス停名で検索'), 'ぐりーんたうん1丁目'),
  },
  {
    name: 'railway-playlists',
    data: 'manyRailwayPlaylists',
    open: (page) => openRoute(page, 'app/search/playlists/ruvan'),
    gesture: scroll(),
    rows: (page) => page.getByTestId('playlist-card'),
  },
];
