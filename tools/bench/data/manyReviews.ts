import { REVIEWS } from '../../../local/data/reviews';
import { findSpot } from '../../../local/data/spots';

const spot = findSpot(100)!;

REVIEWS.push(...REVIEWS.slice(0, 500).map((review, index) => ({ ...review, id: 9_000_000 + index, spot })));
