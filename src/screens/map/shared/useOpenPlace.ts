import { SpotType } from '@/api/enums';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';

type Options = { mapPressBehavior?: 'back' };

/** Gives a function that opens the page of a marker's or a card's place, by its kind. */
export function useOpenPlace(options?: Options) {
  const navigation = useAppNavigation();
  return ({ id, type }: { id: number; type: SpotType }) => {
    if (type === SpotType.Standard) navigation.navigate('spot/main', { spotId: id, ...options });
    else navigation.navigate('igspot/main', { igspotId: id, ...options });
  };
}
