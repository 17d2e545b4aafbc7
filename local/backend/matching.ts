import { EMatchingResult } from '@/api/enums';
import { matchingOperations } from '@/api/operations/matching';
import { summary } from './follows';
import { group, pageOf } from './handlers';
import { relationTo, strangersTo } from './relations';
import { sharing } from './sharing';
import { type Account, state } from './state';
import { tasteOf } from './tastes';

const LOWEST_RATIO = 0.1;

/** By the id of each spot that somebody has swiped: whether they want to go there. */
type Answers = Map<number, boolean>;

function answersOf(user: Account): Answers {
  if (state.users.includes(user)) {
    const swiped = state.evaluations.filter(({ user_id, like_type }) => user_id === user.id && like_type);
    return new Map(swiped.map(({ spot_id, like_type }) => [spot_id, like_type === 1]));
  }
  const { wanted, noped } = tasteOf(user.id);
  return new Map([...wanted, ...noped].map(({ id }, index) => [id, index < wanted.length]));
}

/** Of the spots that both have swiped, the share that both want to go to. */
function matchRatio(mine: Answers, theirs: Answers) {
  const both = [...mine.keys()].filter((id) => theirs.has(id));
  return both.length && both.filter((id) => mine.get(id) && theirs.get(id)).length / both.length;
}

/** By account: the swipes that it had when it was last matched. */
const matchedFor = new Map<number, string>();

export const matching = group(matchingOperations, {
  fetchMatchingUsers(caller, page) {
    const { user } = caller;
    const mine = answersOf(user);
    const answers = JSON.stringify([...mine]);
    if (matchedFor.get(user.id) !== answers) {
      matchedFor.set(user.id, answers);
      return { result: EMatchingResult.Processing };
    }
    // A rate gives a list away: to whoever has swiped one spot, 100 % says that the other has saved it.
    const matches = strangersTo(user)
      .filter((other) => sharing(user, other) === 'open')
      .map((other) => ({ other, ratio: matchRatio(mine, answersOf(other)) }))
      .filter(({ ratio }) => ratio > LOWEST_RATIO)
      .sort((a, b) => b.ratio - a.ratio);
    return {
      result: EMatchingResult.Success,
      items: pageOf(matches, page).items.map(({ other, ratio }) => ({
        ...summary(caller, other),
        is_requesting: relationTo(user, other.id).is_requesting,
        match_ratio: ratio,
      })),
    };
  },
});
