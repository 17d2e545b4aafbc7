/*
 * Lets users make, change, save and remove Instagram spots, and previews a post by its address.
 * Input is checked by `located`, `named` and `publicPost`, which end the request by throwing.
 * Spots and evaluations live in `igState`, and the handlers change its objects in place, so each
 * check has to run before the first change.
 */
import { generalOperations } from '@/api/operations/general';
import { instagramOperations } from '@/api/operations/instagram';
import { mySpotOperations } from '@/api/operations/mySpot';
import { byDistance, distance, type Point } from '../data/geo';
import type { IgSpot } from '../data/igSpots';
import { codeOf, postOf } from '../data/instagramPosts';
import { AREAS } from '../data/places';
import { embedMarkup } from '../instagramSite';
import { foldersOf, takeOut } from './folderState';
import { found, group, refuse } from './handlers';
import { evaluateIgSpot, igEvaluationOf, igSpotOf, igSpotReply, igState } from './igSpots';
import { newId } from './state';
import { evaluationReply } from './visits';

/** In metres. A place further from every station names none. */
const STATION_REACH = 10_000;

function located({ latitude, longitude }: Partial<Point>) {
  // The check is on the type, so that 0, a valid coordinate, is let through.
  if (typeof latitude !== 'number' || typeof longitude !== 'number') refuse(400, 'invalid_request', 'No position');
  const point = { latitude, longitude };
  // `flatMap` and `filter` make a new array, so the sort below does not reorder the stations in
  // `AREAS`.
  const stations = AREAS.flatMap((area) => area.stations).filter(({ hasTrains }) => hasTrains);
  const [nearest] = stations.sort(byDistance(point));
  // A station at 9,999 metres is named, one at 10,000 is not.
  return { ...point, station_id: nearest && distance(point, nearest) < STATION_REACH ? nearest.id : null };
}

const named = (name: string) => name || refuse(400, 'invalid_request', 'A spot needs a name');

function publicPost(address: string) {
  // An address without a known code and a hidden post get the same 404, so the reply does not tell
  // that a hidden post exists.
  const post = postOf(found(codeOf(address), 'Post'));
  return found(post.hidden ? undefined : post, 'Post');
}

/** Making, changing, saving and removing Instagram spots. */
export const mySpots = group(
  { ...generalOperations, ...instagramOperations, ...mySpotOperations },
  {
    getInstagramOembed({ site, picture }, url) {
      const post = publicPost(url);
      return { author_name: post.author, html: embedMarkup(site, post), thumbnail_url: picture(post.picture) };
    },

    createMySpot(caller, body) {
      const { ig_html, ig_thumbnail_url, ig_author_name, ig_origin_url } = body;
      // The checks run while the object is built, so a refused request leaves no spot behind.
      const spot: IgSpot = {
        id: newId(),
        user_id: caller.user.id,
        name: named(body.name),
        ...located(body),
        spot_genre_id: body.spot_genre_id ?? null,
        region_id: body.region_id ?? null,
        post: publicPost(ig_origin_url),
        sent: { ig_html, ig_thumbnail_url, ig_author_name, ig_origin_url },
        gm_place_name: body.gm_place_name,
        gm_origin_url: body.gm_origin_url,
      };
      igState.spots.push(spot);
      // The spot must be in the list by now, because `evaluateIgSpot` looks it up and would answer
      // 404.
      evaluateIgSpot(caller.user.id, spot.id).like_type = 1;
      return igSpotReply(caller, spot);
    },

    updateMySpot(caller, id, body) {
      const spot = igSpotOf(id);
      if (spot.user_id !== caller.user.id) refuse(403, 'forbidden', 'Only its maker may change a spot');
      // One call changes one thing, chosen by the first key found in this order. A body with both
      // a name and a genre changes the name only.
      if ('name' in body) spot.name = named(body.name);
      else if ('spot_genre_id' in body) spot.spot_genre_id = body.spot_genre_id;
      else if ('gm_origin_url' in body) {
        const { gm_origin_url, gm_place_name } = body;
        // `located` runs before anything is assigned, so a missing position leaves the spot whole.
        // The old place id is cleared, since it belonged to the former place.
        Object.assign(spot, located(body), { gm_origin_url, gm_place_name, gm_place_id: null });
      } else spot.region_id = body.region_id ?? null;
      return igSpotReply(caller, spot);
    },

    getEvaluate(caller, id) {
      const evaluation = igEvaluationOf(caller.user.id, igSpotOf(id).id);
      return evaluation ? evaluationReply(caller, evaluation) : null;
    },

    likeOfficialIgSpot: (caller, id) =>
      evaluationReply(caller, Object.assign(evaluateIgSpot(caller.user.id, id), { like_type: 1 })),

    /** The review goes with the evaluation. */
    nothingOfficialIgSpot({ user }, id) {
      // An unknown spot ends in a 404. If the user has no evaluation of a known one, the filter
      // below removes nothing and the folders are still gone through.
      const evaluation = igEvaluationOf(user.id, igSpotOf(id).id);
      igState.evaluations = igState.evaluations.filter((one) => one !== evaluation);
      for (const folder of foldersOf(user)) takeOut(folder, { spot_ids: [], igspot_ids: [id] });
    },
  },
);
