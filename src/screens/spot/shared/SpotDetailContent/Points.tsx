import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckCircleIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';

/** What speaks for the spot. */
export const Points = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { spotId } = useSpotDetail();
  const tags = useAppSelector((state) => selectSpot(state, spotId)?.tags);
  if (!tags?.length) return null;
  return (
    <View style={[styles.container, style]}>
      {tags.map((tag, index) => (
        <View key={index} style={styles.row}>
          <CheckCircleIcon style={styles.bullet} />
          <Text type="Sys/Body3" color="GREY_900" style={styles.tag}>
            {tag}
          </Text>
        </View>
      ))}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { gap: 8 },
    row: { flexDirection: 'row', gap: 8 },
    bullet: { width: 16, height: 16, marginTop: 2, color: color.CORAL_200 },
    tag: { flex: 1 },
  });
};
