import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import { openUrl } from '@/utils/openUrl';
import { youtubeStillUrl, youtubeVideoUrl } from '@/utils/urls';

/** Stills of the playlist's videos, which play outside the app. */
export const YoutubeView = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const videos = usePlaylistDetail().playlist?.youtube_videos;
  const width = useAppSize().width - 124;
  if (!videos?.length) return null;
  return (
    <View style={[styles.videos, style]}>
      {videos.map(({ youtube_id: id }, index) => (
        <View key={index} style={styles.card}>
          <Picture decorative source={youtubeStillUrl(id)} contentFit="contain" style={[styles.still, { width }]} />
          <Touchable
            role="link"
            label={Translator.t('a11y.playVideo')}
            dim={1}
            onPress={() => openUrl(youtubeVideoUrl(id))}
          >
            <Picture
              decorative
              source={require('@/assets/images/youtube.svg')}
              contentFit="contain"
              style={styles.play}
            />
          </Touchable>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  videos: { gap: 16 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 166,
    borderRadius: 12,
    backgroundColor: Color.GREY_900,
  },
  still: { position: 'absolute', height: '100%', backgroundColor: Color.GREY_200 },
  play: { width: 65, height: 50 },
});
