import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { GoogleMapIcon, LikePrimaryIcon, NopeFillIcon, StarIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { VisitedRegionBadge } from '@/components/visitedBadge/VisitedRegionBadge';
import { marksOf, type SpotResultCardItem } from '@/screens/search/shared/spotResultCardItem';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import type { Coordinates } from '@/utils/coordinates';
import { getDisplayDistance } from '@/utils/distance';
import { DUMMY_IMAGE } from '@/utils/images';

type Props = {
  item: SpotResultCardItem;
  /** Where the distance is measured from. */
  currentPosition?: Coordinates | null;
  /** For a list from which one is chosen. The parent draws the frame, by `style`. */
  selected?: boolean;
  onPress: (item: SpotResultCardItem) => void;
  style?: StyleProp<ViewStyle>;
};

/** A spot with the user's own mark on it. Two fit a row that has 16 points at its sides. */
export const EvalCard = ({ item, currentPosition, selected, onPress, style }: Props) => {
  const styles = useStyles();
  // The search's reply knows nothing of what the user has chosen since.
  const evaluation = useAppSelector((state) => selectEvaluate(state, item.id));
  const place = [getDisplayDistance(currentPosition, item), item.stationName || item.areaName];
  return (
    <Touchable testID="spot-result" selected={selected} style={[styles.card, style]} onPress={() => onPress(item)}>
      <MarkedPicture item={evaluation ? { ...item, ...marksOf(evaluation) } : item} />
      <View style={styles.texts}>
        <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1}>
          {joined([item.regionName, item.name])}
        </Text>
        <Text color="GREY_700" numberOfLines={1} style={styles.place}>
          {joined(place)}
        </Text>
      </View>
    </Touchable>
  );
};

type Marked = Pick<SpotResultCardItem, 'id' | 'thumbnail' | 'gmRating'> &
  Partial<Pick<SpotResultCardItem, 'evaluateType' | 'reviewRate' | 'regionId'>>;

/** The card's picture, with the spot's rating and the user's mark. */
export const MarkedPicture = ({ item }: { item: Marked }) => {
  const styles = useStyles();
  const { evaluateType } = item;
  return (
    <View>
      <Picture decorative source={item.thumbnail || DUMMY_IMAGE} recyclingKey={`${item.id}`} style={styles.picture} />
      {evaluateType === 'visited' && <VisitedRegionBadge regionId={item.regionId} style={styles.badge} />}
      <RowColumn style={styles.marks}>
        <RowColumn style={styles.mark}>
          <GoogleMapIcon style={styles.rating} />
          <Text type="Sys/Caption2-Emphasis" color="GREY_900">
            {item.gmRating ? item.gmRating.toFixed(1) : '--'}
          </Text>
        </RowColumn>
        {evaluateType && (
          <RowColumn testID={`mark-${evaluateType}`} style={styles.mark}>
            {evaluateType === 'like' && <LikePrimaryIcon style={styles.like} />}
            {evaluateType === 'nope' && <NopeFillIcon style={styles.nope} />}
            {evaluateType === 'visited' && (
              <>
                <StarIcon style={styles.star} />
                <Text type="Sys/Caption2-Emphasis" color="GREY_900">
                  {item.reviewRate ?? 1}
                </Text>
              </>
            )}
          </RowColumn>
        )}
      </RowColumn>
    </View>
  );
};

const joined = (parts: (string | undefined)[]) => parts.filter(Boolean).join('/');

const useStyles = () => {
  const { color, radius } = useTheme();
  const width = (useAppSize().width - 43) / 2;
  return createStyle({
    card: { width, borderRadius: radius.xsmall, backgroundColor: color.GREY_100 },
    picture: {
      width: '100%',
      height: (width * 120) / 164,
      borderTopLeftRadius: radius.xsmall,
      borderTopRightRadius: radius.xsmall,
      backgroundColor: color.GREY_200,
    },
    badge: { position: 'absolute', right: -3, bottom: -3, width: 56, height: 56, opacity: 0.75 },
    marks: { position: 'absolute', left: 6, bottom: 6, gap: 6 },
    mark: { gap: 3, minHeight: 20, paddingHorizontal: 6, borderRadius: 10, backgroundColor: color.GREY_50_80 },
    rating: { width: 11, color: color.GREY_800 },
    star: { width: 12, color: color.NAPLES_YELLOW_500 },
    like: { width: 14, color: color.CORAL_400 },
    nope: { width: 14, color: color.ORIENTAL_BLUE_400 },
    texts: { gap: 2, padding: 8 },
    place: { minHeight: 14, fontSize: 10, lineHeight: 14 },
  });
};
