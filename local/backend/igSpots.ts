/*
 * Keeps the Instagram spots and what accounts think of them in one stored section, `igState`.
 * Lookups come in two kinds: `findIgSpot` and `igEvaluationOf` give undefined for a miss, while
 * `igSpotOf` ends the request with a 404. Changes to an evaluation go through `evaluateIgSpot`,
 * which makes a missing one first. Deleting an account replaces both lists, so read them from
 * `igState` each time and keep no reference to an array.
 */
import { igSpotOperations, type IgSpotRecord } from '@/api/operations/igSpot';
import type { IgSpotEvaluation } from '@/api/operations/shared';
import { FIRST_IG_EVALUATIONS, firstIgSpots, type IgSpot, ISLAND_IG_SPOT } from '../data/igSpots';
import { AREAS } from '../data/places';
import { REGIONS } from '../data/regions';
import { embedMarkup, postPath } from '../instagramSite';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { type Caller, found, group } from './handlers';
import { type Evaluation, newEvaluation, newId, state } from './state';

/** What an account thinks of an Instagram spot. */
export type IgEvaluation = IgSpotEvaluation & Pick<Evaluation, 'display_order_date' | 'pinned'>;

export function newIgEvaluation(id: number, userId: number, igSpotId: number, at?: Date): IgEvaluation {
  // `newEvaluation` needs a spot id, so it gets 0, which is taken out again and replaced by
  // `ig_spot_id`.
  const { spot_id: _, ...evaluation } = newEvaluation(id, userId, 0, at);
  return { ...evaluation, ig_spot_id: igSpotId };
}

/** A spot's record outlives its evaluations: plans and chats go on naming it. It goes only with its maker's account. */
export const igState = section('igSpots', () => {
  // The seed builds on the spot that user 1 wants to go to, or on spot 2 if there is none.
  const saved = state.evaluations.find(({ user_id, like_type }) => user_id === 1 && like_type === 1);
  const spots = firstIgSpots(saved?.spot_id ?? 2);
  return {
    spots,
    // Every maker wants to go to their own spot, except for the one on the island.
    evaluations: spots.map(({ id, user_id }, index): IgEvaluation => ({
      ...newIgEvaluation(900 + index, user_id, id),
      like_type: id === ISLAND_IG_SPOT.id ? null : 1,
      ...FIRST_IG_EVALUATIONS[id],
    })),
  };
});

onAccountDeleted((user) => {
  // The spots must go first: the next line looks each evaluation's spot up in the shortened list,
  // which also removes other users' evaluations of the deleted spots.
  igState.spots = notOf(user, igState.spots);
  igState.evaluations = notOf(user, igState.evaluations).filter(({ ig_spot_id }) => findIgSpot(ig_spot_id));
});

export const findIgSpot = (id: number) => igState.spots.find((spot) => spot.id === id);

export const igSpotOf = (id: number) => found(findIgSpot(id), 'Instagram spot');

export const igEvaluationOf = (userId: number, igSpotId: number) =>
  igState.evaluations.find((one) => one.user_id === userId && one.ig_spot_id === igSpotId);

/** The evaluation to change: the account's own, or a new one. */
export function evaluateIgSpot(userId: number, igSpotId: number): IgEvaluation {
  // `igSpotOf` refuses an unknown id before anything is stored for it.
  const known = igEvaluationOf(userId, igSpotOf(igSpotId).id);
  if (known) return known;
  const made = newIgEvaluation(newId(), userId, igSpotId);
  // The list holds the very object that is returned, so callers store a change by assigning to it.
  igState.evaluations.push(made);
  return made;
}

export function igSpotReply(caller: Caller, spot: IgSpot): IgSpotRecord {
  // The ids and the post are taken out, as the reply has its own forms of them. `sent` is spread
  // after the values derived from the post, so what the maker's app sent wins over them.
  const { user_id, region_id, station_id, post, sent, ...record } = spot;
  const region = REGIONS.find(({ id }) => id === region_id);
  const station = AREAS.flatMap(({ stations }) => stations).find(({ id }) => id === station_id);
  return {
    ...record,
    editable: user_id === caller.user.id,
    ig_html: embedMarkup(caller.site, post),
    ig_thumbnail_url: caller.picture(post.picture),
    ig_author_name: post.author,
    ig_origin_url: caller.site + postPath(post),
    ...sent,
    prefecture: region ? { id: region.id, name: caller.say(region.name) } : { id: -1, name: '' },
    station_name: station ? caller.say(station.name) : '',
  };
}

export const igSpots = group(igSpotOperations, {
  getIgSpot: (caller, id) => igSpotReply(caller, igSpotOf(id)),
});
