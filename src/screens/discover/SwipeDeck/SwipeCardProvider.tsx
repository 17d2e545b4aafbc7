import { createContext, useContext, type PropsWithChildren } from 'react';
import { ACTION_BTN_HEIGHT } from '@/screens/spot/shared/SpotActionControlButtons';
import { QUEUE1_SCALE, QUEUE2_SCALE, type Distances } from '@/screens/discover/SwipeDeck/cardPlace';
import { useAppSize } from '@/theme/useAppSize';

interface CardGeometry extends Distances {
  /** False until the deck's area has been measured. */
  isReady: boolean;
  cardHeight: number;
}

/** Free space above the top card. */
export const DECK_TOP = 24;
/** How much further each waiting card sticks out below the one before it. */
const STEP = 10;

/** Scaling pulls a card's lower edge up by half of what it loses; the offset gives that back and adds the step. */
export function cardGeometry(swipeAreaHeight: number, app: { width: number; height: number }): CardGeometry {
  const distances = { xWidth: app.width + 30, swippedTransY: app.height - 150 };
  if (swipeAreaHeight <= 0) return { isReady: false, cardHeight: 0, queue1TransY: 0, queue2TransY: 0, ...distances };
  const cardHeight = swipeAreaHeight - DECK_TOP - 2 * STEP - ACTION_BTN_HEIGHT;
  return {
    ...distances,
    isReady: true,
    cardHeight,
    queue1TransY: ((1 - QUEUE1_SCALE) * cardHeight) / 2 + STEP,
    queue2TransY: ((1 - QUEUE2_SCALE) * cardHeight) / 2 + 2 * STEP,
  };
}

const SwipeCardContext = createContext(cardGeometry(0, { width: 0, height: 0 }));

export const SwipeCardProvider = ({ swipeAreaHeight, children }: PropsWithChildren<{ swipeAreaHeight: number }>) => {
  const app = useAppSize();
  return <SwipeCardContext value={cardGeometry(swipeAreaHeight, app)}>{children}</SwipeCardContext>;
};

export const useSwipeCard = () => useContext(SwipeCardContext);
