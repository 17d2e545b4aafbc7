import { View } from 'react-native';
import type { UserEvaluation, UserPageStatus } from '@/api/operations/user';
import { Touchable } from '@/components/buttons/Touchable';
import { useBottomInset } from '@/components/page/useBottomInset';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { checkedItems } from '@/screens/spot/shared/checkItems';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { user: UserPageStatus; evaluate: UserEvaluation; onClick: () => void };

/** The beginning of somebody's review. Of a private one it shows the stars only. */
export const DisplayUserReviewCard = ({ user, evaluate, onClick }: Props) => {
  const styles = useStyles();
  const text = evaluate.publish && evaluate.review_text;
  const items = evaluate.publish ? checkedItems(evaluate) : [];
  return (
    <Touchable disabled={!evaluate.publish} dim={1} style={styles.card} onPress={onClick}>
      <RowColumn style={styles.line}>
        <Avatar source={resizeImagePath(user.user_thumbnail, 200)} size={26} />
        <View style={styles.author}>
          <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1}>
            {user.display_name}
          </Text>
          <StarRating disabled initialValue={evaluate.review_rate ?? 0} maxCount={5} starStyle={styles.star} />
        </View>
        <Text type="Sys/Caption2" color="CORAL_400" textAlign="right" numberOfLines={2} style={styles.items}>
          {items.map((item) => Translator.t(`spot.addReview.${item}`)).join('/')}
        </Text>
      </RowColumn>
      <Text type="Sys/Body3" color={text ? 'GREY_900' : 'GREY_600'} numberOfLines={2}>
        {text || 'レビュー文章はありません'}
      </Text>
    </Touchable>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const bottom = useBottomInset();
  return createStyle({
    card: {
      gap: 10,
      minHeight: 110 + bottom,
      paddingTop: 14,
      paddingBottom: 8 + bottom,
      paddingHorizontal: 16,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      backgroundColor: color.GREY_50,
      boxShadow: '0 -2px 8px rgba(0,0,0,0.15)',
    },
    line: { gap: 8 },
    author: { maxWidth: '45%' },
    star: { width: 14, height: 14, padding: 1 },
    items: { flex: 1 },
  });
};
