import { useContext, useEffect, useRef, useState } from 'react';
import { Header } from '@/components/headers/Header';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { OnTabBar } from '@/components/page/useBottomInset';
import { VisitedReviewHalfModal, type VisitedReviewModalData } from '@/components/visitedReview/VisitedReviewHalfModal';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { KnownSpot } from '@/screens/spot/SpotDetail/KnownSpot';
import { shareSpot } from '@/screens/spot/shared/shareSpot';
import { SpotActionContainer } from '@/screens/spot/shared/SpotActionContainer';
import {
  SpotDetailContent,
  type SpotDetailContentHandle,
} from '@/screens/spot/shared/SpotDetailContent/SpotDetailContent';
import { useReviewForm } from '@/screens/spot/shared/useReviewForm';
import { LikeType } from '@/store/enums';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { evaluateSpot } from '@/store/evaluates/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SpotRecord } from '@/store/spots/records';
import { selectSpot } from '@/store/spots/selectors';
import { fetchSpot } from '@/store/spots/thunks';
import { orTell } from '@/store/tell';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const SpotDetailScreen = () => {
  const isCommonStack = !useContext(OnTabBar);
  const { params, contentRef, spot, title, modalData, onPressBack, onCloseModal, moveToTop, ...actions } =
    useInjection(isCommonStack);
  const { spotId, imageIndex } = params;
  return (
    <Page header={<Header title={title} numberOflines={1} onClickBack={onPressBack} />}>
      {!spot && <KnownSpot spotId={spotId} imageIndex={imageIndex} />}
      <SpotDetailContent
        ref={contentRef}
        spotId={spotId}
        isCommonStack={isCommonStack}
        mapPressBehavior={params.mapPressBehavior}
        imageInitialIndex={imageIndex}
        nealySpotsDisabled={!!params.nealySpotsDisabled}
      />
      <SpotActionContainer {...actions} id={spotId} isVisitOpening={!!modalData} style={styles.actions} />
      <VisitedReviewHalfModal data={modalData} onClose={onCloseModal} savedCallback={moveToTop} />
    </Page>
  );
};

const useInjection = (isCommonStack: boolean) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen, params } = useAppRoute<'spot/main'>();
  const { spotId } = params;
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const evaluation = useAppSelector((state) => selectEvaluate(state, spotId));
  const [modalData, setModalData] = useState<VisitedReviewModalData>();
  const openReviewForm = useReviewForm({ spotId, isCommonStack });
  const contentRef = useRef<SpotDetailContentHandle>(null);

  const request = useRef<Promise<SpotRecord | undefined>>(undefined);
  const [oneAtATime] = useOneAtATime();

  useEffect(() => {
    request.current = dispatch(fetchSpot(spotId));
    request.current.then((fetched) => {
      if (!fetched) AlertHelper.show('error', 'データの取得に失敗しました');
    });
  }, [dispatch, spotId]);

  /** The buttons are there before the spot is: a press waits for it, and asks again where that has failed. */
  const withSpot = (act: (spot: SpotRecord) => void) => {
    if (spot) return act(spot);
    void oneAtATime(async () => {
      const arrived = (await request.current) ?? (await dispatch(fetchSpot(spotId)));
      if (arrived && navigation.isFocused()) act(arrived);
    });
  };

  /** Until the last press has been answered, it and not the stored mark is what the user has chosen. */
  const [lastPress, setLastPress] = useState<{ like_type: LikeType }>();
  const evaluate = async (like_type: LikeType) => {
    const stored = evaluation?.like ? LikeType.like : evaluation?.nope && LikeType.bad;
    if ((lastPress?.like_type ?? stored) === like_type) return;
    const press = { like_type };
    setLastPress(press);
    logEvent('evaluate_spot', { screen, spot_id: spotId, like_type, method: 'button' });
    await dispatch(orTell(evaluateSpot(spotId, { like_type })));
    setLastPress((last) => (last === press ? undefined : last));
  };

  return {
    params,
    contentRef,
    spot,
    modalData,
    chosen: lastPress?.like_type,
    title: spot && `${spot.closed ? Translator.t('general.term.closedBadge') : ''}${spot.name}`,
    onPressBack() {
      logEvent('click_item', { screen, name: 'back' });
      navigation.goBack();
    },
    onPressLike: () => evaluate(LikeType.like),
    onPressNope: () => evaluate(LikeType.bad),
    onPressVisited: () =>
      withSpot(({ name, heroImage, region }) => {
        logEvent('onclick_visited', { spot_id: spotId, screen });
        // From the store, since the press may be older than what is known of the visit.
        if (dispatch((_, getState) => selectEvaluate(getState(), spotId))?.visited) return openReviewForm();
        setModalData({ id: spotId, name, heroImage, regionId: region?.id, mypageDisabled: isCommonStack });
      }),
    onCloseModal: () => setModalData(undefined),
    moveToTop: () => contentRef.current?.moveToTop(),
    onPressShare: () =>
      withSpot(({ extId, name, address }) => {
        logEvent('share_on_detail', { screen, spot_id: spotId });
        shareSpot(extId, [name, address]);
      }),
  };
};

const styles = createStyle({
  actions: { position: 'absolute', bottom: 0 },
});
