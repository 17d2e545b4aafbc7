import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { act, renderHook } from '@testing-library/react-native';
import { ActionSheetIOS } from 'react-native';
import { closeActionSheet, useActionSheet } from '@/platform/actionSheet';
import { useIsSheetOpen } from '@/platform/systemSheets';

test('a sheet that is closed for another screen holds no modal back there', () => {
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  const dismissed = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockReturnValue();
  const useSheet = () => ({ ask: useActionSheet(), isOpen: useIsSheetOpen() });
  const { result } = renderHook(useSheet, { wrapper: ActionSheetProvider });
  closeActionSheet();
  expect(dismissed).not.toHaveBeenCalled();

  act(() => result.current.ask([{ text: 'edit' }]));
  expect(result.current.isOpen).toBe(true);
  act(closeActionSheet);
  expect(dismissed).toHaveBeenCalledTimes(1);
  expect(result.current.isOpen).toBe(false);
});
