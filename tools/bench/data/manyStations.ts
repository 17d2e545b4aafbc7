import { AREAS } from '../../../local/data/places';
import { text } from '../../../local/data/text';
// Spots and playlists are made first, so that the new stations get none.
import '../../../local/data/playlists';

const { stations } = AREAS[0]!;

stations.push(
  ...Array.from({ length: 10_000 }, (_, index) => ({
    ...stations[0]!,
    id: 1_000_000 + index,
    name: text(`新しい駅${index}`, `New Station ${index}`),
  })),
);
