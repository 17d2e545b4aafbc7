/*
 * Checks that coupon lists show only what belongs to the current choice, when answers come in the
 * wrong order or fail. `hold` keeps a request open until the test answers it, which lets the test
 * decide the order.
 */
import type { CampaignSpotReply } from '@/api/operations/coupon';
import { condition, mapActions } from '@/store/couponCampaign/slice';
import { fetchDishes, fetchMapItems, search } from '@/store/couponCampaign/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const pageOf = (id: number) => ({ items: [{ id, hero_image: '' } as CampaignSpotReply], meta: { next_page: 2 } });

it('shows the shops of the newest choice, whichever answer comes last', async () => {
  const { searchCampaignSpots } = fakeBackend({}).Coupon;
  const store = testStore();
  // Both searches are under way at once, each with its own held answer. The newer one is answered
  // first, so the older answer, with shop 1, comes last and must be ignored.
  const [day, allday] = (['day', 'allday'] as const).map((time) => {
    const held = hold(searchCampaignSpots);
    store.dispatch(condition.actions.setBusinessTime(time));
    void store.dispatch(search(3, 1));
    return held;
  });
  await allday!.answer(pageOf(2));
  await day!.answer(pageOf(1));

  // "allday" is sent as both flags set.
  expect(searchCampaignSpots).toHaveBeenLastCalledWith(3, { page: 1, is_day: true, is_night: true });
  expect(store.getState().couponCampaign.search).toMatchObject({ recordIds: [2], loading: false });
});

it('keeps nothing of another shop’s dishes, or of another campaign’s map, when the new ones fail to load', async () => {
  const { Coupon } = fakeBackend({ Coupon: { searchCampaignMapItems: () => ({ items: [] }) } });
  const store = testStore();
  const first = hold(Coupon.fetchCouponDishes);
  void store.dispatch(fetchDishes(3, 1, 7));
  await first.answer(pageOf(70));
  expect(store.getState().couponCampaign.dishes.recordIds).toEqual([70]);
  // No answer is held for shop 8, so this load fails; the dishes of shop 7 must be gone all the
  // same.
  expect(await store.dispatch(fetchDishes(3, 1, 8))).toBe(false);
  expect(store.getState().couponCampaign.dishes).toMatchObject({ recordIds: [], hasNext: false });

  await store.dispatch(fetchMapItems(3));
  store.dispatch(mapActions.setSelectedKey('spot_7'));
  // Loading the same campaign again keeps the selected shop; going to campaign 2 below clears it.
  await store.dispatch(fetchMapItems(3));
  expect(store.getState().couponCampaign.map.selectedKey).toBe('spot_7');
  await store.dispatch(fetchMapItems(2));
  expect(store.getState().couponCampaign.map.selectedKey).toBeUndefined();
});
