import { openRoute } from '../../../e2e/user';
import { scroll } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'playlist-spots',
    open: (page) => openRoute(page, 'playlists/show', { playlistId: 900_001 }),
    gesture: scroll(),
    rows: (page) => page.getByTestId('playlist-spot'),
  },
];
