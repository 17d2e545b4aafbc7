import { create } from '@/api/client';
import type { SpotReviewItem } from '@/api/operations/spot';
import { itemsOf } from '@/api/replies';
import { Header } from '@/components/headers/Header';
import { PagedList } from '@/components/lists/PagedList';
import { useLocalList } from '@/components/lists/useLocalList';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { convertReviewCardItem, ReviewCard, type ReviewCardItem } from '@/screens/spot/shared/review/ReviewCard';
import { useSpotReviewReport } from '@/screens/spot/shared/useSpotReviewReport';
import { useAppSelector } from '@/store/hooks';
import { checkReview } from '@/store/spots/records';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { AlertHelper } from '@/utils/AlertHelper';

const PER_PAGE = 30;

const keyOf = ({ id }: SpotReviewItem) => id;

/** All reviews of a spot. Another spot starts with none of the last one's. */
export const Reviews = () => {
  const { spotId } = useAppRoute<'spot/reviews'>().params;
  return <SpotReviews key={spotId} spotId={spotId} />;
};

const SpotReviews = ({ spotId }: { spotId: number }) => {
  const { width } = useAppSize();
  const { spot, reviews, paging, onPressEditUserReview } = useInjection(spotId);
  return (
    <Page safe="both" header={<Header numberOflines={2} title={spot?.name} />}>
      <PagedList
        paging={paging}
        items={reviews}
        keyOf={keyOf}
        inset={15}
        refreshable={false}
        renderItem={(item) => (
          <ReviewCard
            item={convertReviewCardItem(item)}
            photoSide={(width - 52) / 5}
            style={styles.card}
            onPressEdit={onPressEditUserReview}
          />
        )}
      />
    </Page>
  );
};

const useInjection = (spotId: number) => {
  const navigation = useAppNavigation();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const userId = useAppSelector((state) => state.user.user.id);
  const reportReview = useSpotReviewReport();
  const { list, load } = useLocalList(async (page) => {
    const { items, meta } = (await create().Spot.getSpotReviews(spotId, page, PER_PAGE)).data;
    return { records: itemsOf(items, checkReview), nextPage: meta?.next_page };
  }, keyOf);
  const paging = usePaging({ list, load, onFailure: () => AlertHelper.show('error', 'データの取得に失敗しました') });

  return {
    spot,
    reviews: list.items,
    paging,
    onPressEditUserReview(item: ReviewCardItem) {
      if (item.userId === userId) navigation.navigate('common', { screen: 'spot/review', params: { spotId } });
      else reportReview(item.id);
    },
  };
};

const styles = createStyle({
  card: { paddingVertical: 22 },
});
