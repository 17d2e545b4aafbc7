import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/navigation/slice';

const setters = {
  isChangedMypilvoSpots: actions.setIsChangedMypilvoSpots,
  isChangedMypilvoPlaylists: actions.setIsChangedMypilvoPlaylists,
};

/** Clears the flag whenever it is set while the screen is in front, and counts those times: a list's `reloadOn`. */
export function useChangeCount(flag: keyof typeof setters) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isChanged = useAppSelector(({ navigation }) => navigation[flag]);
  const [count, setCount] = useState(0);

  useEffect(() => {
    if (!isFocused || !isChanged) return;
    dispatch(setters[flag](false));
    setCount((before) => before + 1);
  }, [dispatch, flag, isFocused, isChanged]);

  return count;
}
