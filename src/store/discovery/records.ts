import type { DiscoveryImage, DiscoveryItem } from '@/api/operations/discovery';
import { convertEach, numberOf, textOf, withId } from '@/api/replies';

const convertImage = (image: DiscoveryImage) => withId(image, 'hero_image');

/** A card keeps the form in which it came, but one that the deck can draw. */
export const convertCard = (card: DiscoveryItem): DiscoveryItem => ({
  ...withId(card),
  name: textOf(card.name),
  images: convertEach(card.images, convertImage),
  gm_rating: numberOf(card.gm_rating),
  price_day: textOf(card.price_day),
  price_night: textOf(card.price_night),
  price_option: textOf(card.price_option),
});
