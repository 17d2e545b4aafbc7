/*
 * Puts the writer's picture beside their name and the stars, which are disabled and so only show
 * the rating.
 */
import { View } from 'react-native';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { userThumbnail?: string | null; userName: string; reviewRate: number };

/** Who wrote a review, and the stars they gave. */
export const ReviewUserCard = ({ userThumbnail, userName, reviewRate }: Props) => (
  <RowColumn style={styles.container}>
    <Avatar source={resizeImagePath(userThumbnail, 100)} size={32} />
    <View style={styles.texts}>
      <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
        {userName}
      </Text>
      <StarRating disabled initialValue={reviewRate} maxCount={5} starStyle={styles.star} />
    </View>
  </RowColumn>
);

/**
 * Both flex values let the name take the width that is left in its row. A long name is then cut to
 * one line and does not push out the button beside it.
 */
const styles = createStyle({
  container: { flex: 1, gap: 8 },
  texts: { flex: 1 },
  star: { width: 14, height: 14, padding: 1 },
});
