import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import type { VisitedReviewModalData } from '@/components/visitedReview/VisitedReviewHalfModal';
import { logEvent } from '@/platform/analytics';
import type { Outcome } from '@/screens/discover/SwipeDeck/useDeckMotion';
import { shareSpot } from '@/screens/spot/shared/shareSpot';
import { actions as appParam } from '@/store/appParam/slice';
import { passCard } from '@/store/discovery/thunks';
import { LikeType } from '@/store/enums';
import type { SpotEvaluation } from '@/store/evaluates/records';
import { evaluatedSpot, evaluateSpot } from '@/store/evaluates/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';

let lastSucceeded = true;

/** One banner tells of all choices that a lost connection swallows, until one gets through again. */
const send =
  (request: AppThunk<Promise<unknown>>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // `swipped` is one of the conditions for asking for a review of the app.
    if (!getState().appParam.swipped) dispatch(appParam.setSwipped());
    try {
      await dispatch(request);
      lastSucceeded = true;
    } catch (error) {
      if (lastSucceeded) dispatch(tellError(error));
      lastSucceeded = false;
    }
  };

export interface CardListeners {
  onNope: () => void;
  /** The user has been there and only has to say how it was. */
  onRateVisit: (spot: VisitedReviewModalData) => void;
}

/** What can be done with the top card, besides looking at it. */
export const useCardActions = ({ onNope, onRateVisit }: CardListeners) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const isReadyHalfModal = useAppSelector(({ appTmpParam }) => appTmpParam.isReadyHalfModal);
  const isFocused = useIsFocused();
  /** Pressed while the home screen still had something to tell: it follows after that, if the user is still there. */
  const early = useRef<() => void>(undefined);
  useEffect(() => {
    if (isReadyHalfModal && isFocused) early.current?.();
    early.current = undefined;
  }, [isReadyHalfModal, isFocused]);

  const evaluate = (id: number, like_type: LikeType, method: Outcome['method']) => {
    logEvent('evaluate_spot', { screen, method, spot_type: 'spot', id, like_type });
    dispatch(send(evaluateSpot(id, { like_type, force_update_display_order: true })));
  };

  return {
    choose(item: DiscoveryItem, { type, method, index }: Outcome) {
      early.current = undefined;
      const { id } = item;
      if (type !== 'back') dispatch(passCard(item, index));
      if (type === 'like') evaluate(id, LikeType.like, method);
      if (type === 'nope') {
        onNope();
        evaluate(id, LikeType.bad, method);
      }
      if (type === 'skip') {
        logEvent('skip_spot', { spot_id: id });
        dispatch(send(evaluatedSpot(id)));
      }
      if (type === 'back') logEvent('swipe_down');
    },

    share({ id, ext_id, name, address }: DiscoveryItem) {
      logEvent('share_on_swipe', { spot_id: id });
      shareSpot(ext_id, [name, address]);
    },

    openVisited({ id, images, name, region_id }: DiscoveryItem, evaluation?: SpotEvaluation) {
      const open = () => {
        logEvent('onclick_visited', { spot_id: id, screen });
        if (evaluation?.visited) {
          navigation.navigate('common', { screen: 'spot/review', params: { spotId: id, isFromCommonStack: false } });
        } else {
          onRateVisit({ id, heroImage: images[0]?.hero_image, name, regionId: region_id });
        }
      };
      if (isReadyHalfModal) open();
      else early.current = open;
    },
  };
};
