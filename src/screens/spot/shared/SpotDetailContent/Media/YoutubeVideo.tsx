/*
 * Shows a still picture of a YouTube video with a play button over it, below a header that links
 * to YouTube. Nothing plays here: both presses hand an address to openUrl. The frame's size
 * follows the width of the app, so the styles are computed in a hook.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlayIcon, YoutubeColorIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { openUrl } from '@/utils/openUrl';
import { YOUTUBE, youtubeStillUrl, youtubeVideoUrl } from '@/utils/urls';

type Props = { youtubeId: string; style?: StyleProp<ViewStyle> };

/** A still of the video, which plays outside the app. */
export const YoutubeVideo = ({ youtubeId, style }: Props) => {
  const styles = useStyles();
  // The still is placed absolutely and drawn first, so it fills the frame beneath the play button
  // without pushing it from the centre. Only the button takes the press, not the whole picture.
  // The button shows just an icon, hence its spoken label.
  return (
    <View style={[styles.container, style]}>
      <RowColumn style={styles.header}>
        <Touchable role="link" style={styles.logo} onPress={() => openUrl(YOUTUBE)}>
          <YoutubeColorIcon style={styles.logoIcon} />
          <Text type="Sys/Headline1" color="GREY_900">
            YouTube
          </Text>
        </Touchable>
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('spot.main.withSound')}
        </Text>
      </RowColumn>
      <View style={styles.video}>
        <Picture decorative source={youtubeStillUrl(youtubeId)} contentFit="contain" style={styles.still} />
        <Touchable
          role="link"
          label={Translator.t('a11y.playVideo')}
          onPress={() => openUrl(youtubeVideoUrl(youtubeId))}
        >
          <PlayIcon style={styles.play} />
        </Touchable>
      </View>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  // The Instagram pages take the same 60 off the app's width, so a change here should be matched
  // there. The height is 9/16 of the result: an app 390 wide gives a frame of 330 by 185.625. A
  // still of another shape is fitted whole, with the dark background showing at its edges.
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
