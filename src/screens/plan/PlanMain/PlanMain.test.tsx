import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PlanMain } from '@/screens/plan/PlanMain/PlanMain';
import { actions as dateForm } from '@/store/plan/changeDateForm/slice';
import { actions as myPlans } from '@/store/plan/mypilvo/slice';
import { convertPlan, convertPlansForList } from '@/store/plan/records';
import { fakeBackend, httpError } from '@/testing/fakeBackend';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const item = { id: 1, title: '京都' };
const plan = convertPlan('ja', item as never);

it.each([
  [404, 1, []],
  [500, 0, [1]],
])('leaves a plan that answers %i, and calls only a refused one lost', async (status, alerts, listed) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  alert.mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.());
  fakeBackend({ Plan: { fetchPlan: () => Promise.reject(httpError(status)) } });
  const store = testStore(myPlans.setRecords(convertPlansForList([item as never])));
  const { currentRoute } = renderScreen(<PlanMain />, { route: 'plan/main', params: { planId: 1 }, store });

  await waitFor(() => expect(currentRoute().name).toBe(PREVIOUS));
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(store.getState().plan.mypilvo.recordIds).toEqual(listed);
});

it('welcomes a new member once, though a new start date builds the tabs anew', async () => {
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => ({ item }), fetchPlanSchedules: () => ({ items: [] }) } });
  const { store } = renderScreen(<PlanMain />, { route: 'plan/main', params: { planId: 1, joined: true } });
  fireEvent.press(await screen.findByText('OK'));

  await act(async () => store.dispatch(dateForm.setRecords([{ ...plan, dateItems: [] }])));
  await act(async () => store.dispatch(dateForm.setRecords([plan])));
  expect(screen.queryByText('OK')).toBeNull();
  expect(Plan.searchPlans).toHaveBeenCalledTimes(1);
});
