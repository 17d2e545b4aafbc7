import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { create } from '@/api/client';
import type { SpotReviewItem } from '@/api/operations/spot';
import { itemsOf } from '@/api/replies';
import { useOnceInView } from '@/components/navigation/useOnceInView';
import { useBottomInset } from '@/components/page/useBottomInset';
import { Banner } from '@/screens/spot/shared/SpotDetailContent/Banner';
import { CopyableId } from '@/screens/spot/shared/SpotDetailContent/CopyableId';
import { DetailProvider, type SpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { Details } from '@/screens/spot/shared/SpotDetailContent/Details/Details';
import { Media } from '@/screens/spot/shared/SpotDetailContent/Media/Media';
import { Memo } from '@/screens/spot/shared/SpotDetailContent/Memo';
import { NavButtons } from '@/screens/spot/shared/SpotDetailContent/NavButtons';
import { NealySpots } from '@/screens/spot/shared/SpotDetailContent/NealySpots';
import { NoPhotos } from '@/screens/spot/shared/SpotDetailContent/NoPhotos';
import { Overview } from '@/screens/spot/shared/SpotDetailContent/Overview';
import { Points } from '@/screens/spot/shared/SpotDetailContent/Points';
import { Review } from '@/screens/spot/shared/SpotDetailContent/Review';
import { SpotImages } from '@/screens/spot/shared/SpotDetailContent/SpotImages/SpotImages';
import { VisitedReview } from '@/screens/spot/shared/SpotDetailContent/VisitedReview';
import { getEvaluate } from '@/store/evaluates/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { checkReview, checkReviewPhoto } from '@/store/spots/records';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';

export type SpotDetailContentHandle = { moveToTop: () => void };

type Props = Pick<SpotDetail, 'spotId' | 'isCommonStack' | 'mapPressBehavior'> &
  Partial<Pick<SpotDetail, 'imageInitialIndex' | 'nealySpotsDisabled'>> & {
    ref?: Ref<SpotDetailContentHandle>;
    /** Scrolls with the spot as one page, and is there before the spot has loaded. */
    above?: ReactNode;
    /** Styles the spot's own part, without `above`. */
    style?: StyleProp<ViewStyle>;
  };

/** All about one spot, without the header and buttons of its page. Another spot starts with nothing of the last one. */
export const SpotDetailContent = (props: Props) => <Content key={props.spotId} {...props} />;

const Content = ({ ref, above, style, imageInitialIndex = 0, nealySpotsDisabled = false, ...props }: Props) => {
  const { spotId, isCommonStack, mapPressBehavior } = props;
  const { spot, instagramIds, scrollRef, reviews, reviewImages, onEndReach, moveToTop } = useInjection(spotId);
  const bottom = useBottomInset();
  useImperativeHandle(ref, () => ({ moveToTop }));

  const onScroll = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) => {
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - 100) onEndReach();
  };

  if (!spot && !above) return null;
  return (
    <DetailProvider
      value={{
        spotId,
        instagramIds,
        isCommonStack,
        mapPressBehavior,
        imageInitialIndex,
        nealySpotsDisabled,
        reviewImages,
        moveToTop,
      }}
    >
      <ScrollView
        ref={scrollRef}
        showsVerticalScrollIndicator={false}
        // Also for the message sheet, whose buttons would else only close the keyboard: to React it stands in here.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      >
        {above}
        {spot && (
          <View style={[styles.page, style]}>
            {spot.closed ? <Banner /> : <VisitedReview style={styles.visitedReview} />}
            <SpotImages NoPhotos={<NoPhotos isCommonStack={isCommonStack} closed={spot.closed} />} />
            <View style={styles.sections}>
              <Overview spot={spot} />
              <Points style={styles.points} />
              <NavButtons style={styles.section} />
              <Details style={styles.section} />
              <Memo style={styles.section} />
            </View>
            <NealySpots style={styles.section} />
            <View style={styles.margins}>
              <Review reviews={reviews} isClosed={spot.closed} style={styles.section} />
              <CopyableId style={styles.section} />
              <Media style={styles.section} />
            </View>
          </View>
        )}
      </ScrollView>
    </DetailProvider>
  );
};

const POSTS_PAUSE = 2000;

const useInjection = (spotId: number) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const onceInView = useOnceInView();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const scrollRef = useRef<ScrollViewInstance>(null);
  const [reviews, setReviews] = useState<SpotReviewItem[]>([]);
  const [reviewImages, setReviewImages] = useState<SpotDetail['reviewImages']>([]);
  const [instagramIds, setInstagramIds] = useState<string[]>([]);
  const posts = useRef({ shown: 1, grownAt: 0 });

  useEffect(() => {
    dispatch(getEvaluate(spotId));
    // As a thunk: a failure after the logout isn't told to the next user.
    dispatch(() => create().Spot.getSpotReviews(spotId, 1, 6))
      .then(({ data }) => setReviews(itemsOf(data.items, checkReview)))
      .catch(() => AlertHelper.show('error', 'データの取得に失敗しました'));
  }, [dispatch, spotId]);

  useEffect(() => {
    // A review written on another screen brings its photos along.
    if (!isFocused) return;
    create()
      .Spot.fetchSpotReviewImages(spotId, 1)
      .then(({ data }) => setReviewImages(itemsOf(data.items, checkReviewPhoto)))
      .catch(() => {});
  }, [isFocused, spotId]);

  useEffect(() => setInstagramIds(spot?.instagramImageIds.slice(0, 1) ?? []), [spot]);

  return {
    spot,
    instagramIds,
    scrollRef,
    reviews,
    reviewImages,
    /** Each post is a web page of its own, so they come one by one. */
    onEndReach() {
      const now = Date.now();
      if (!spot || now - posts.current.grownAt < POSTS_PAUSE) return;
      posts.current = { shown: posts.current.shown + 1, grownAt: now };
      setInstagramIds(spot.instagramImageIds.slice(0, posts.current.shown));
    },
    moveToTop: () => onceInView(() => scrollRef.current?.scrollTo({ y: 0 })),
  };
};

const styles = createStyle({
  page: { paddingBottom: 80 },
  sections: { marginTop: 20, marginHorizontal: 20 },
  margins: { marginHorizontal: 20 },
  visitedReview: { margin: 16 },
  points: { marginTop: 24 },
  section: { marginTop: 32 },
});
