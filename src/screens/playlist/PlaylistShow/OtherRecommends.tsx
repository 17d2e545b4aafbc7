import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { useAnswer } from '@/screens/playlist/PlaylistShow/useAnswer';
import { BookmarkCard } from '@/screens/playlist/shared/BookmarkCard';
import { selectPlaylists, type PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { useCardPresses, WHILE_PUSHING } from '@/screens/playlist/shared/useCardPresses';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changePinned, fetchPlaylistRecommends } from '@/store/playlist/thunks';
import { useAppSize } from '@/theme/useAppSize';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const OtherRecommends = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { playlist } = usePlaylistDetail();
  const { recommends, ...presses } = useInjection();
  const width = (useAppSize().width - 14) / 2;
  if (!playlist?.author || !recommends?.length) return null;
  return (
    <View style={style}>
      <Text role="heading" type="Sys/Headline1" color="GREY_900" style={styles.heading}>
        {Translator.t('matome.alsoRecommended')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {recommends.map((item) => (
          <BookmarkCard key={item.playlistId} item={item} style={{ width }} {...presses} />
        ))}
      </ScrollView>
    </View>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { playlistId: currentId } = useAppRoute<'playlists/show'>().params;
  const ids = useAnswer(() => dispatch(fetchPlaylistRecommends(currentId)));
  const recommends = useAppSelector((state) => ids && selectPlaylists(state, ids));
  const { onPressAuthor } = useCardPresses();
  const [oneAtATime] = useOneAtATime();

  return {
    recommends,
    onPressAuthor,
    onPress: ({ playlistId }: PlaylistCardItem) =>
      oneAtATime(() => {
        logEvent('onclick_playlist_recommend', { prev_playlist_id: currentId, playlist_id: playlistId });
        navigation.push('playlists/show', { playlistId });
        return sleep(WHILE_PUSHING);
      }),
    onPressPin({ playlistId, isPinned }: PlaylistCardItem) {
      logEvent('change_pin', { playlist_id: playlistId, value: !isPinned });
      return dispatch(changePinned(playlistId, !isPinned));
    },
  };
};

const styles = StyleSheet.create({
  heading: { marginBottom: 22, paddingHorizontal: 15 },
  strip: { gap: 8, paddingHorizontal: 15 },
});
