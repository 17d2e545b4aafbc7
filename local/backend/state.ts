import type { MyUser } from '@/api/operations/user';
import type { SpotEvaluationReply } from '@/api/operations/shared';
import { TRAVELLERS } from '../data/crowd';
import { PARTNER_ACCOUNTS } from '../data/partnerPlans';
import { type Person, webIdOf } from '../data/people';
import { randomFrom } from '../data/random';
import { EVERYDAY_SPOTS, TOKYO_STATION_SPOTS } from '../data/spots';
import { DEMO_ACCOUNTS, stillExists } from '../identity/accounts';
import type { Claims } from '../identity/tokens';
import { section } from '../store';
import { notOf, onAccountDeleted } from './deletion';
import { found, refuse } from './handlers';

/** Pictures stand here by their path; replies carry full addresses. */
export type Account = MyUser;

/** What an account thinks of a spot. */
export interface Evaluation extends SpotEvaluationReply {
  /** Orders the saved lists, newest first. */
  display_order_date: string;
  pinned?: boolean;
}

/** The registered demo accounts, in their order. */
const PROFILES: Partial<Account>[] = [
  { display_name: 'ひまり', share_type: 1, ig_account_name: 'himari.trips', tiktok_account_name: 'himari_odekake' },
  { display_name: 'はな', share_type: 1 },
  { display_name: 'そら', share_type: 2 },
  { display_name: 'PILVOスタッフ', share_type: 1, pilvo_officer: true },
];

/** What all areas stand on: the accounts and what they think of spots. Anything else has a section of its own. */
export const state = section('backend', () => {
  const registered = DEMO_ACCOUNTS.filter((account) => account.registered);
  const users = registered.map(({ sub, email }, index): Account => ({
    ...newAccount(index + 1, sub, email),
    current_region_id: 1,
    registerd_property: true,
    is_profile_edited: true,
    ...PROFILES[index],
  }));
  return { lastId: 1000, users, evaluations: [...users.flatMap(({ id }) => firstEvaluations(id)), ...firstNopes()] };
});

onAccountDeleted((user) => {
  state.users = state.users.filter((one) => one !== user);
  state.evaluations = notOf(user, state.evaluations);
});

export const newId = () => (state.lastId += 1);

function newAccount(id: number, sub: string, name: string): Account {
  const random = randomFrom(id);
  return {
    id,
    auth_id: sub,
    external_id: `pv${random.whole(100_000, 999_999)}`,
    web_id: webIdOf(id),
    display_name: name,
    ig_account_name: '',
    twitter_account_name: '',
    tiktok_account_name: '',
    image_uri: `avatars/${(id % 12) + 1}.svg`,
    sex: -1,
    segment: 0,
    current_region_id: null,
    registerd_property: false,
    is_profile_edited: false,
    share_type: 0,
    pilvo_officer: false,
    pilvo_counseler: false,
  };
}

/** The account's record, made on its first request. */
export function accountOf({ sub, name, email }: Claims): Account {
  const known = state.users.find((user) => user.auth_id === sub);
  if (known) return known;
  // The account is deleted. At a 401 the app asks for a new token, is refused, and signs out.
  if (!stillExists(sub)) refuse(401, 'jwt_expired', 'The account has been deleted');
  const made = newAccount(newId(), sub, name ?? email?.split('@')[0] ?? '');
  state.users.push(made);
  return made;
}

const accountFor = (person: Person): Account => ({
  ...newAccount(person.id, person.authId, person.name),
  external_id: person.externalId,
  ig_account_name: person.instagram,
  twitter_account_name: person.twitter,
  tiktok_account_name: person.tiktok,
  sex: person.sex,
  current_region_id: person.regionId,
  registerd_property: true,
  is_profile_edited: true,
  share_type: person.shareType,
});

const travellers = TRAVELLERS.map(accountFor);
/** They own the plans of their pages, and stand in no list of people. */
const partners = PARTNER_ACCOUNTS.map(accountFor);

/** Accounts and the travellers of the tables alike. */
export const allUsers = () => [...state.users, ...travellers];

export const findUser = (fits: (user: Account) => boolean) => allUsers().find(fits) ?? partners.find(fits);

export const userOf = (id: number) =>
  found(
    findUser((one) => one.id === id),
    'User',
  );

export const evaluationOf = (userId: number, spotId: number) =>
  state.evaluations.find((one) => one.user_id === userId && one.spot_id === spotId);

/** The text, the ticks and the photos of a review that nobody has written. */
export function noReview() {
  return {
    review_text: '',
    review_slowly: false,
    review_near_the_station: false,
    review_photo: false,
    review_fashionable: false,
    review_wifi: false,
    review_low_cost: false,
    spot_evaluate_images: [],
  };
}

export function newEvaluation(id: number, userId: number, spotId: number, at = new Date()): Evaluation {
  return {
    id,
    user_id: userId,
    spot_id: spotId,
    like_type: null,
    visited: false,
    display_order_date: at.toISOString(),
    last_updated_at: at.toISOString(),
    review_rate: 0,
    ...noReview(),
    publish: true,
    visited_date: '',
  };
}

/** The evaluation to change: the account's own, or a new one. */
export function evaluate(userId: number, spotId: number): Evaluation {
  const known = evaluationOf(userId, spotId);
  if (known) return known;
  const made = newEvaluation(newId(), userId, spotId);
  state.evaluations.push(made);
  return made;
}

/** The demo accounts have been out before: some places saved, some visited. The first has several pages of each. */
function firstEvaluations(userId: number): Evaluation[] {
  const random = randomFrom(userId);
  // The newest lie together, so that the maps of their lists open on more than one.
  const [near, far] = userId === 1 ? [6, 69] : [3, 15];
  const spots = [...TOKYO_STATION_SPOTS.slice(0, near), ...random.some(EVERYDAY_SPOTS, far)];
  return spots.map((spot, index) => {
    const at = new Date(Date.now() - index * 86_400_000 * 3);
    const visited = index % 3 === 0;
    return {
      ...newEvaluation(userId * 100 + index, userId, spot.id, at),
      like_type: visited ? null : 1,
      visited,
      publish: !visited,
      // One visit was never rated.
      review_rate: visited && index !== 21 ? random.whole(3, 5) : 0,
      visited_date: visited ? at.toISOString().slice(0, 10).replaceAll('-', '/') : '',
      ...(userId === 1 && index === 0 && reviewWithPhotos(spot.id)),
    };
  });
}

function reviewWithPhotos(spotId: number): Partial<Evaluation> {
  return {
    publish: true,
    review_text: '駅からすぐなのに静かで、つい長居しました。',
    review_slowly: true,
    review_near_the_station: true,
    spot_evaluate_images: [1, 2, 3, 4, 5].map((id) => ({
      id,
      url: `spots/${spotId}/${id}.svg`,
      mime_type: 'image/svg+xml',
      display_order: id,
    })),
  };
}

/** The first account's map shows every kind of mark. */
function firstNopes(): Evaluation[] {
  return TOKYO_STATION_SPOTS.slice(6, 9).map(({ id }, index) => ({
    ...newEvaluation(190 + index, 1, id),
    like_type: 2,
  }));
}
