import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { state } from './state';

/** The cards an account has seen in the swipe deck. */
interface Swipes {
  /** Liked, noped or visited: the deck leaves them out. */
  done: number[];
  /** Passed over: they come again, after all others. */
  passed: number[];
}

const swipes = section('swipes', () => {
  const byUser: Record<number, Swipes> = {};
  for (const { user_id, spot_id } of state.evaluations)
    (byUser[user_id] ??= { done: [], passed: [] }).done.push(spot_id);
  return { byUser };
});

export const swipesOf = (userId: number) => (swipes.byUser[userId] ??= { done: [], passed: [] });

export function endSwipes(userId: number, spotId: number) {
  const { done } = swipesOf(userId);
  if (!done.includes(spotId)) done.push(spotId);
}

export const forgetSwipes = (userId: number) => void delete swipes.byUser[userId];

onAccountDeleted(({ id }) => forgetSwipes(id));
