import { discoveryOperations, type SearchDiscoveryParams } from '@/api/operations/discovery';
import { byDistance, distance } from '../data/geo';
import { randomFrom } from '../data/random';
import { type Spot, SPOTS } from '../data/spots';
import { group, pageOf } from './handlers';
import { discoveryItem } from './spotRecords';
import type { Account } from './state';
import { swipesOf } from './swipes';

const PAGE_SIZE = 10;

/** Whether a feed with these conditions shows the spot at all. */
function inFeed(user: Account, conditions: SearchDiscoveryParams) {
  const { search_type: type, genre_ids: genres, area_ids: areas = [], gm_rating: rating = 0 } = conditions;
  const { latitude = 0, longitude = 0, distance: kilometres = 0 } = conditions;
  return (spot: Spot) =>
    !spot.closed &&
    (genres.length === 0 || genres.includes(spot.genre.id)) &&
    (spot.rating ?? 0) >= rating &&
    (type !== 'current_region' || spot.station.regionId === (user.current_region_id ?? 1)) &&
    (type !== 'current_region' || areas.length === 0 || areas.includes(spot.area.id)) &&
    (type !== 'geometry' || distance({ latitude, longitude }, spot) <= kilometres * 1000);
}

/** Near places come by distance, the others with the well-rated ones ahead, in an order of the user's own. */
function sorted(user: Account, spots: Spot[], { search_type, latitude = 0, longitude = 0 }: SearchDiscoveryParams) {
  if (search_type === 'geometry') return spots.toSorted(byDistance({ latitude, longitude }));
  const charm = ({ id, rating }: Spot) => (rating ?? 3.5) + 2 * randomFrom(id + user.id * 1_000_003).next();
  return spots.toSorted((a, b) => charm(b) - charm(a));
}

/**
 * The cards of each feed as its first page found them. Later pages go on in the same order, however many cards have
 * been swiped meanwhile.
 */
const feeds = new Map<string, Spot[]>();

export const discovery = group(discoveryOperations, {
  searchDiscoverySpots(caller, page, conditions) {
    const { user } = caller;
    const key = `${user.id} ${conditions.search_type}`;
    let cards = feeds.get(key);
    if (page === 1 || !cards) {
      const { done, passed } = swipesOf(user.id);
      const fresh = sorted(user, SPOTS.filter(inFeed(user, conditions)), conditions).filter(
        ({ id }) => !done.includes(id),
      );
      const isPassed = ({ id }: Spot) => passed.includes(id);
      cards = [...fresh.filter((spot) => !isPassed(spot)), ...fresh.filter(isPassed)];
      feeds.set(key, cards);
    }
    const { done } = swipesOf(user.id);
    const { items, meta } = pageOf(cards, page, PAGE_SIZE);
    return { items: items.filter(({ id }) => !done.includes(id)).map((spot) => discoveryItem(caller, spot)), ...meta };
  },

  /** Shows swiped cards again. What was liked stays saved. */
  resetDiscoverySwipe({ user }, conditions) {
    const again = new Set(SPOTS.filter(inFeed(user, conditions)).map(({ id }) => id));
    const swipes = swipesOf(user.id);
    swipes.done = swipes.done.filter((id) => !again.has(id));
    swipes.passed = swipes.passed.filter((id) => !again.has(id));
  },
});
