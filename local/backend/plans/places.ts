import { planOperations, type PlaceForPlan } from '@/api/operations/plan';
import { GUIDE_PLACES } from '../../data/guidePlaces';
import { REGIONS } from '../../data/regions';
import { SPOTS } from '../../data/spots';
import { type Caller, group } from '../handlers';
import { hasWords } from '../spotFilter';
import { spotPicture } from '../spotRecords';

const MOST_SPOTS = 20;

type Place = (typeof GUIDE_PLACES)[number];

const placeReply = ({ say }: Caller, type: number, place: Place): PlaceForPlan => ({
  type,
  id: place.id,
  name: say(place.name),
  name_eng: place.name.en,
  region_name: say(REGIONS.find(({ id }) => id === place.regionId)!.name),
  address: say(place.address),
  latitude: place.latitude,
  longitude: place.longitude,
});

export const planPlaces = group(planOperations, {
  searchPlacesForPlan(caller, { keyword }) {
    const isNamed = ({ name }: Pick<Place, 'name'>) => !!keyword.trim() && hasWords(keyword, [name]);
    const spots = SPOTS.filter(isNamed)
      .slice(0, MOST_SPOTS)
      .map((spot) => ({
        ...placeReply(caller, 1, { ...spot, regionId: spot.station.regionId }),
        hero_image: spotPicture(caller, spot),
      }));
    return { items: [...spots, ...GUIDE_PLACES.filter(isNamed).map((place) => placeReply(caller, 2, place))] };
  },
});
