import type { PlanReply, ScheduleReply } from '@/api/operations/plan';
import { Translator } from '@/i18n/Translator';
import { actions as dateForm } from '@/store/plan/changeDateForm/slice';
import { fetchPlanStartDate, updatePlanStartDate } from '@/store/plan/changeDateForm/thunks';
import {
  dropSchedule,
  fetchDateSchedules,
  fetchPlanDetail,
  fetchSchedules,
  releaseSchedules,
} from '@/store/plan/detail/thunks';
import { actions as map } from '@/store/plan/map/slice';
import { fetch as fetchPins } from '@/store/plan/map/thunks';
import {
  duplicatePlan,
  fetchMyPlans,
  joinPlanMember,
  pinnedPlan,
  sortPlans,
  updateAccessLevel,
} from '@/store/plan/mypilvo/thunks';
import { actions as planForm } from '@/store/plan/planForm/slice';
import { checkPlanCoverHasUpdate, createPlan, fetchPlanCover, updatePlanCover } from '@/store/plan/planForm/thunks';
import { convertPlan, dateItemOfDays } from '@/store/plan/records';
import { fetchSchedule } from '@/store/plan/scheduleDetail/thunks';
import { convertPlanSchedules } from '@/store/plan/scheduleRecords';
import { entriesChanged } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

beforeEach(() => (Translator.locale = 'ja'));

const schedules = (...ids: number[]) => ({ items: ids.map((id) => ({ id })), meta: { next_page: 2 } });

it.each([
  [1, ['すべて', '3日(金)', '4日(土)']],
  [2, ['すべて', '1日目', '2日目']],
  [7, ['すべて', '1日目', '2日目']],
])('makes the tabs of a plan that is dated in way %i', (date_manage_type, labels) => {
  const days = { date_items: ['2024-05-03', '', null, '2024-05-04', '2024-05-03'], days_items: [1, 0, 2] };
  const { dateItems } = convertPlan('ja', { id: 1, date_manage_type, ...days } as PlanReply);
  expect(dateItems.map(({ label }) => label)).toEqual(labels);
});

it('reads an item with gaps and unknown values, and passes over one without an id', () => {
  const item = { id: 1, title: null, images: null, start_time: '08:30:00', end_time: 'later', price: 0, icon_type: 16 };
  const replies = [{ ...item, place: { type: 'moon', name: null } }, { title: 'no id' }];
  expect(convertPlanSchedules(replies as unknown as ScheduleReply[])).toMatchObject([
    {
      ...{ title: '', images: [], startTime: '8:30', endTime: undefined, price: undefined, iconType: 'unselected' },
      place: { type: 'manual', name: '', gmPlaceId: '' },
    },
  ]);
});

it.each([
  [httpError(403), 'refused'],
  [httpError(404), 'refused'],
  [httpError(500), 'failed'],
  [new Error('Network Error'), 'failed'],
])('takes %s for "%s"', async (error, outcome) => {
  const reject = () => Promise.reject(error);
  fakeBackend({ Plan: { fetchPlan: reject, fetchPlanSchedules: reject } });
  const { dispatch } = testStore();
  expect([await dispatch(fetchPlanDetail(1)), await dispatch(fetchSchedules(1, 1))]).toEqual([outcome, outcome]);
});

it("keeps a former plan's late pages and pins out of the next one's", async () => {
  const { Plan } = fakeBackend({ Plan: { fetchPlanSchedules: () => schedules(20) } });
  const { dispatch, getState } = testStore();
  const late = [hold(Plan.fetchPlanSchedules), hold(Plan.fetchPlanSchedulesByDate)];
  const latePins = hold(Plan.searchPlanMapItemsByRegion);
  dispatch(fetchSchedules(1, 1));
  dispatch(fetchDateSchedules(1, 1, dateItemOfDays(1)));
  dispatch(fetchPins(1, [135, 43, 135, 43]));
  dispatch(map.clear());

  await dispatch(fetchSchedules(2, 1));
  dispatch(releaseSchedules(1));
  for (const page of late) await page.answer(schedules(10));
  await latePins.answer({ items: [{ sched_id: 10, latitude: 35, longitude: 135 }] });

  expect(getState().plan.detail.schedules).toEqual({
    planId: 2,
    allData: { recordIds: [20], page: 1, hasNext: true, loading: false, hasLoaded: true },
    otherTabData: {},
  });
  expect(getState().plan.map.recordIds).toEqual([]);
});

it.each([
  ['forgets', 'has gone from where it was', 135, undefined],
  ['keeps', 'is out of view', 140, 10],
])('%s a selected pin that %s', async (_, _where, longitude, selectedId) => {
  const { Plan } = fakeBackend();
  Plan.searchPlanMapItemsByRegion.mockReturnValueOnce({ items: [{ sched_id: 10, latitude: 35, longitude }] });
  Plan.searchPlanMapItemsByRegion.mockReturnValueOnce({ items: [] });
  const { dispatch, getState } = testStore();
  await dispatch(fetchPins(1, [130, 30, 145, 40]));
  dispatch(map.setSelectedId(10));
  await dispatch(fetchPins(1, [134, 34, 136, 36]));
  expect(getState().plan.map).toEqual({ recordIds: [], selectedId });
});

it('takes a deleted item off the map, also if it is out of view', async () => {
  const items = [10, 11].map((sched_id) => ({ sched_id, latitude: 35, longitude: 140 }));
  fakeBackend({ Plan: { searchPlanMapItemsByRegion: () => ({ items }) } });
  const { dispatch, getState } = testStore();
  await dispatch(fetchPins(1, [134, 34, 136, 36]));
  dispatch(map.setSelectedId(10));
  dispatch(dropSchedule(1, 10));
  expect(getState().plan.map).toEqual({ recordIds: [11], selectedId: undefined });
});

const DAY_TWO = dateItemOfDays(2);

/** Six items in pages of two, the first two pages loaded. Gives the items, for another member to move. */
async function openTrip() {
  const trip = [10, 11, 12, 13, 14, 15].map((id) => ({ id, event_days: 1 }));
  const pageOf = (page: number) => ({
    items: trip.slice(page * 2 - 2, page * 2),
    meta: { next_page: page < 3 ? page + 1 : null },
  });
  fakeBackend({
    Plan: {
      fetchPlanSchedules: (_, page) => pageOf(page),
      fetchPlanSchedulesByDate: () => ({ items: trip.filter((item) => item.event_days === 2) }),
      fetchPlanSchedule: (_, id) => ({ item: trip.find((item) => item.id === id) }),
    },
  });
  const { dispatch, getState } = testStore();
  const all = () => getState().plan.detail.schedules.allData;
  for (const page of [1, 2]) await dispatch(fetchSchedules(1, page));
  expect(all().isOutdated).toBeFalsy();
  return { trip, dispatch, all };
}

it.each<[string, () => AppThunk<Promise<unknown>>]>([
  ['its own page', () => fetchSchedule(1, 10)],
  ["its new day's tab", () => fetchDateSchedules(1, 1, DAY_TWO)],
  ['a further page', () => fetchSchedules(1, 3)],
])('loads all pages anew once %s shows that another member has moved an item', async (_, show) => {
  const { trip, dispatch, all } = await openTrip();
  trip.push({ ...trip.shift()!, event_days: 2 });
  await dispatch(show());
  // Should the new load fail, the list must not pass for complete.
  expect(all()).toMatchObject({ isOutdated: true, hasNext: true, recordIds: [10, 11, 12, 13] });
  const { page } = all();
  await dispatch(fetchSchedules(1, 1));
  expect(all()).toMatchObject({ page, recordIds: [11, 12, 13, 14, 15, 10].slice(0, page * 2) });
  expect(all().isOutdated).toBeFalsy();
});

it('does so too where a further page brings along the earlier one in which the item has moved', async () => {
  const { trip, dispatch, all } = await openTrip();
  dispatch(entriesChanged('schedules'));
  trip.splice(2, 2, trip[3]!, { ...trip[2]!, event_days: 2 });
  await dispatch(fetchSchedules(1, 3));
  expect(all().isOutdated).toBe(true);
});

it('sorts pinned plans first, then by the latest start, then by the newest', async () => {
  const items = [
    { id: 7 },
    { id: 5, start_date: '2024-05-01' },
    { id: 4, start_date: '2024-06-01' },
    { id: 9 },
    { id: 3, is_pinned: true },
    { id: 8, start_date: '2024-06-01' },
  ];
  fakeBackend({ Plan: { searchPlans: () => ({ items }) } });
  const { dispatch, getState } = testStore();
  await dispatch(fetchMyPlans(1));
  dispatch(sortPlans());
  expect(getState().plan.mypilvo.recordIds).toEqual([3, 8, 4, 5, 9, 7]);
});

it('stays a member when a load from before the joining arrives after it', async () => {
  const plan = (is_member: boolean) => ({ item: { id: 1, is_member } });
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => plan(false), joinPlanMember: () => plan(true) } });
  const { dispatch, getState } = testStore();
  await dispatch(fetchPlanDetail(1));
  const load = hold(Plan.fetchPlan);
  dispatch(fetchPlanDetail(1));
  await dispatch(joinPlanMember(1));
  await load.answer(plan(false));
  expect(getState().entities.plans[1]?.isMember).toBe(true);
});

it('stays pinned when a load from before the press arrives after it', async () => {
  const plan = (is_pinned: boolean) => ({ item: { id: 1, is_pinned } });
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => plan(true), pinnedPlan: () => ({}) } });
  const { dispatch, getState } = testStore();
  const load = hold(Plan.fetchPlan);
  const loading = dispatch(fetchPlanDetail(1));
  await dispatch(pinnedPlan(1));
  await load.answer(plan(false));
  await loading;
  expect(getState().entities.plans[1]?.isPinned).toBe(true);
});

it('stores a late plan, but fills no form that has moved on', async () => {
  const { Plan } = fakeBackend({ Plan: { createPlan: () => ({ item: { id: 3 } }) } });
  const { dispatch, getState } = testStore();
  const [cover, date] = [hold(Plan.fetchPlan), hold(Plan.fetchPlan)];
  dispatch(fetchPlanCover(1));
  dispatch(fetchPlanStartDate(2));
  dispatch(planForm.clear());
  dispatch(dateForm.clear());
  await cover.answer({ item: { id: 1, title: '京都' } });
  await date.answer({ item: { id: 2, start_date: '2024-05-01' } });

  expect(getState().entities.plans[1]?.title).toBe('京都');
  expect(getState().plan.changeDateForm.date).toBe('');
  expect(await dispatch(createPlan())).toBe(3);
  expect(Plan.createPlan).toHaveBeenCalledWith({ title: 'しおり', overview: '' });
});

it('changes the plan that an unanswered try has made, and takes no older one of that name for it', async () => {
  const { Plan } = fakeBackend({ Plan: { updatePlan: (id) => ({ item: { id } }) } });
  // One from before the newest known plan, one that has its days already, and one named like a try that was never sent.
  const others = [
    { id: 4, title: '旅' },
    { id: 7, title: '旅', start_date: '2024-05-01' },
    { id: 8, title: '秋の旅' },
  ];
  const { dispatch } = testStore(planForm.setRecords([convertPlan('ja', { id: 5 } as PlanReply)]));
  dispatch(planForm.setTitle('旅'));
  expect(await dispatch(createPlan())).toBeUndefined();
  dispatch(planForm.setTitle('秋の旅'));
  // As long as nobody can tell whether it has arrived, nothing is sent.
  expect(await dispatch(createPlan())).toBeUndefined();
  expect(Plan.createPlan).toHaveBeenCalledTimes(1);

  Plan.searchPlans.mockImplementation((page) =>
    page === 1 ? { items: others, meta: { next_page: 2 } } : { items: [{ id: 6, title: '旅' }] },
  );
  expect(await dispatch(createPlan())).toBe(6);
  expect(Plan.createPlan).toHaveBeenCalledTimes(1);
  expect(Plan.updatePlan).toHaveBeenCalledWith(6, { title: '秋の旅', overview: '' });
});

it.each([
  ['takes over the stamp of a change of the user’s own', '京都', 'second'],
  ['keeps its stamp where that change also shows what another member has saved', '奈良', 'first'],
])('the form of a plan %s', async (_, title, stamp) => {
  const item = { id: 1, title: '京都', last_updated_at: 'first' };
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => ({ item }) } });
  const { dispatch } = testStore();
  await dispatch(fetchPlanCover(1));
  const change = hold(Plan.updatePlanAccessLevel);
  dispatch(updateAccessLevel(1, 'everyone'));
  const checking = dispatch(checkPlanCoverHasUpdate(1));
  await change.answer({ item: { ...item, title, last_updated_at: 'second' } });
  await checking;
  expect(Plan.checkPlanHasUpdate.mock.calls).toEqual([[1, { last_updated_at: stamp }]]);
});

it.each([
  ['its own texts', {}, { title: '奈良' }, false],
  ['its own cover', { title: '奈良', hero_image: 'new' }, {}, false],
  ["another member's title", {}, { title: '大阪' }, true],
  ["another member's later cover", {}, { title: '奈良', hero_image: 'theirs' }, true],
])('after a save without an answer the form of a plan knows %s', async (_, atOnce, later, isTheirs) => {
  let item = { id: 1, title: '京都', overview: '', hero_image: 'cover', last_updated_at: '' };
  const store = (stored: Partial<typeof item>) => (item = { ...item, ...stored, last_updated_at: `${Math.random()}` });
  const { Plan } = fakeBackend({
    Plan: {
      fetchPlan: () => ({ item }),
      checkPlanHasUpdate: (_id, { last_updated_at }) => ({ has_update: last_updated_at !== item.last_updated_at }),
    },
  });
  const { dispatch } = testStore();
  await dispatch(fetchPlanCover(1));
  dispatch(planForm.setTitle('奈良'));
  dispatch(planForm.setCoverImage({ type: 'template', id: 2, uri: '' }));
  const save = hold(Plan.updatePlan);
  dispatch(updatePlanCover(1));
  store(atOnce);
  await save.fail();
  dispatch(planForm.setTitle('奈良へ'));
  store(later);
  expect(await dispatch(checkPlanCoverHasUpdate(1))).toBe(isTheirs);
});

it.each([
  ['new plan', 500, createPlan],
  ['copy', 500, () => duplicatePlan(1)],
  ['copy', 404, () => duplicatePlan(1)],
])('has the list load again after a %s that failed with %i, unless it was refused', async (_, status, make) => {
  const fail = () => Promise.reject(httpError(status));
  fakeBackend({ Plan: { createPlan: fail, duplicatePlan: fail } });
  const { dispatch, getState } = testStore();
  await dispatch(make() as AppThunk<Promise<unknown>>);
  expect(!!getState().plan.mypilvo.isOutdated).toBe(status === 500);
});

it('leaves a moved plan without tabs for a moment', async () => {
  const moved = hold(fakeBackend().Plan.updatePlanDate);
  const { dispatch, getState } = testStore();
  const tabs = () => getState().entities.plans[1]?.dateItems.map(({ date }) => date);
  const saving = dispatch(updatePlanStartDate(1, '2024-06-01'));
  await moved.answer({ item: { id: 1, date_manage_type: 1, date_items: ['2024-06-01'] } });
  expect(tabs()).toEqual([]);
  expect(await saving).toBe('ok');
  expect(tabs()).toEqual(['', '2024-06-01']);
});
