import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { endSelection, type Selection } from '@/store/savedSpots/thunks';
import { MyPilvoScreenMode } from '@/utils/constants';

export const useIsEditing = ({ select }: Selection) =>
  useAppSelector((state) => select(state).screenMode === MyPilvoScreenMode.editting);

/** For the screen that owns a selection: it ends with the screen, and when a link leads out of the tab. */
export function useSelectionMode(selection: Selection) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isEditing = useIsEditing(selection);

  useEffect(() => {
    if (!isEditing) return;
    const end = () => dispatch(endSelection(selection));
    const stopListening = navigation.getParent()?.addListener('blur', end);
    return () => {
      stopListening?.();
      end();
    };
  }, [dispatch, navigation, selection, isEditing]);

  return isEditing;
}
