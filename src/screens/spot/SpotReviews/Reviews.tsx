import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { create } from '@/api/client';
import type { SpotReviewItem } from '@/api/operations/spot';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { convertReviewCardItem, ReviewCard, type ReviewCardItem } from '@/screens/spot/shared/review/ReviewCard';
import { useSpotReviewReport } from '@/screens/spot/shared/review/useSpotReviewReport';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

const PER_PAGE = 30;

/** All reviews of a spot. Another spot starts with none of the last one's. */
export const Reviews = () => {
  const { spotId } = useAppRoute<'spot/reviews'>().params;
  return <SpotReviews key={spotId} spotId={spotId} />;
};

const SpotReviews = ({ spotId }: { spotId: number }) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { spot, reviews, onPressEditUserReview, onEndReached } = useInjection(spotId);
  return (
    <View style={styles.page}>
      <BasicHeader safeTop title={spot?.name} />
      <FlashList
        data={reviews}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        onEndReachedThreshold={0.4}
        onEndReached={onEndReached}
        renderItem={({ item }) => (
          <ReviewCard
            item={convertReviewCardItem(item)}
            photoSide={(width - 52) / 5}
            style={styles.card}
            onPressEdit={onPressEditUserReview}
          />
        )}
      />
    </View>
  );
};

const useInjection = (spotId: number) => {
  const navigation = useAppNavigation();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const userId = useAppSelector((state) => state.user.user.id);
  const reportReview = useSpotReviewReport();
  const [{ reviews, page, hasNext }, setLoaded] = useState({
    reviews: [] as SpotReviewItem[],
    page: 1,
    hasNext: false,
  });
  const [oneAtATime] = useOneAtATime();

  const load = (wanted: number) =>
    oneAtATime(async () => {
      try {
        const { items, meta } = (await create().Spot.getSpotReviews(spotId, wanted, PER_PAGE)).data;
        setLoaded({
          reviews: wanted === 1 ? items : [...reviews, ...items],
          page: wanted,
          hasNext: !!meta.next_page,
        });
      } catch {
        AlertHelper.show('error', 'データの取得に失敗しました');
      }
    });
  const loadFirst = useEffectEvent(() => load(1));
  useEffect(() => void loadFirst(), []);

  return {
    spot,
    reviews,
    onEndReached() {
      if (hasNext) load(page + 1);
    },
    onPressEditUserReview(item: ReviewCardItem) {
      if (item.userId === userId) navigation.navigate('common', { screen: 'spot/review', params: { spotId } });
      else reportReview(item.id);
    },
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_50 },
    list: { paddingHorizontal: 15 },
    card: { paddingVertical: 22 },
  });
};
