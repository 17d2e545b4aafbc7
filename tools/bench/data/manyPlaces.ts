import { away } from '../../../local/data/geo';
import { AREAS } from '../../../local/data/places';
import { randomFrom } from '../../../local/data/random';
import { SPOTS, TOKYO_STATION_SPOTS } from '../../../local/data/spots';
import { text } from '../../../local/data/text';
// The map's picture takes its stations now: it would draw streets around each of those added below.
import '../../../local/pictures/map';

const random = randomFrom(1);
const eateries = TOKYO_STATION_SPOTS.filter(({ genre }) => genre.category !== 3);
const CENTRE = { latitude: 35.6812, longitude: 139.7671 };

// All within the box that the map opens on. One in five is curated: that chip leaves 1,000.
SPOTS.push(
  ...Array.from({ length: 5000 }, (_, index) => ({
    ...random.pick(eateries),
    ...away(CENTRE, 600 * Math.sqrt(random.next()), random.next() * 2 * Math.PI),
    id: 1_000_000 + index,
    isPremium: index % 5 === 0,
  })),
);

const { stations } = AREAS[0]!;
stations.push(
  ...Array.from({ length: 10_000 }, (_, index) => ({
    ...stations[0]!,
    id: 1_000_000 + index,
    name: text(`新町${index}`, `Shimmachi ${index}`),
  })),
);
