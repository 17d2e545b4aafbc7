import type { PlanScheduleUpdateParams } from '@/api/operations/plan';
import { convertPlan, dateItemOfDate, dateItemOfDays } from '@/store/plan/records';
import { actions as records } from '@/store/plan/scheduleDetail/actions';
import type { ManualPlace } from '@/store/plan/scheduleForm/records';
import { createSchedule, updateSchedule } from '@/store/plan/scheduleForm/saving';
import { selectHasChanged } from '@/store/plan/scheduleForm/selectors';
import { actions } from '@/store/plan/scheduleForm/slice';
import { initForCreate, initScheduleForUpdate, setPlace } from '@/store/plan/scheduleForm/thunks';
import { convertPlanSchedule } from '@/store/plan/scheduleRecords';
import { fakeBackend } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const plan = convertPlan('ja', { id: 1, date_manage_type: 2 } as never);
const item = convertPlanSchedule({
  id: 5,
  event_days: 3,
  place: { type: 'spot', id: 100 },
  images: ['a', 'b', 'c'].map((hero_image, index) => ({ id: index + 1, hero_image })),
  last_updated_at: 'first',
} as never);
const manual = (name: string): ManualPlace => ({
  type: 'manual',
  isNew: true,
  name,
  address: '',
  latLng: { latitude: 35, longitude: 135 },
});

function open() {
  const store = testStore(records.setPlanRecords([plan]), records.setRecords([item]));
  store.dispatch(initScheduleForUpdate(1, 5));
  return { ...store, form: () => store.getState().plan.scheduleForm };
}

it.each([
  ['the plan', {}, 1, '12:00'],
  ['the plan, from the tab of all days', { dateItem: plan.dateItems[0] }, 1, '12:00'],
  ['the open tab', { dateItem: dateItemOfDays(2), baseSchedId: 5 }, 2, '12:00'],
  ['an item without a time', { baseSchedId: 5 }, 3, undefined],
  ['the plan, where that item is unknown', { baseSchedId: 6 }, 1, '12:00'],
])('starts a new item on the day of %s', (_, origin, eventDays, startTime) => {
  const { dispatch, form } = open();
  dispatch(initForCreate(1, origin));
  expect(form()).toMatchObject({ schedId: -1, eventDays, startTime, images: [] });
});

it.each([
  ['the number of a day, at that place', { dateItem: dateItemOfDays(2) }, '2031-05-04'],
  ['such a number in a trip that began on its second day', { dateItem: dateItemOfDays(3), startDays: 2 }, '2031-05-04'],
  ['an item on such a day', { baseSchedId: 5 }, '2031-05-05'],
  ['a day that has no items by now', { dateItem: dateItemOfDate('ja', '2031-05-04') }, '2031-05-04'],
  ['a date that the trip has no more', { dateItem: dateItemOfDate('ja', '2027-01-20') }, '2031-05-03'],
])('starts a new item from %s, on a date of the trip that another member has moved', (_, origin, eventDate) => {
  const { dispatch, form } = open();
  const moved = { id: 1, date_manage_type: 1, start_date: '2031-05-03', end_date: '2031-05-05' };
  dispatch(records.setPlanRecords([convertPlan('ja', moved as never)]));
  dispatch(initForCreate(1, origin));
  expect(form()).toMatchObject({ eventDate });
});

it('names a new item after its place until the user gives it a title', () => {
  const { dispatch, form } = open();
  dispatch(setPlace(manual('宿')));
  expect(form().title).toBe('');

  dispatch(initForCreate(1));
  for (const name of ['鴨', '', '桂', '桂川']) dispatch(setPlace(manual(name)));
  expect(form().title).toBe('桂川');
  dispatch(actions.setScheduleTitle('散歩'));
  dispatch(setPlace(manual('桂川沿い')));
  expect(form().title).toBe('散歩');
});

it('sends the stamp that filled the form, and numbers only the photos that stay', async () => {
  const { Plan } = fakeBackend();
  const { dispatch } = open();
  dispatch(records.setRecords([{ ...item, lastUpdatedAt: 'newer' }]));
  dispatch(actions.deleteImage({ uri: 'a' }));
  for (const uri of ['d', 'e']) {
    dispatch(actions.addImage({ isNew: true, uri, base64: uri, mimeType: 'image/jpg', displayOrder: 1 }));
  }
  dispatch(actions.deleteImage({ uri: 'd' }));
  await dispatch(updateSchedule(false));

  const body = Plan.updateSchedule.mock.calls[0]![2];
  expect(body).toMatchObject({
    last_updated_at: 'first',
    images: [
      { id: 1, _delete: true },
      { id: 2, display_order: 1 },
      { id: 3, display_order: 2 },
      { image_data: 'e', display_order: 3 },
    ],
  });
  expect(body.placeable_id).toBeUndefined();
});

it.each([
  ['the kept place', (): void => undefined, { placeable_id: 100, placeable_type: 'spot' }],
  ['that there is none', ({ dispatch }: ReturnType<typeof open>) => dispatch(setPlace()), { _delete_place: true }],
])('names %s where it overwrites what may have another', async (_, edit, place) => {
  const { Plan } = fakeBackend();
  const editor = open();
  edit(editor);
  await editor.dispatch(updateSchedule(true));
  expect(Plan.updateSchedule.mock.calls[0]![2]).toMatchObject(place);
});

it('leaves the icon and the place of a newer app alone until the user changes them', async () => {
  const { Plan } = fakeBackend({ Plan: { updateSchedule: () => ({ errors: [] }) } });
  const { dispatch } = open();
  const place = { type: 'hotel', name: '宿', address: '', latitude: 35, longitude: 135 };
  dispatch(records.setRecords([convertPlanSchedule({ id: 5, icon_type: 21, place } as never)]));
  dispatch(initScheduleForUpdate(1, 5));
  await dispatch(updateSchedule(false));
  dispatch(actions.setIconType('unselected'));
  dispatch(setPlace(manual('川')));
  await dispatch(updateSchedule(false));
  const [untouched, changed] = Plan.updateSchedule.mock.calls.map(([, , body]) => body);
  expect(untouched).toMatchObject({ icon_type: 21 });
  expect(untouched).not.toHaveProperty('man_name');
  expect(changed).toMatchObject({ icon_type: 0, man_name: '川' });
});

it.each([
  [
    { errors: [{ code: 'change_date_manage_type', next_date_manage_type: 5 }] },
    { nextDateManageType: 'number_of_date' },
  ],
  [{ errors: [{ code: 'plan_access_denied' }, { code: 'has_update' }] }, { code: 'plan_access_denied' }],
  [{ errors: null }, { code: 'failed' }],
  [{ item: { id: 6 } }, { code: 'failed' }],
  [null, { code: 'failed' }],
])('takes the answer %j for no success', async (reply, error) => {
  fakeBackend({ Plan: { createSchedule: () => reply as never } });
  expect(await open().dispatch(createSchedule())).toMatchObject({ error });
});

it.each([
  ['another currency', actions.setCurrencyId(67), false],
  ['an opened calendar', actions.setIsOpenDate(true), false],
  ['a removed photo', actions.deleteImage({ uri: 'b' }), true],
  ['a cleared place', actions._setPlace(undefined), true],
  ['the same place chosen again', actions._setPlace({ type: 'spot', id: 100, name: '', isNew: true }), true],
])('tells whether %s is a change', (_, action, isChange) => {
  const { dispatch, getState } = open();
  dispatch(action);
  expect(selectHasChanged(getState())).toBe(isChange);
});

/** The backend's item after it has stored this form's save. */
const reply = (id: number, body: PlanScheduleUpdateParams, last_updated_at: string) => {
  const { placeable_id, placeable_type, images: sent, start_time, ...fields } = body;
  const images = sent.map((_, index) => ({ id: 70 + index, hero_image: `stored ${index}` }));
  const place = placeable_id ? { type: placeable_type, id: placeable_id } : undefined;
  return { ...fields, id, place, images, start_time: start_time && `${start_time}:00`, last_updated_at };
};
const photo = { isNew: true, uri: 'new', base64: 'new', mimeType: 'image/jpg', displayOrder: 1 } as const;

it('changes the item that an unanswered save has made, instead of making a second one', async () => {
  const { Plan } = fakeBackend();
  const { dispatch } = open();
  dispatch(initForCreate(1, { place: { type: 'spot', id: 100, name: '鴨', isNew: true } }));
  dispatch(actions.addImage(photo));
  expect(await dispatch(createSchedule())).toMatchObject({ error: { code: 'failed' } });
  dispatch(actions.setScheduleTitle('散歩'));
  // As long as nobody can tell whether it has arrived, nothing is sent.
  expect(await dispatch(createSchedule())).toMatchObject({ error: { code: 'failed' } });

  const made = reply(9, Plan.createSchedule.mock.calls[0]![1], 'ours');
  const pages = [[{ ...made, id: 5 }], [{ ...made, id: 8, title: '桂' }, made]];
  Plan.fetchPlanSchedules.mockImplementation((_, page) => ({
    items: pages[page - 1],
    meta: { next_page: page === 1 ? 2 : null },
  }));
  Plan.updateSchedule.mockReturnValue({ item: { id: 9 }, plan: { id: 1 } });
  expect(await dispatch(createSchedule())).toMatchObject({ schedule: { id: 9 } });
  expect(Plan.createSchedule).toHaveBeenCalledTimes(1);
  expect(Plan.updateSchedule.mock.calls).toEqual([
    [1, 9, expect.objectContaining({ title: '散歩', last_updated_at: 'ours' })],
  ]);
  expect(Plan.updateSchedule.mock.calls[0]![2].images).toMatchObject([
    { image_data: 'new' },
    { id: 70, _delete: true },
  ]);
});

it.each([
  ['its own unanswered save', {}, 'newer'],
  ['what another member has saved', { memo: 'theirs' }, 'first'],
])('knows %s by the content', async (_, theirs, stamp) => {
  const { Plan } = fakeBackend();
  const { dispatch } = open();
  dispatch(actions.setScheduleTitle('散歩'));
  await dispatch(updateSchedule(false));
  const sent = { ...Plan.updateSchedule.mock.calls[0]![2], placeable_id: 100, placeable_type: 'spot' as const };
  Plan.fetchPlanSchedule.mockReturnValue({ item: { ...reply(5, sent, 'newer'), ...theirs } });
  await dispatch(updateSchedule(false));
  expect(Plan.updateSchedule.mock.lastCall![2].last_updated_at).toBe(stamp);
});
