/*
 * Shows a spot's video and, under a heading, its Instagram posts, leaving out either part when
 * there is nothing for it. The video's id comes from the spot record in the store, while the
 * posts' ids come from the detail context.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { InstagramIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { InstagramOembedView } from '@/screens/spot/shared/SpotDetailContent/Media/InstagramOembedView';
import { YoutubeVideo } from '@/screens/spot/shared/SpotDetailContent/Media/YoutubeVideo';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';

/** The spot's video and Instagram posts. */
export const Media = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { spotId, instagramIds } = useSpotDetail();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  // Without a record the posts aren't drawn either, although their ids are already at hand from
  // the context.
  if (!spot) return null;
  // An empty video id is turned into false, as a bare empty string would be rendered outside a
  // Text. The heading depends on the list too, so it doesn't stand alone above no posts.
  return (
    <View style={[styles.container, style]}>
      {!!spot.youtubeId && <YoutubeVideo youtubeId={spot.youtubeId} />}
      {instagramIds.length > 0 && (
        <View style={styles.posts}>
          <RowColumn style={styles.title}>
            <InstagramIcon style={styles.icon} />
            <Text role="heading" type="Sys/Headline1" color="GREY_900">
              Instagram
            </Text>
          </RowColumn>
          {/* By position: a longer list leaves the pages that are open as they are. */}
          {instagramIds.map((id, position) => (
            <InstagramOembedView key={position} id={id} />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * The container's gap of 32 parts the video from the posts as a group, and the inner 16 parts the
 * posts from each other.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { gap: 32 },
    posts: { gap: 16, paddingBottom: 16 },
    title: { gap: 8 },
    icon: { width: 20, height: 20, color: color.GREY_900 },
  });
};
