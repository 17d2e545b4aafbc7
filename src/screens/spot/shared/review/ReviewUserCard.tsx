import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { StarRating } from '@/components/StarRating';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { userThumbnail?: string | null; userName: string; reviewRate: number };

/** Who wrote a review, and the stars they gave. */
export const ReviewUserCard = ({ userThumbnail, userName, reviewRate }: Props) => {
  const styles = useStyles();
  return (
    <RowColumn style={styles.container}>
      <Picture decorative source={resizeImagePath(userThumbnail, 100)} style={styles.avatar} />
      <View style={styles.texts}>
        <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
          {userName}
        </Text>
        <StarRating disabled initialValue={reviewRate} maxCount={5} starStyle={styles.star} />
      </View>
    </RowColumn>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { flex: 1, gap: 8 },
    avatar: { width: 32, height: 32, borderRadius: 16, backgroundColor: color.GREY_200 },
    texts: { flex: 1 },
    star: { width: 14, height: 14, padding: 1 },
  });
};
