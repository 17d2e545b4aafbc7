import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenParams } from '@/navigation/routes/table';
import { PlanCoverEdit } from '@/screens/plan/PlanCoverEdit/PlanCoverEdit';
import { PlanCoverNew } from '@/screens/plan/PlanCoverNew/PlanCoverNew';
import { PlanScheduleEdit } from '@/screens/plan/PlanScheduleEdit/PlanScheduleEdit';
import { bringPhotos } from '@/store/incomingPhotos/thunks';
import { PLAN_FORM } from '@/store/plan/planForm/slice';
import { actions as records } from '@/store/plan/scheduleDetail/actions';
import { SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import { convertPlanSchedule } from '@/store/plan/scheduleRecords';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore, type TestStore } from '@/testing/testStore';

const plan = { id: 1, title: '京都' };
const item = { id: 5, plan_id: 1, title: '散歩', images: [] };

const openItem = (params: ScreenParams['plan/schedule/edit']) => (store: TestStore) =>
  renderScreen(<PlanScheduleEdit />, { route: 'plan/schedule/edit', params, store });
const openSettings = (store: TestStore) =>
  renderScreen(<PlanCoverEdit />, { route: 'plan/cover/edit', params: { planId: 1 }, store });
const openNew = (store: TestStore) => renderScreen(<PlanCoverNew />, { route: 'plan/cover/new', store });

it.each([
  ['createPlan', PLAN_FORM, openNew],
  ['updatePlan', PLAN_FORM, openSettings],
  ['createSchedule', SCHEDULE_FORM, openItem({ type: 'new', planId: 1 })],
  ['updateSchedule', SCHEDULE_FORM, openItem({ type: 'edit', planId: 1, schedId: 5 })],
] as const)('%s waits for the photos on their way, and is not sent if one fails', async (request, form, open) => {
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => ({ item: plan }) } });
  const store = testStore(records.setRecords([convertPlanSchedule(item as never)]));
  open(store);
  await screen.findByText(/^(Next|Save)$/);

  for (const isIn of [false, true]) {
    let end!: (isIn: boolean) => void;
    const put = () => new Promise<boolean>((resolve) => (end = resolve));
    await act(async () => void store.dispatch(bringPhotos(form, { pick: async () => [], put })));
    await act(async () => void fireEvent.press(screen.getByText(/^(Next|Save)$/)));
    expect(Plan[request]).not.toHaveBeenCalled();
    await act(async () => end(isIn));
  }
  expect(Plan[request]).toHaveBeenCalledTimes(1);
});
