import { useDeferredValue, useState } from 'react';
import { MypilvoList, useOwnList } from '@/screens/plan/SearchSpot/MypilvoList';
import { RegisterButton } from '@/screens/plan/SearchSpot/RegisterButton';
import { Suggestions } from '@/screens/plan/SearchSpot/Suggestions';
import { usePresses } from '@/screens/plan/SearchSpot/usePresses';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectItems, selectSearchText } from '@/store/plan/searchPlaces/selectors';
import { search } from '@/store/plan/searchPlaces/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useAfterTyping } from '@/utils/useAfterTyping';

export const PlanSearchSpotList = () => {
  const { text, sections, list, onPressSwitch } = useInjection();
  const { suggestion, row, onPressRegister } = usePresses(list.name);
  return (
    <>
      {text ? (
        <Suggestions text={text} sections={sections} {...suggestion} />
      ) : (
        <MypilvoList {...list} {...row} onPressSwitch={onPressSwitch} />
      )}
      <RegisterButton onPress={onPressRegister} />
    </>
  );
};

const PAUSE = 400;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const typed = useAppSelector(selectSearchText);
  // A key shows in the box before the suggestions are drawn.
  const text = useDeferredValue(typed);
  const [switchToVisit, setSwitchToVisit] = useState(false);
  // Called above the lists, so that both load at once and keep their pages while the suggestions are shown.
  const pilvo = useOwnList('pilvo');
  const visited = useOwnList('visited');

  useAfterTyping(typed, PAUSE, async (keyword) => {
    if (!(await dispatch(search(keyword)))) showErrorBanner();
  });

  return {
    text,
    // Read without a text too: the first key finds the thousands of candidates ready.
    sections: useAppSelector((state) => selectItems(state, text)),
    list: switchToVisit ? visited : pilvo,
    onPressSwitch: () => setSwitchToVisit(!switchToVisit),
  };
};
