/*
 * Turns the server's coupon replies into the records kept in the store. Each converter takes one
 * reply, or a shop's id with its uses, and gives a plain object; missing flags become `false`, and
 * a shop without a position gets undefined coordinates.
 */
import type { CampaignSpotReply, CouponDish, CouponHistory } from '@/api/operations/coupon';
import { convertEach, positionOf, textOf, withId } from '@/api/replies';
import { toDate } from '@/utils/dates';

/**
 * The record types are derived from the converters, so a field added or renamed there changes the
 * type for all its users.
 */
export type CouponItemRecord = ReturnType<typeof convertItem>;
export type CouponHistoryRecord = ReturnType<typeof convertHistory>;
export type CouponUseHistoryRecord = ReturnType<typeof convertUses>;
export type CouponDishRecord = ReturnType<typeof convertDish>;

export const convertItem = (shop: CampaignSpotReply) => ({
  id: withId(shop).id,
  name: textOf(shop.name),
  nameEng: textOf(shop.name_eng),
  regionName: textOf(shop.region_name),
  stationName: textOf(shop.station_name),
  latitude: positionOf(shop)?.latitude,
  longitude: positionOf(shop)?.longitude,
  heroImage: textOf(shop.hero_image),
  isDay: !!shop.is_day,
  isNight: !!shop.is_night,
});

/**
 * Takes the same reply as `convertItem` but keeps just the id and whether the coupon was used, so
 * use can be recorded apart from the shop's details.
 */
export const convertHistory = (shop: CampaignSpotReply) => ({ id: withId(shop).id, used: !!shop.used });

/** Each time that a coupon was used at the shop, in ms since 1970. */
export const convertUses = (spotId: number, histories?: CouponHistory[] | null) => ({
  id: spotId,
  histories: convertEach(histories, (use) => ({ datetime: toDate(withId(use, 'created_at').created_at).getTime() })),
});

export const convertDish = (dish: CouponDish) => ({ id: withId(dish).id, heroImage: textOf(dish.hero_image) });
