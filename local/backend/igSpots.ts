import { igSpotOperations, type IgSpotRecord } from '@/api/operations/igSpot';
import type { IgSpotEvaluation } from '@/api/operations/shared';
import { firstIgSpots, type IgSpot } from '../data/igSpots';
import { AREAS } from '../data/places';
import { REGIONS } from '../data/regions';
import { html } from '../page';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { type Caller, found, group } from './handlers';
import { type Evaluation, newEvaluation, state } from './state';

/** What an account thinks of an Instagram spot. */
export type IgEvaluation = IgSpotEvaluation & Pick<Evaluation, 'display_order_date' | 'pinned'>;

export function newIgEvaluation(id: number, userId: number, igSpotId: number, at?: Date): IgEvaluation {
  const { spot_id: _, ...evaluation } = newEvaluation(id, userId, 0, at);
  return { ...evaluation, ig_spot_id: igSpotId };
}

/** A spot's record outlives its evaluations: plans and chats go on naming it. It goes only with its maker's account. */
export const igState = section('igSpots', () => {
  const saved = state.evaluations.find(({ user_id, like_type }) => user_id === 1 && like_type === 1);
  const spots = firstIgSpots(saved?.spot_id ?? 2);
  return {
    spots,
    // Each stands in its maker's want-to-go list.
    evaluations: spots.map(({ id, user_id }, index): IgEvaluation => ({
      ...newIgEvaluation(900 + index, user_id, id),
      like_type: 1,
    })),
  };
});

onAccountDeleted((user) => {
  igState.spots = notOf(user, igState.spots);
  igState.evaluations = notOf(user, igState.evaluations).filter(({ ig_spot_id }) => findIgSpot(ig_spot_id));
});

export const findIgSpot = (id: number) => igState.spots.find((spot) => spot.id === id);

export const igEvaluationOf = (userId: number, igSpotId: number) =>
  igState.evaluations.find((one) => one.user_id === userId && one.ig_spot_id === igSpotId);

/** Looks like an embedded post without the script that the real markup loads. */
const embed = ({ picture }: Caller, { post }: IgSpot, address: string) =>
  html`<blockquote style="margin:8px;border:1px solid #ddd;border-radius:8px;background:#fff;font:14px/1.5 sans-serif">
    <p style="margin:12px"><a href="${address}" style="color:#222;font-weight:700">${post.author}</a></p>
    <img src="${picture(post.picture)}" alt="" style="display:block;width:100%" />
    <p style="margin:12px">${post.caption}</p>
  </blockquote>`;

export function igSpotReply(caller: Caller, spot: IgSpot): IgSpotRecord {
  const { user_id, region_id, station_id, post, ...record } = spot;
  const region = REGIONS.find(({ id }) => id === region_id);
  const station = AREAS.flatMap(({ stations }) => stations).find(({ id }) => id === station_id);
  const address = `https://www.instagram.com/p/${post.code}/`;
  return {
    ...record,
    editable: user_id === caller.user.id,
    ig_html: embed(caller, spot, address),
    ig_thumbnail_url: caller.picture(post.picture),
    ig_author_name: post.author,
    ig_origin_url: address,
    prefecture: region ? { id: region.id, name: caller.say(region.name) } : { id: -1, name: '' },
    station_name: station ? caller.say(station.name) : '',
  };
}

export const igSpots = group(igSpotOperations, {
  getIgSpot: (caller, id) => igSpotReply(caller, found(findIgSpot(id), 'Instagram spot')),
});
