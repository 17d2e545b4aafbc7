import type { PlaceForPlan } from '@/api/operations/plan';
import { itemsOf, numberOf, textOf, UnusableReply, withId } from '@/api/replies';
import type { Coordinates } from '@/utils/coordinates';

/** "pilvo" is a spot of the app; "tabelog" a place of an outside restaurant guide, which has no page here. */
const SearchPlacesForPlanTypeValue = { pilvo: 1, tabelog: 2 } as const;

type PlaceType = keyof typeof SearchPlacesForPlanTypeValue;

export interface SearchPlacesForPlanResultItem extends Coordinates {
  /** The two kinds are numbered apart: only this tells them from each other. */
  id: string;
  placeType: PlaceType;
  placeId: number;
  name: string;
  nameEng: string;
  regionName: string;
  address: string;
  heroImage?: string;
}

const getSearchPlacesForPlanType = (value: unknown) =>
  (Object.keys(SearchPlacesForPlanTypeValue) as PlaceType[]).find((key) => SearchPlacesForPlanTypeValue[key] === value);

function convertItem(reply: PlaceForPlan): SearchPlacesForPlanResultItem {
  const placeType = getSearchPlacesForPlanType(withId(reply).type);
  if (!placeType) throw new UnusableReply('The place is of an unknown kind');
  return {
    id: `${placeType}-${reply.id}`,
    placeType,
    placeId: reply.id,
    name: textOf(reply.name),
    nameEng: textOf(reply.name_eng),
    regionName: textOf(reply.region_name),
    address: textOf(reply.address),
    latitude: numberOf(reply.latitude) ?? 0,
    longitude: numberOf(reply.longitude) ?? 0,
    heroImage: reply.hero_image || undefined,
  };
}

export const convertItems = (replies?: PlaceForPlan[] | null) => itemsOf(replies, convertItem);
