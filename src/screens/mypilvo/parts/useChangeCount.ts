import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/navigation/slice';

const setters = {
  isChangedMypilvoSpots: actions.setIsChangedMypilvoSpots,
  isChangedMypilvoPlaylists: actions.setIsChangedMypilvoPlaylists,
};

/** The number of changes, which takes effect once the screen is in front: a list's `reloadOn`. */
export function useCountInFront(count: number) {
  const isFocused = useIsFocused();
  const [heeded, setHeeded] = useState(count);
  if (isFocused && heeded !== count) setHeeded(count);
  return heeded;
}

/** The same for what has raised the flag. Who is in front has seen the news: the tab's dot goes. */
export function useChangeCount(flag: keyof typeof setters) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isChanged = useAppSelector(({ navigation }) => navigation[flag]);
  useEffect(() => {
    if (isFocused && isChanged) dispatch(setters[flag](false));
  }, [dispatch, flag, isFocused, isChanged]);
  return useCountInFront(useAppSelector(({ navigation }) => navigation.changes[flag]));
}
