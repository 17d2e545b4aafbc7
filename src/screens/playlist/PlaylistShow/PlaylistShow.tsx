import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from '@/api/client';
import { listOf } from '@/api/replies';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { ListNotice } from '@/components/lists/PagedList';
import { useLocalList } from '@/components/lists/useLocalList';
import { usePaging } from '@/components/lists/usePaging';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { HeaderInfo } from '@/screens/playlist/PlaylistShow/HeaderInfo';
import { PlaylistImageCarousel } from '@/screens/playlist/PlaylistShow/media/PlaylistImageCarousel';
import { TiktokView } from '@/screens/playlist/PlaylistShow/media/TiktokView';
import { YoutubeView } from '@/screens/playlist/PlaylistShow/media/YoutubeView';
import { OtherRecommends } from '@/screens/playlist/PlaylistShow/OtherRecommends';
import { PlaylistDetailProvider } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { PlaylistMapPreview } from '@/screens/playlist/PlaylistShow/PlaylistMapPreview';
import { PlaylistOverviewSection } from '@/screens/playlist/PlaylistShow/PlaylistOverviewSection';
import { SIDE, SpotGallery } from '@/screens/playlist/PlaylistShow/SpotGallery';
import { useAnswer } from '@/screens/playlist/PlaylistShow/useAnswer';
import { YoutubeLinkButton } from '@/screens/playlist/PlaylistShow/YoutubeLinkButton';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPlaylist } from '@/store/playlist/selectors';
import { fetchPlaylist, fetchPlaylistItems, getPlaylistToView } from '@/store/playlist/thunks';
import { Color } from '@/theme/colors';

export const PlaylistShow = () => {
  const { playlistId } = useAppRoute<'playlists/show'>().params;
  const [attempt, setAttempt] = useState(0);
  return (
    <Page header={<BasicHeader />} style={styles.ground}>
      {/* By key: for another playlist every section starts afresh, and no late answer reaches it. */}
      <Content key={`${playlistId} ${attempt}`} playlistId={playlistId} onRetry={() => setAttempt(attempt + 1)} />
    </Page>
  );
};

const Content = ({ playlistId, onRetry }: { playlistId: number; onRetry: () => void }) => {
  const { detail, isAnswered, paging, tiktokItems } = useInjection(playlistId);
  const { playlist } = detail;
  return (
    <PlaylistDetailProvider value={detail}>
      <SpotGallery
        paging={paging}
        header={
          <>
            <View style={styles.top}>
              {!playlist && <ListNotice failed={isAnswered} onRetry={onRetry} />}
              <HeaderInfo />
              <PlaylistMapPreview />
              <PlaylistOverviewSection />
            </View>
            <View style={styles.media}>
              <YoutubeView style={styles.videos} />
              <TiktokView items={tiktokItems} style={styles.shortVideos} />
              {playlist && <PlaylistImageCarousel items={playlist.playlist_images} style={styles.videos} />}
            </View>
          </>
        }
        footer={
          <>
            <YoutubeLinkButton style={styles.button} />
            <OtherRecommends style={styles.recommends} />
          </>
        }
      />
    </PlaylistDetailProvider>
  );
};

const useInjection = (playlistId: number) => {
  const dispatch = useAppDispatch();
  const playlist = useAppSelector((state) => selectPlaylist(state, playlistId));
  const itemsCount = useAnswer(() => dispatch(fetchPlaylist(playlistId)));
  const spots = useLocalList(
    (page) => dispatch(fetchPlaylistItems(playlistId, page)),
    ({ key }) => key,
  );
  const paging = usePaging(spots);
  const tiktokItems = useAnswer(async () =>
    listOf((await create().Playlist.fetchTiktokOembeds(playlistId)).data.items),
  );

  useEffect(() => {
    void dispatch(getPlaylistToView(playlistId)).then(() => logEvent('show_playlist', { playlist_id: playlistId }));
  }, [dispatch, playlistId]);

  const { items, hasNext } = spots.list;
  return {
    detail: { playlist, items, hasNext, itemsCount: itemsCount ?? 0 },
    isAnswered: itemsCount !== undefined,
    paging,
    tiktokItems,
  };
};

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.GREY_100 },
  top: { backgroundColor: Color.GREY_50 },
  media: { paddingTop: 24, paddingHorizontal: SIDE },
  videos: { marginBottom: 37 },
  shortVideos: { marginBottom: 32 },
  button: { alignSelf: 'center', marginTop: 52, marginBottom: 48, marginHorizontal: SIDE },
  recommends: { marginBottom: 40 },
});
