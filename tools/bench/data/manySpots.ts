import { SPOTS } from '../../../local/data/spots';
// The other seeds are made first, so that they draw on none of the copies.
import '../../../local/backend/backend';

// The catalogue holds about a thousand. These make sure of it: they have no pictures, and from Japan they come last.
SPOTS.push(...SPOTS.slice(0, 100).map((spot, index) => ({ ...spot, id: 9_000_000 + index, latitude: 1 })));
