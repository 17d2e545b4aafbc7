/*
 * Draws a row of equal square pictures from the start of a user's thumbnails, or nothing if there
 * are too few.
 */
import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { createStyle, useTheme } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

/**
 * Both the least and the most: 3 thumbnails draw nothing, and of 6 the first 4 are shown.
 */
const PICTURES = 4;

/** Some of a user's spots, if there are enough to fill the card's width. */
export const SpotStrip = ({ spotThumbnails }: { spotThumbnails: string[] }) => {
  const styles = useStyles();
  if (spotThumbnails.length < PICTURES) return null;
  // An address that yields no path gets the dummy image, so the row keeps its four squares.
  return (
    <View style={styles.strip}>
      {spotThumbnails.slice(0, PICTURES).map((address, index) => (
        <Picture key={index} decorative source={resizeImagePath(address, 200) || DUMMY_IMAGE} style={styles.picture} />
      ))}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    strip: { flexDirection: 'row', gap: 8 },
    picture: { flex: 1, aspectRatio: 1, borderRadius: 6, backgroundColor: color.GREY_100 },
  });
};
