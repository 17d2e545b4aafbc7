import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PlanCoverEdit } from '@/screens/plan/PlanCoverEdit/PlanCoverEdit';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';

const item = { id: 1, title: '京都', last_updated_at: 'first' };
const open = () => renderScreen(<PlanCoverEdit />, { route: 'plan/cover/edit', params: { planId: 1 } });
const alert = jest.spyOn(Alert, 'alert');
beforeEach(() => void alert.mockClear());

it('goes back after a failed load, without calling the plan lost', async () => {
  fakeBackend();
  const { currentRoute } = open();
  await waitFor(() => expect(currentRoute().name).toBe(PREVIOUS));
  expect(alert).not.toHaveBeenCalled();
});

it('saves once for two presses, and asks nothing of who presses Close meanwhile', async () => {
  const { Plan } = fakeBackend({ Plan: { fetchPlan: () => ({ item }), updatePlan: () => ({ item }) } });
  const check = hold(Plan.checkPlanHasUpdate);
  const { currentRoute } = open();
  fireEvent.changeText(await screen.findByDisplayValue('京都'), '奈良');
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByText('Save'));
  fireEvent.press(screen.getByLabelText('Close'));
  await act(() => check.answer({ has_update: false }));

  expect(currentRoute().name).toBe(PREVIOUS);
  expect(alert).not.toHaveBeenCalled();
  expect(Plan.checkPlanHasUpdate.mock.calls).toEqual([[1, { last_updated_at: 'first' }]]);
  expect(Plan.updatePlan).toHaveBeenCalledTimes(1);
});
