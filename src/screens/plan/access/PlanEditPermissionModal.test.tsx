import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PlanEditPermissionModal } from '@/screens/plan/access/PlanEditPermissionModal';
import { useChangeAccessLevel } from '@/screens/plan/access/useChangeAccessLevel';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';

const Plan = () => {
  const { openModal, modal } = useChangeAccessLevel(1, () => {});
  return (
    <>
      <Text onPress={openModal}>Open</Text>
      <PlanEditPermissionModal accessLv="onlyMember" {...modal} />
    </>
  );
};

it('never shows another choice than the one that is being stored', async () => {
  const update = hold(fakeBackend().Plan.updatePlanAccessLevel);
  renderScreen(<Plan />);
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
  await press('Open');
  await press('Everyone who knows the link');
  await press('Change');
  await press('Only Me');
  expect(screen.getByRole('radio', { name: /^Everyone/ })).toBeChecked();
  await press('Cancel');
  await press('Open');
  expect(screen.getByRole('radio', { name: /^Everyone/ })).toBeChecked();
  await act(() => update.fail());
});
