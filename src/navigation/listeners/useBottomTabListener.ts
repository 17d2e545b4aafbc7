import { useEffect } from 'react';
import { onLink } from '@/platform/dynamicLinks';
import { onMessageOpened } from '@/platform/push';
import { useAppDispatch } from '@/store/hooks';
import { actions as navigation } from '@/store/navigation/slice';
import { MyPilvoScreenMode } from '@/utils/constants';

const { default: payload } = MyPilvoScreenMode;

/** Ends the selection mode of the saved lists, which hides the tab bar. */
const backToNormal = [
  navigation.setHideTabBar(false),
  { type: 'UI/Mypilvo/basic/unCheckItems' },
  { type: 'UI/mypilvo_folder/basic/unCheckItems' },
  { type: 'UI/UserPage/basic/clearCheckedItems' },
  { type: 'UI/Mypilvo/basic/setScreenMode', payload },
  { type: 'UI/mypilvo_folder/basic/setScreenMode', payload },
  { type: 'UI/UserPage/basic/setScreenMode', payload },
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
