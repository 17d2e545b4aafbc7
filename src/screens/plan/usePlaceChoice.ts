import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import type { ChosenPlace } from '@/store/plan/searchPlaces/places';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * A choice waits for something and then leaves the screen. A second one, or one that ends after the user has left,
 * would close the editor beneath with all that was typed: so one runs at a time, and goes on only while still here.
 */
export function usePlaceChoice() {
  const navigation = useAppNavigation();
  const [oneAtATime, busy] = useOneAtATime();

  const choose = <T>(wait: () => Promise<T>, goOn: (result: T) => void) =>
    oneAtATime(async () => {
      if (!navigation.isFocused()) return;
      const result = await wait();
      if (navigation.isFocused()) goOn(result);
    });

  return {
    busy,
    choose,
    /** Tells the user when the place didn't come, and goes on without one. */
    choosePlace: (fetchPlace: () => ChosenPlace, goOn: (place?: ScheduleFormPlace) => void) =>
      choose(fetchPlace, (place) => {
        if (!place) AlertHelper.show('error', Translator.t('alert.failedGetSpot'));
        goOn(place);
      }),
  };
}
