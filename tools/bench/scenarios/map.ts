import type { Page } from '@playwright/test';
import { onScreen } from '../../../e2e/user';
import { drag, type Gesture, nextFrames, pause, type } from '../gestures';
import { cards, openEmptyMap, openMap } from '../maps';
import type { Scenario } from '../scenario';

const answer = (page: Page) => page.waitForResponse(/search_by_region/);

const panZoomSelect: Gesture = {
  kind: 'pan, zoom and select',
  barePage: 'card',
  async perform(stage) {
    const { page, move, rest, tell } = stage;
    const waits: number[] = [];
    const searched = async (action: () => Promise<unknown>) => {
      const answered = answer(page);
      await move(action);
      await (await answered).finished();
      const from = Date.now();
      await nextFrames(page);
      waits.push(Date.now() - from);
      await rest(600);
    };
    for (const way of [1, -1, 1, -1]) await searched(() => drag(stage, [195 - way * 30, 165], [way * 60, 0]));
    await page.mouse.move(195, 450);
    for (const way of [-300, 300]) await searched(() => page.mouse.wheel(0, way).then(() => pause(300)));
    tell(`reply to markers at most ${Math.max(...waits)} ms, ${await cards(page).count()} cards`);
    if ((await cards(page).count()) === 0) return;
    await move(() =>
      cards(page)
        .nth(2)
        .click()
        .then(() => pause(800)),
    );
    await rest(600);
  },
};

const onMap = {
  data: 'manyPlaces',
  gesture: panZoomSelect,
  bare: openEmptyMap,
  rows: (page: Page) => page.locator('.maplibregl-marker'),
};

export const scenarios: Scenario[] = [
  { ...onMap, name: 'map-5000', open: openMap },
  {
    ...onMap,
    name: 'map-1000',
    async open(page) {
      await openMap(page);
      await Promise.all([answer(page), onScreen(page).button('厳選スポット').click()]);
    },
  },
  {
    name: 'map-place-search',
    data: 'manyPlaces',
    async open(page) {
      await openMap(page);
      await onScreen(page).button('エリア、駅、スポット名').click();
    },
    gesture: type((page) => page.getByRole('textbox'), '町'),
    rows: (page) => page.getByRole('button', { name: /町/ }),
  },
];
