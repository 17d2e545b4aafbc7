import { AREAS } from '../../../local/data/places';
import { text } from '../../../local/data/text';

const { stations } = AREAS.find(({ id }) => id === 156)!;

// Spots are made after this, some for each station: these bring them to well over a thousand.
stations.push(
  ...Array.from({ length: 100 }, (_, index) => ({
    ...stations[0]!,
    id: 1_000_000 + index,
    name: text(`新しい町${index}`, `New Town ${index}`),
  })),
);
