import { ScrollView } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { CheckItems } from '@/screens/spot/shared/review/CheckItems';
import { ReportButton } from '@/screens/spot/shared/review/ReviewCard';
import { ReviewPhotos } from '@/screens/spot/shared/review/ReviewPhotos';
import { ReviewUserCard } from '@/screens/spot/shared/review/ReviewUserCard';
import { useSpotReviewReport } from '@/screens/spot/shared/useSpotReviewReport';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { dateFormat } from '@/utils/dates';

/** What somebody else wrote of a place that users added from an Instagram post. */
export const ReadOnlyReview = () => {
  const { width } = useAppSize();
  const reportReview = useSpotReviewReport();
  const { friend, igspot, evaluate } = useAppRoute<'igspot/readonly-review'>().params;
  const [visitedDate] = /^\d{4}\/\d{1,2}\/\d{2}/.exec(evaluate.visited_date ?? '') ?? [];
  return (
    <Page header={<BasicHeader title={igspot.name} />}>
      {evaluate.publish && (
        <ScrollView contentContainerStyle={styles.body}>
          <RowColumn style={styles.profile}>
            <ReviewUserCard
              userThumbnail={friend.user_thumbnail}
              userName={friend.display_name}
              reviewRate={evaluate.review_rate ?? 0}
            />
            <ReportButton onPress={() => reportReview(evaluate.id)} />
          </RowColumn>
          <CheckItems review={evaluate} />
          {!!evaluate.review_text && (
            <Text type="Sys/Body3" color="GREY_900">
              {evaluate.review_text}
            </Text>
          )}
          <ReviewPhotos
            spotId={igspot.id}
            images={(evaluate.spot_evaluate_images ?? []).map(({ url }) => url)}
            side={(width - 52) / 5}
            onOpen={() => logEvent('click_show_review_image')}
          />
          {!!visitedDate && (
            <Text type="Sys/Caption" color="GREY_700">
              訪れた日 {dateFormat(Translator.locale, visitedDate, 'yyyy/mm/dd')}
            </Text>
          )}
        </ScrollView>
      )}
    </Page>
  );
};

const styles = createStyle({
  body: { gap: 12, padding: 16 },
  profile: { gap: 8 },
});
