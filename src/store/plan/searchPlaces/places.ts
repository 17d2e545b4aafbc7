import { LightSpotModelTypeEnum } from '@/api/enums';
import { listOf, textOf } from '@/api/replies';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import type { PlanSearchSuggestItem } from '@/store/plan/searchPlaces/selectors';
import { fetchIgspot, fetchSpot } from '@/store/plan/searchPlaces/thunks';
import type { LightSpot } from '@/store/savedSpots/records';

/** What each way of choosing gives the schedule form; nothing where the spot can't be fetched. */
export type ChosenPlace = Promise<ScheduleFormPlace | undefined>;

export async function placeOfSuggestion(item: PlanSearchSuggestItem): ChosenPlace {
  const { type, id, name, address, regionName, latitude, longitude } = item;
  const latLng = { latitude, longitude };
  if (type === 'tabelog') return { isNew: true, type: 'manual', name, address, latLng };
  if (type !== 'spot') return { isNew: true, type: 'station', id, name, regionName, latLng };
  const spot = await fetchSpot(id);
  if (!spot) return undefined;
  return {
    isNew: true,
    type,
    id,
    name,
    address,
    regionName,
    stationName: spot.station?.name,
    imageUrl: spot.hero_image,
  };
}

export async function placeOfOwnItem({ modelType, id, name, regionName }: LightSpot): ChosenPlace {
  const known = { isNew: true, id, name, regionName };
  if (modelType === LightSpotModelTypeEnum.Myspot) {
    const igspot = await fetchIgspot(id);
    return igspot && { ...known, type: 'igspot', stationName: '', imageUrl: igspot.ig_thumbnail_url ?? undefined };
  }
  const spot = await fetchSpot(id);
  if (!spot) return undefined;
  const { addr_full_name: address, station, hero_image: imageUrl, closed } = spot;
  return { ...known, type: 'spot', address, stationName: station?.name, imageUrl, closed };
}

export async function placeOfResult(id: number): ChosenPlace {
  const spot = await fetchSpot(id);
  if (!spot) return undefined;
  return {
    isNew: true,
    type: 'spot',
    id,
    name: textOf(spot.name),
    address: spot.addr_full_name,
    regionName: spot.region?.name,
    stationName: spot.station?.name,
    imageUrl: listOf(spot.images).find(({ is_main }) => is_main)?.url ?? '',
  };
}
