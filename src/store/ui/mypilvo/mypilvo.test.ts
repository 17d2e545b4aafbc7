import { convertLightSpot, convertLightSpots } from '@/store/savedSpots/records';
import { beginSelection, checkItem, endSelectionOf } from '@/store/savedSpots/thunks';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { lists } from '@/store/ui/mypilvo/slice';
import { fetchCount, fetchItems, pinned, reloadList } from '@/store/ui/mypilvo/thunks';
import { closeFolder } from '@/store/ui/mypilvoFolder/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const reply = (id: number, more?: object) =>
  ({ model_type: 'spot', id, name: '', latitude: 0, longitude: 0, visited: false, pinned: false, ...more }) as const;

it('makes do with what a reply leaves out, and passes over entries without a key', () => {
  const replies = [
    reply(5, { visited: true, like_type: 1, review_rate: null, region_name: null, latitude: '35.5', longitude: '139' }),
    reply(5, { model_type: 'myspot', like_type: 2, latitude: null }),
    reply(6, { model_type: null }),
  ];
  const [spot, igSpot, ...rest] = convertLightSpots(replies);
  expect(spot).toMatchObject({ key: 'spot-5', status: 'visited', reviewRate: 0, regionName: '', latitude: 35.5 });
  expect(igSpot).toMatchObject({ key: 'myspot-5', status: 'default' });
  expect(igSpot).not.toHaveProperty('latitude');
  expect(rest).toEqual([]);
});

it('gives the next folder nothing that was asked for in the closed one', async () => {
  const { Spot, Evaluate } = fakeBackend({
    Spot: {
      fetchEvaluateLightSpots: () => ({ items: [reply(1)], meta: { next_page: 2 } }),
      getEvaluateCount: () => ({ count: 30 }),
    },
  });
  const store = testStore();
  const id = { tab: 'pilvo', folderId: 7 } as const;
  await store.dispatch(reloadList(id));
  const [page, count, pin] = [
    hold(Spot.fetchEvaluateLightSpots),
    hold(Spot.getEvaluateCount),
    hold(Evaluate.updateEvaluatePinned),
  ];
  store.dispatch(fetchItems(id, 2));
  store.dispatch(fetchCount(id));
  store.dispatch(pinned(id, convertLightSpot(reply(1)), true));

  store.dispatch(closeFolder());
  await page.answer({ items: [reply(2)], meta: { next_page: 3 } });
  await count.answer({ count: 30 });
  await pin.answer({ item: reply(1, { pinned: true }) });

  const empty = { recordIds: [], count: 0, page: 1, hasNext: false, loading: false };
  expect(store.getState().ui.mypilvoFolder.pilvo).toMatchObject(empty);
});

it('keeps the count of the newest filter, whichever answer comes last', async () => {
  const { getEvaluateCount } = fakeBackend().Spot;
  const { setOrderType, confirm } = lists.visitedPersistent;
  const store = testStore(setOrderType('high_review_rating'), confirm());
  const [older, newer] = [hold(getEvaluateCount), hold(getEvaluateCount)];
  store.dispatch(fetchCount({ tab: 'visited' }));
  store.dispatch(lists.visited.actions.setGoogleMapRating(4));
  store.dispatch(lists.visited.actions.confirm());
  store.dispatch(fetchCount({ tab: 'visited' }));

  await newer.answer({ count: 3 });
  await older.answer({ count: 25 });

  expect(store.getState().ui.mypilvo.visited.count).toBe(3);
  expect(getEvaluateCount).toHaveBeenLastCalledWith({
    filter_type: 'visited',
    order_type: 'high_review_rating',
    spot_genre_ids: [],
    area_ids: [],
    gm_rating: 4,
  });
});

it.each([
  ['ends with nothing else ticked', [], []],
  ['ends with its ticks taken off', [1], []],
  ['ends with a tick taken off and put back', [1, 1], []],
  ['goes on with another tick', [2], ['spot-2']],
])('a selection whose spots have been sent %s', (_, pressed, left) => {
  const store = testStore();
  const { selection } = topScope;
  const press = (id: number) => store.dispatch(checkItem(selection, convertLightSpot(reply(id))));
  store.dispatch(beginSelection(selection));
  press(1);
  const sent = selection.select(store.getState()).checkedItems;
  pressed.forEach(press);
  store.dispatch(endSelectionOf(selection, sent));
  expect(selection.select(store.getState()).checkedItems.map(({ key }) => key)).toEqual(left);
  expect(store.getState().navigation.hideTabBar).toBe(left.length > 0);
});
