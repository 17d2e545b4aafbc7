/*
 * Draws a sideways strip of playlist covers above the search results; a press logs the click and
 * opens that playlist.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { PlaylistRecord } from '@/api/operations/playlist';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Picture } from '@/components/pictures/Picture';
import { Color } from '@/theme/colors';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

const SIDE = 80;
/**
 * Comes to 96, the cover of 80 plus 16 of room. ResultList compares its scroll offset with this
 * number, so the strip must really be this high or the bar will jump when it is pinned.
 */
export const STRIP_HEIGHT = SIDE + 16;

/** The playlists of the place searched, as a strip of their covers. */
export const SearchPlaylistSuggest = ({ playlists }: { playlists: PlaylistRecord[] }) => {
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  // Stands below the hooks, which must run in the same order on each render. ResultList pins its
  // bar on the same condition.
  if (playlists.length === 0) return null;

  const onPressItem = (playlistId: number) => {
    logClick('playlist_card', { playlist_id: playlistId });
    navigation.navigate('playlists/show', { playlistId });
  };
  // A cover whose resized path comes out empty falls back to DUMMY_IMAGE.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {playlists.map(({ id, title, hero_image }) => (
        <Touchable key={id} label={title} onPress={() => onPressItem(id)}>
          <Picture decorative source={resizeImagePath(hero_image, 200) || DUMMY_IMAGE} style={styles.cover} />
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { alignItems: 'center', gap: 4, height: STRIP_HEIGHT, paddingHorizontal: 16 },
  cover: { width: SIDE, height: SIDE, borderRadius: 8, backgroundColor: Color.GREY_200 },
});
