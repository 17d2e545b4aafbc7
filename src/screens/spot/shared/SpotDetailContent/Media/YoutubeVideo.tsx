import { Image } from 'expo-image';
import { TouchableOpacity, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { PlayIcon, YoutubeColorIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { YOUTUBE, youtubeStillUrl, youtubeVideoUrl } from '@/utils/urls';

type Props = { youtubeId: string; style?: StyleProp<ViewStyle> };

/** A still of the video, which plays outside the app. */
export const YoutubeVideo = ({ youtubeId, style }: Props) => {
  const styles = useStyles();
  return (
    <View style={[styles.container, style]}>
      <RowColumn style={styles.header}>
        <TouchableOpacity
          accessibilityRole="link"
          activeOpacity={0.7}
          style={styles.logo}
          onPress={() => openUrl(YOUTUBE)}
        >
          <YoutubeColorIcon style={styles.logoIcon} />
          <Text type="Sys/Headline1" color="GREY_900">
            YouTube
          </Text>
        </TouchableOpacity>
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('spot.main.withSound')}
        </Text>
      </RowColumn>
      <View style={styles.video}>
        <Image source={youtubeStillUrl(youtubeId)} contentFit="contain" style={styles.still} />
        <TouchableOpacity
          accessibilityRole="link"
          aria-label={Translator.t('a11y.playVideo')}
          activeOpacity={0.7}
          onPress={() => openUrl(youtubeVideoUrl(youtubeId))}
        >
          <PlayIcon style={styles.play} />
        </TouchableOpacity>
      </View>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useWindowDimensions();
  const videoWidth = width - 60;
  return createStyle({
    container: { gap: 12 },
    header: { gap: 8 },
    logo: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    logoIcon: { width: 24, height: 24, color: '#FF0000' },
    video: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: videoWidth,
      height: videoWidth * 0.5625,
      backgroundColor: color.BLACK1,
    },
    still: { position: 'absolute', width: '100%', height: '100%' },
    play: { width: 56, height: 56, color: color.GREY_50 },
  });
};
