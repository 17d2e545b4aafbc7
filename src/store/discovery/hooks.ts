import { Translator } from '@/i18n/Translator';
import { distanceActuals } from '@/store/discovery/slice';
import { resetActiveSwipe } from '@/store/discovery/thunks';
import { useAppDispatch } from '@/store/hooks';

export const useDistances = () => ({
  distances: distanceActuals.map((number) => Translator.t('settings.swipe.within', { number })),
  distanceHeaderLabels: distanceActuals.map((number) => `${number}km`),
  distanceActuals,
});

/** Gives a function that makes the swiped cards of the feed on show come back. */
export function useResetSwipe() {
  const dispatch = useAppDispatch();
  return () => dispatch(resetActiveSwipe());
}
