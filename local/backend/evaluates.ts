import { evaluateOperations } from '@/api/operations/evaluate';
import { findSpot } from '../data/spots';
import { group, pageOf } from './handlers';
import { regionName, spotPicture } from './spotRecords';
import { reviewsWhere } from './spots';

export const evaluates = group(evaluateOperations, {
  /** What others have written of the region that the user has chosen. */
  fetchVisitedReviews(caller, page) {
    const region = caller.user.current_region_id ?? 1;
    const reviews = reviewsWhere(caller, (spotId) => findSpot(spotId)?.station.regionId === region);
    const { items, meta } = pageOf(
      reviews.filter(({ user_id }) => user_id !== caller.user.id),
      page,
    );
    return {
      meta,
      items: items.map((review) => {
        const spot = findSpot(review.spot_id)!;
        return {
          evaluate_id: review.id,
          review_text: review.review_text,
          review_image: review.hero_images[0],
          review_rate: review.review_rate,
          spot_id: spot.id,
          spot_image: spotPicture(caller, spot),
          spot_name: caller.say(spot.name),
          region_name: regionName(caller, spot),
          user_id: review.user_id,
          user_image: review.avatar_image_uri,
          user_name: review.display_name,
        };
      }),
    };
  },
});
