import { convertPlan, dateItemOfDays } from '@/store/plan/records';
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
