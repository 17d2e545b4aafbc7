import { StyleSheet } from 'react-native';
import { Page } from '@/components/page/Page';
import { MatomeListHeader } from '@/screens/playlist/Playlists/MatomeListHeader';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { useCardPresses } from '@/screens/playlist/shared/useCardPresses';
import { usePlaylistList } from '@/screens/playlist/usePlaylistList';
import { MatomeSuggestButtons } from '@/screens/search/shared/MatomeSuggestButtons';
import { Color } from '@/theme/colors';

/** All playlists, under the ways to search them. */
export const Playlists = () => (
  <Page header={<MatomeListHeader />} style={styles.ground}>
    <PlaylistGrid
      {...usePlaylistList('main')}
      card={useCardPresses()}
      header={<MatomeSuggestButtons style={styles.band} />}
    />
  </Page>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.GREY_100 },
  band: { marginBottom: 8, paddingTop: 8, paddingBottom: 16, backgroundColor: Color.GREY_50 },
});
