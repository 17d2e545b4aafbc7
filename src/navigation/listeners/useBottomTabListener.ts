import { useEffect } from 'react';
import { onLink } from '@/platform/dynamicLinks';
import { onMessageOpened } from '@/platform/push';
import { useAppDispatch } from '@/store/hooks';
import { actions as navigation } from '@/store/navigation/slice';
import { actions as mypilvo } from '@/store/ui/mypilvo/slice';
import { actions as mypilvoFolder } from '@/store/ui/mypilvoFolder/slice';
import { basic as userPage } from '@/store/ui/userPage/slice';
import { MyPilvoScreenMode } from '@/utils/constants';

const { default: payload } = MyPilvoScreenMode;

/** Ends the selection mode of the saved lists, which hides the tab bar. */
const backToNormal = [
  navigation.setHideTabBar(false),
  mypilvo.unCheckItems(),
  mypilvoFolder.unCheckItems(),
  userPage.actions.unCheckItems(),
  mypilvo.setScreenMode(payload),
  mypilvoFolder.setScreenMode(payload),
  userPage.actions.setScreenMode(payload),
];

/** A message or dynamic link takes the user elsewhere in the middle of whatever they were doing. */
export function useBottomTabListener() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const reset = () => backToNormal.forEach((action) => dispatch(action));
    const ends = [onMessageOpened(reset), onLink(reset)];
    return () => ends.forEach((end) => end());
  }, [dispatch]);
}
