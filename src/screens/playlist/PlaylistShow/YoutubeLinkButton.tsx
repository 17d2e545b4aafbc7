import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PencilIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { setting } from '@/platform/config';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { Color } from '@/theme/colors';
import { openUrl } from '@/utils/openUrl';
import { youtubeChannelUrl } from '@/utils/urls';

/** For an author with several flags, the first row that fits counts. */
const channels = [
  { flag: 'is_pirel', name: 'ピレル', target: 'pirel', id: 'CHANNEL_ID_PIREL' },
  { flag: 'is_tobisu', name: 'TOBISU LIFE', target: 'tobisu', id: 'CHANNEL_ID_TOBISU_LIFE' },
  { flag: 'is_mokuri_vlog', name: 'mokuri vlog', target: 'mokuriVlog', id: 'CHANNEL_ID_MOKURI_VLOG' },
  { flag: 'is_sovanti', name: 'ソヴァンティチャンネル', target: 'sovanti', id: 'CHANNEL_ID_SOVANTI_CHANNEL' },
] as const;

/** After the last spot: to a featured creator's channel, else to the form that asks for a change. */
export const YoutubeLinkButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useAppNavigation();
  const { playlist, hasNext } = usePlaylistDetail();
  if (!playlist || hasNext) return null;
  const channel = channels.find(({ flag }) => playlist.author?.[flag]);

  const onPress = () => {
    if (!channel) return navigation.navigate('playlists/fix', { playlist });
    logEvent('show_other_videos', { target: channel.target });
    openUrl(youtubeChannelUrl(setting(channel.id)));
  };

  return (
    <Touchable dim={0.6} style={[styles.button, style]} onPress={onPress}>
      {channel ? (
        <Picture decorative source={require('@/assets/images/youtube.svg')} contentFit="contain" style={styles.logo} />
      ) : (
        <PencilIcon style={styles.pencil} />
      )}
      <Text type="Sys/Headline3" color="GREY_900" style={styles.label}>
        {channel
          ? Translator.t('matome.watchMoreVideos', { channel_name: channel.name })
          : Translator.t('matome.addOrModifySpots')}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '92%',
    minHeight: 40,
    paddingHorizontal: 32,
    borderRadius: 20,
    backgroundColor: Color.GREY_50,
  },
  logo: { width: 20, height: 20 },
  pencil: { color: Color.GREY_700 },
  label: { flexShrink: 1 },
});
