import { act, fireEvent, screen } from '@testing-library/react-native';
import { DiscoverySearchType } from '@/api/enums';
import { findUser, showAllowLocation } from '@/platform/location';
import { SwipeSettingBar } from '@/screens/discover/HomeHeader/SwipeSettingBar';
import { SwipeSetting } from '@/screens/settings/SwipeSetting/SwipeSetting';
import { actions } from '@/store/discovery/slice';
import { actions as user, initialState } from '@/store/user/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const inTokyo = { ...initialState().user, id: 1, current_region_id: 1 };
const { currentRegion, basic } = actions;

const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

function open(...edits: Parameters<typeof testStore>) {
  const store = testStore(user.setMyUser(inTokyo), currentRegion.setAreaId(3), currentRegion.confirm(), ...edits);
  const view = renderScreen(<SwipeSetting />, { route: 'app/settings/swipe-setting', store });
  return { ...view, discovery: () => store.getState().discovery };
}

it('keeps the edits when the position is missing', async () => {
  const { currentRoute, discovery } = open(basic.setTempSearchType(DiscoverySearchType.Geometry));
  await press('Save');
  expect(showAllowLocation).toHaveBeenCalled();
  expect(currentRoute().name).toBe('app/settings/swipe-setting');
  expect(discovery().basic).toEqual({ searchType: 'recommend', tempSearchType: 'geometry' });
});

it('passes over a position that comes after another segment was pressed', async () => {
  const position = hold(jest.mocked(findUser));
  const { discovery } = open();
  await press('Near');
  await press('Tokyo');
  await act(() => position.answer({ latitude: 35, longitude: 139 }));
  expect(discovery().basic.tempSearchType).toBe('current_region');
});

it('changes the distance with the thumb, which an iPhone puts on its step only by a value that comes after the finger', () => {
  const { discovery } = open(basic.setTempSearchType(DiscoverySearchType.Geometry));
  const slider = screen.getAllByLabelText('From the current location')[1]!;
  const tell = (event: string, value: number) => fireEvent(slider, event, { nativeEvent: { value } });
  tell('RNCSliderSlidingStart', 5);
  tell('RNCSliderValueChange', 3);
  expect(discovery().geometry.filter.tempDistanceType).toBe(3);
  expect(slider.props.value).toBe(5);
  tell('RNCSliderSlidingComplete', 3);
  expect(slider.props.value).toBe(3);
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(slider.props.value).toBe(2);
});

it('is left alone by a position that the deck has waited for', async () => {
  const position = hold(jest.mocked(findUser));
  const { store } = renderScreen(<SwipeSettingBar currentIndex={0} />);
  await press('Near');
  renderScreen(<SwipeSetting />, { route: 'app/settings/swipe-setting', store });
  await act(() => position.answer({ latitude: 35, longitude: 139 }));
  expect(store.getState().discovery.basic).toEqual({ searchType: 'recommend', tempSearchType: 'recommend' });
});

it("never searches a prefecture with another one's areas", async () => {
  const { updateUser } = fakeBackend().User;
  const [refused, late] = [hold(updateUser), hold(updateUser)];
  const { discovery, unmount } = open(currentRegion.setTempRegionId(26), currentRegion.setAreaId(21));
  await press('Save');
  await act(() => refused.fail());
  expect(discovery().currentRegion.filter).toMatchObject({ areaIds: [3], tempAreaIds: [21] });

  await press('Save');
  unmount();
  await late.answer({ ...inTokyo, current_region_id: 26 });
  expect(discovery().currentRegion.filter).toMatchObject({ areaIds: [], tempRegionId: 26 });
});
