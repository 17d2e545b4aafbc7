import { useState } from 'react';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { VisitedReviewHalfModal, type VisitedReviewModalData } from '@/components/visitedReview/VisitedReviewHalfModal';
import { CardStack, type DeckProps } from '@/screens/discover/SwipeDeck/CardStack';
import { SwipeBackGuideModal } from '@/screens/discover/SwipeDeck/SwipeBackGuideModal';
import { useSwipeCard } from '@/screens/discover/SwipeDeck/SwipeCardProvider';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export const SwipeDeck = ({ items, ...rest }: DeckProps) => {
  const { isReady } = useSwipeCard();
  const { isGuideShown, onNope, onCloseGuide } = useInjection();
  const [visitedSpot, setVisitedSpot] = useState<VisitedReviewModalData>();
  const deck = useDeckNumber(items[0]);
  if (!isReady) return null;
  return (
    <>
      <SwipeBackGuideModal visible={isGuideShown} onClose={onCloseGuide} />
      <VisitedReviewHalfModal data={visitedSpot} onClose={() => setVisitedSpot(undefined)} />
      <CardStack
        key={deck}
        items={items}
        // The sheet covers the buttons once it has loaded.
        isVisitOpening={!!visitedSpot}
        onNope={onNope}
        onRateVisit={setVisitedSpot}
        {...rest}
      />
    </>
  );
};

/**
 * A new search, another feed and dropped cards all bring another first card, and a new deck: it begins at that card,
 * and whatever still moves in the old one can't touch it. A further page leaves the first card as it is.
 */
function useDeckNumber(first?: DiscoveryItem) {
  const [deck, setDeck] = useState({ first, number: 0 });
  if (deck.first !== first) setDeck({ first, number: deck.number + 1 });
  return deck.number;
}

const useInjection = () => {
  const dispatch = useAppDispatch();
  const alreadyShowSwipeBackGuide = useAppSelector(({ appParam }) => appParam.shownSwipeBackGuideModal);
  const [isGuideShown, setIsGuideShown] = useState(false);
  return {
    isGuideShown,
    onNope: () => setIsGuideShown(!alreadyShowSwipeBackGuide),
    onCloseGuide: () => {
      dispatch(actions.setShownDiscoverSwipeBackGuide());
      setIsGuideShown(false);
    },
  };
};
