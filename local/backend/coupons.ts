import { couponOperations } from '@/api/operations/coupon';
import { BELMOR_SPOTS, EVERYDAY_SPOTS, type Spot } from '../data/spots';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { type Caller, found, group, pageOf } from './handlers';
import { inBox, mapItem } from './mapItems';
import { regionName, spotPicture } from './spotRecords';
import { evaluate } from './state';
import { evaluationReply } from './visits';

const DUNMERE = { sw: { latitude: 35.661, longitude: 139.763 }, ne: { latitude: 35.675, longitude: 139.777 } };

/** By campaign. Both are over, yet nothing is refused for its date: there would be nothing to try. */
const SHOPS: Record<number, Spot[]> = { 2: EVERYDAY_SPOTS.filter(inBox(DUNMERE)), 3: BELMOR_SPOTS };

const couponState = section('coupons', () => ({
  uses: [1, 4, 9].map((place) => ({
    user_id: 1,
    campaign_id: 3,
    spot_id: BELMOR_SPOTS[place]!.id,
    created_at: `2023-11-0${place}T12:30:00+09:00`,
  })),
}));

onAccountDeleted((user) => {
  couponState.uses = notOf(user, couponState.uses);
});

const shopsOf = (campaignId: number) => found(SHOPS[campaignId], 'Campaign');
const shopOf = (campaignId: number, spotId: number) =>
  found(
    shopsOf(campaignId).find(({ id }) => id === spotId),
    'Shop',
  );

const usesOf = ({ user }: Caller, campaignId: number) =>
  couponState.uses.filter(({ user_id, campaign_id }) => user_id === user.id && campaign_id === campaignId);

const historiesAt = (caller: Caller, campaignId: number, spotId: number) =>
  usesOf(caller, campaignId).flatMap(({ spot_id, created_at }) => (spot_id === spotId ? [{ created_at }] : []));

const isDay = ({ hours }: Spot) => hours.some(({ from }) => from < '15:00');
/** A closing time before the opening time is after midnight. */
const isNight = ({ hours }: Spot) => hours.some(({ from, to }) => to > '20:00' || to < from);

const nowInJapan = () => `${new Date(Date.now() + 9 * 3_600_000).toISOString().slice(0, 19)}+09:00`;

/** A campaign's first shop has several pages of dishes, its second none. */
const dishCount = (place: number) => [45, 0][place] ?? 5 + (place % 8);

export const coupons = group(couponOperations, {
  fetchCampaignInfo: (caller, id) => ({ total_count: shopsOf(id).length, used_count: usesOf(caller, id).length }),

  searchCampaignSpots(caller, id, { page, is_day, is_night }) {
    const open = shopsOf(id).filter((spot) => (!is_day || isDay(spot)) && (!is_night || isNight(spot)));
    const shops = open.map((spot) => ({
      id: spot.id,
      name: caller.say(spot.name),
      name_eng: spot.name.en,
      region_name: regionName(caller, spot),
      station_name: caller.say(spot.station.name),
      latitude: spot.latitude,
      longitude: spot.longitude,
      hero_image: spotPicture(caller, spot),
      is_day: isDay(spot),
      is_night: isNight(spot),
      used: historiesAt(caller, id, spot.id).length > 0,
    }));
    return pageOf(shops, page);
  },

  searchCampaignMapItems: (caller, id) => ({ items: shopsOf(id).map((spot) => mapItem(caller, spot)) }),

  fetchCouponDishes(caller, id, page, spotId) {
    const length = dishCount(shopsOf(id).indexOf(shopOf(id, spotId)));
    const dishes = Array.from({ length }, (_, index) => ({
      id: spotId * 100 + index,
      // Every third picture of a shop shows its front: those are passed over.
      hero_image: caller.picture(
        `${['', 'wide/', 'tall/'][index % 3]}spots/${spotId}/${Math.ceil(index * 1.5) + 1}.svg`,
      ),
    }));
    return pageOf(dishes, page);
  },

  fetchCouponInfo: (caller, id, spotId) => ({
    histories: historiesAt(caller, id, shopOf(id, spotId).id),
    coupon: { text: 'お会計のときに、ドリンク1杯無料', image: caller.picture('assets/coupon.svg') },
  }),

  /** One use for each account and shop: a repeat, as after a lost answer, is answered like the first. */
  consumeCoupon(caller, id, { spot_id }) {
    shopOf(id, spot_id);
    if (historiesAt(caller, id, spot_id).length === 0) {
      couponState.uses.push({ user_id: caller.user.id, campaign_id: id, spot_id, created_at: nowInJapan() });
    }
    return {
      histories: historiesAt(caller, id, spot_id),
      evaluate: evaluationReply(caller, evaluate(caller.user.id, spot_id)),
    };
  },
});
