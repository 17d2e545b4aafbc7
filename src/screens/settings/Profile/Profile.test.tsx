/*
 * Tests the profile form from typing to the arguments of the update request, and the validation
 * rules on their own. `open` renders the screen with a stored user while the request for the
 * newest record is still pending, so each test chooses when, or whether, that record arrives. Most
 * of the cases are about such timing: a save that overlaps a refresh, a photo still in
 * preparation, or a screen left too early.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useActionSheet } from '@/platform/actionSheet';
import { pickPhotos, wholePhotoOf, type PhotoData } from '@/platform/photos';
import { Profile } from '@/screens/settings/Profile/Profile';
import { validateForm } from '@/screens/settings/Profile/validateForm';
import { actions, initialState } from '@/store/user/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

jest.mock('@/platform/actionSheet');
jest.mock('@/platform/photos', () => ({ pickPhotos: jest.fn(), wholePhotoOf: jest.fn() }));

const user = { ...initialState().user, id: 1, display_name: 'Old', current_region_id: 1 };
const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg', base64: 'bytes' };

/**
 * The async `act` lets the promises started by the press settle before the test goes on, as far as
 * nothing holds them open.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

/**
 * Only the first `getUser`, the one sent on mount, is held, as `fresh`. Later ones, such as the
 * one that each save makes, answer with `user` at once unless a test arranges something else.
 */
function open() {
  const { User } = fakeBackend({
    User: { getUser: () => user, updateUser: () => ({ ...user, display_name: 'Saved' }) },
  });
  const fresh = hold(User.getUser);
  const showSheet = jest.fn();
  jest.mocked(useActionSheet).mockReturnValue(showSheet);
  const view = renderScreen(<Profile />, { route: 'profile/edit', store: testStore(actions.setMyUser(user)) });

  // `entry` is the position in the action sheet: 0 takes a photo, 1 opens the library, 2 deletes.
  // Reordering the sheet breaks this helper.
  async function photoMenu(entry: number) {
    await press('Change photo');
    await act(() => showSheet.mock.lastCall[0][entry].onPress());
  }
  /** Gives the function that ends the photo's preparation. */
  async function chooseSlowPhoto() {
    // The promise's executor runs as soon as the promise is built, so `end` is set well before it
    // is returned; the `!` tells the compiler so.
    let end!: (prepared: PhotoData | null) => void;
    jest.mocked(pickPhotos).mockResolvedValue([photo]);
    jest.mocked(wholePhotoOf).mockReturnValue(new Promise((resolve) => (end = resolve)));
    await photoMenu(1);
    return (prepared: PhotoData | null) => act(async () => end(prepared));
  }
  const { getUser, updateUser } = User;
  return { ...view, getUser, updateUser, fresh, chooseSlowPhoto, deletePhoto: () => photoMenu(2) };
}

it('saves what was typed, and all else as another device has left it', async () => {
  const { fresh, getUser, updateUser } = open();
  fireEvent.changeText(screen.getByLabelText('Nickname'), 'Typed');
  await act(() => fresh.answer({ ...user, display_name: 'Elsewhere', ig_account_name: 'fresh' }));
  expect(screen.getByDisplayValue('fresh')).toBeTruthy();
  // The record changes once more between the mount and the save. Expecting "fresher" shows that
  // saving fetches again and doesn't rely on what the form displayed, while the typed nickname
  // wins over "Elsewhere".
  getUser.mockReturnValue({ ...user, display_name: 'Elsewhere', ig_account_name: 'fresher' });
  await press('Save');
  expect(updateUser.mock.lastCall?.slice(1, 3)).toEqual(['Typed', 'fresher']);
});

it('sends nothing if the newest record fails to come, or comes after the user has left', async () => {
  const { getUser, updateUser, unmount } = open();
  fireEvent.changeText(screen.getByLabelText('Nickname'), 'Typed');
  // The holds are used up in order: the first save gets the failing one, the second save the late
  // one.
  const [failing, late] = [hold(getUser), hold(getUser)];
  await press('Save');
  await act(() => failing.fail());
  expect(screen.getByDisplayValue('Typed')).toBeTruthy();
  await press('Save');
  unmount();
  await late.answer(user);
  expect(updateUser).not.toHaveBeenCalled();
});

it('is not set back by a record that was asked for before the save', async () => {
  const { fresh, store, currentRoute } = open();
  fireEvent.changeText(screen.getByLabelText('Nickname'), 'Saved');
  await press('Save');
  // The answer still says "Old", the name from before the save, and must not replace "Saved" in
  // the store.
  await act(() => fresh.answer(user));
  expect(store.getState().user.user.display_name).toBe('Saved');
  expect(currentRoute().name).toBe(PREVIOUS);
});

it('waits for a photo that is being prepared, and sends nothing if that fails', async () => {
  const { chooseSlowPhoto, updateUser } = open();
  // The failed photo comes first. As the final check expects exactly one update call, that round
  // can't have sent anything.
  for (const prepared of [null, photo]) {
    const end = await chooseSlowPhoto();
    await press('Save');
    expect(updateUser).not.toHaveBeenCalled();
    await end(prepared);
  }
  expect(updateUser.mock.calls).toEqual([expect.arrayContaining(['bytes', 'image/jpeg'])]);
});

it('drops a photo that a later choice has overtaken', async () => {
  const { chooseSlowPhoto, deletePhoto, updateUser } = open();
  const end = await chooseSlowPhoto();
  await deletePhoto();
  await end(photo);
  await press('Save');
  // The three arguments are the image's data, its type and the removal flag: the deletion is sent,
  // and nothing of the overtaken photo.
  expect(updateUser.mock.lastCall?.slice(9, 12)).toEqual([undefined, undefined, true]);
});

// The nickname rows mark a limit of 20 where full-width characters count double: ten of them fill
// it, and one more "a" makes 21. "1#" shows that characters which can begin an emoji are fine by
// themselves. Spaces around an account name are tolerated.
it.each([
  [{ display_name: 'ｱ'.repeat(20) }, true],
  [{ display_name: 'あ'.repeat(10) }, true],
  [{ display_name: `${'あ'.repeat(10)}a` }, false],
  [{ display_name: '1#' }, true],
  [{ display_name: '1\u20E3' }, false],
  [{ display_name: '©' }, false],
  [{ ig_account_name: ' a.b_c ' }, true],
  [{ ig_account_name: 'a-b' }, false],
  [{ tiktok_account_name: 'a'.repeat(25) }, false],
  [{ twitter_account_name: 'a'.repeat(16) }, false],
])('%j passes: %s', (change, passes) => {
  // What the first run or an older version has allowed doesn't stand in the way of other changes.
  const stored = { ...user, display_name: '🌻', ig_account_name: 'instagram.com/me' };
  expect(!validateForm({ ...stored, ...change }, stored)).toBe(passes);
});
