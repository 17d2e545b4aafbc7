import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent, type EventParams } from '@/platform/analytics';
import { findUser, showAllowLocation } from '@/platform/location';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/ui/search/slice';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Gives the step that lists the spots around the user, or asks for the position where there is none. */
export function useNearMeSearch() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime] = useOneAtATime();

  return (eventParams?: EventParams) =>
    oneAtATime(async () => {
      const position = await findUser(navigation.isFocused);
      if (!navigation.isFocused()) return;
      if (!position) return showAllowLocation();
      logEvent('click_near_search', eventParams);
      dispatch(actions.prepareCurrentLocationSearch(position));
      navigation.navigate('app/search/result-list', {});
    });
}
