import { evaluateOperations } from '@/api/operations/evaluate';
import { mySpotOperations } from '@/api/operations/mySpot';
import type { LightSpotReply } from '@/api/operations/shared';
import { type FetchEvaluateLightSpotsRequest, spotOperations } from '@/api/operations/spot';
import type { IgSpot } from '../data/igSpots';
import { AREAS } from '../data/places';
import { REGIONS } from '../data/regions';
import { findSpot, type Spot } from '../data/spots';
import { type FolderRecord, folderOf, foldersOf, takeOut } from './folderState';
import { type Caller, found, group, pageOf } from './handlers';
import { type IgEvaluation, igEvaluationOf, igState, findIgSpot } from './igSpots';
import { allows, fits } from './spotFilter';
import { lightSpot } from './spotRecords';
import { type Account, type Evaluation, evaluationOf, state } from './state';
import { tableEntriesOf } from './tastes';

/** A line of an account's lists. */
export type SavedEntry =
  { evaluation: Evaluation; spot: Spot; igSpot?: never } | { evaluation: IgEvaluation; igSpot: IgSpot; spot?: never };

/** Everything that the account wants to go to or has been to. */
export const entriesOf = (user: Account): SavedEntry[] => {
  const isSaved = ({ user_id, like_type, visited }: Evaluation | IgEvaluation) =>
    user_id === user.id && (like_type === 1 || visited);
  return [
    ...state.evaluations.filter(isSaved).map((evaluation) => ({ evaluation, spot: findSpot(evaluation.spot_id)! })),
    ...tableEntriesOf(user.id),
    ...igState.evaluations.filter(isSaved).flatMap((evaluation) => {
      const igSpot = findIgSpot(evaluation.ig_spot_id);
      return igSpot ? { evaluation, igSpot } : [];
    }),
  ];
};

export const isIn = (folder: FolderRecord) => (entry: SavedEntry) =>
  entry.spot ? folder.spot_ids.includes(entry.spot.id) : folder.igspot_ids.includes(entry.igSpot.id);

/** An Instagram spot has no rating, and lies in the area of its station. */
function igSpotFits(spot: IgSpot, { region_id, area_ids, spot_genre_ids, gm_rating }: FetchEvaluateLightSpotsRequest) {
  const area = AREAS.find(({ stations }) => stations.some(({ id }) => id === spot.station_id));
  return (
    !gm_rating &&
    (!region_id || region_id === spot.region_id) &&
    allows(area_ids, area?.id ?? 0) &&
    allows(spot_genre_ids, spot.spot_genre_id ?? 0)
  );
}

const highestFirst = (key: (one: SavedEntry['evaluation']) => number | string) => (a: SavedEntry, b: SavedEntry) =>
  Number(key(b.evaluation) > key(a.evaluation)) - Number(key(b.evaluation) < key(a.evaluation));

/** The account's want-to-go or visited list, or what one of its folders holds of it. */
export function orderedEntries(user: Account, wanted: FetchEvaluateLightSpotsRequest): SavedEntry[] {
  const { filter_type, order_type, folder_id } = wanted;
  const spotFits = fits({ ...wanted, genre_ids: wanted.spot_genre_ids });
  return entriesOf(user)
    .filter(({ evaluation: { visited } }) => ({ pilvo: !visited, visited, all: true })[filter_type])
    .filter(folder_id === undefined ? () => true : isIn(folderOf(user, folder_id)))
    .filter((entry) => (entry.spot ? spotFits(entry.spot) : igSpotFits(entry.igSpot, wanted)))
    .sort(highestFirst(({ display_order_date }) => display_order_date))
    .sort(highestFirst(({ review_rate }) => (order_type === 'high_review_rating' ? (review_rate ?? 0) : 0)));
}

/** The list as its owner sees it: pinned spots come first. */
export const savedEntries = (user: Account, wanted: FetchEvaluateLightSpotsRequest) =>
  orderedEntries(user, wanted).sort(highestFirst(({ pinned }) => Number(pinned ?? false)));

export function entryReply(caller: Caller, entry: SavedEntry): LightSpotReply {
  if (entry.spot) return lightSpot(caller, entry.spot, entry.evaluation);
  const { igSpot, evaluation } = entry;
  const region = REGIONS.find(({ id }) => id === igSpot.region_id);
  return {
    model_type: 'myspot',
    id: igSpot.id,
    ext_id: String(igSpot.id),
    latitude: igSpot.latitude,
    longitude: igSpot.longitude,
    name: igSpot.name,
    review_rate: evaluation.review_rate,
    hero_image: caller.picture(igSpot.post.picture),
    region_name: region && caller.say(region.name),
    visited: evaluation.visited,
    like_type: evaluation.like_type,
    pinned: evaluation.pinned ?? false,
  };
}

export const savedLists = group(
  { ...spotOperations, ...evaluateOperations, ...mySpotOperations },
  {
    fetchEvaluateLightSpots(caller, page, wanted) {
      const { items, meta } = pageOf(savedEntries(caller.user, wanted), page);
      return { items: items.map((entry) => entryReply(caller, entry)), meta };
    },

    getEvaluateCount: ({ user }, wanted) => ({ count: savedEntries(user, wanted).length }),

    updateEvaluatePinned(caller, { model_type, id, pinned }) {
      const evaluation = (model_type === 'myspot' ? igEvaluationOf : evaluationOf)(caller.user.id, id);
      const entry = found(
        entriesOf(caller.user).find((one) => one.evaluation === evaluation),
        'Saved spot',
      );
      entry.evaluation.pinned = pinned;
      return { item: entryReply(caller, entry) };
    },

    /** A review is part of its evaluation, and goes with it. */
    bulkDeleteEvaluates({ user }, ids) {
      state.evaluations = state.evaluations.filter(
        ({ user_id, spot_id }) => user_id !== user.id || !ids.spot_ids.includes(spot_id),
      );
      igState.evaluations = igState.evaluations.filter(
        ({ user_id, ig_spot_id }) => user_id !== user.id || !ids.igspot_ids.includes(ig_spot_id),
      );
      for (const folder of foldersOf(user)) takeOut(folder, ids);
    },
  },
);
