import { evaluateOperations } from '@/api/operations/evaluate';
import { REVIEWS } from '../data/reviews';
import { group, pageOf } from './handlers';
import { regionName, spotPicture } from './spotRecords';
import { findUser } from './state';

export const evaluates = group(evaluateOperations, {
  /** The newest reviews of the region the user has chosen. */
  fetchVisitedReviews(caller, page) {
    const region = caller.user.current_region_id ?? 1;
    const { items, meta } = pageOf(
      REVIEWS.filter(({ spot }) => spot.station.regionId === region),
      page,
    );
    return {
      meta,
      items: items.map(({ id, spot, person, rate, words, photos }) => ({
        evaluate_id: id,
        // Reviews with many photos come without a text.
        review_text: photos > 2 ? null : caller.say(words),
        review_image: photos ? spotPicture(caller, spot, 1 + (id % spot.pictureCount)) : null,
        review_rate: rate,
        spot_id: spot.id,
        spot_image: spotPicture(caller, spot),
        spot_name: caller.say(spot.name),
        region_name: regionName(caller, spot),
        user_id: person.id,
        user_image: caller.picture(findUser(({ id }) => id === person.id)!.image_uri),
        user_name: person.name,
      })),
    };
  },
});
