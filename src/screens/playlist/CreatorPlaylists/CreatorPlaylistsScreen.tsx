import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { CreatorOverview } from '@/screens/playlist/CreatorPlaylists/CreatorOverview';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { WHILE_PUSHING } from '@/screens/playlist/shared/useCardPresses';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchInfluencer } from '@/store/influencers/thunks';
import { initialState } from '@/store/paginatedList';
import { playlistLists, setCreator } from '@/store/playlists/slice';
import { fetchPlaylists } from '@/store/playlists/thunks';
import { Color } from '@/theme/colors';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const CreatorPlaylistsScreen = () => {
  const { userId } = useAppRoute<'influencers/show'>().params;
  return (
    <Page header={<BasicHeader />} style={styles.ground}>
      <CreatorPlaylistsList key={userId} userId={userId} />
    </Page>
  );
};

const CreatorPlaylistsList = ({ userId }: { userId: number }) => {
  const { creator, onPress, ...list } = useInjection(userId);
  return (
    <PlaylistGrid
      {...list}
      card={{ onPress }}
      header={creator && <CreatorOverview creator={creator} />}
      refreshable={false}
    />
  );
};

const EMPTY = initialState();

const useInjection = (userId: number) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [oneAtATime] = useOneAtATime();
  const creator = useAppSelector(({ entities }) => entities.influencers[userId]);
  // All creator pages share one list: it is this page's only while it names this creator.
  const own = useAppSelector(({ playlists: { influencerShow } }) =>
    influencerShow.userId === userId ? influencerShow : undefined,
  );
  const list = own ?? EMPTY;

  useEffect(() => {
    logEvent('creator_playlists', { user_id: userId });
  }, [userId]);

  const paging = usePaging({
    list,
    load(page) {
      if (page === 1) {
        dispatch(playlistLists.influencerShow.actions.clearRecords());
        dispatch(setCreator(userId));
        void dispatch(fetchInfluencer(userId));
      }
      return dispatch(fetchPlaylists.influencerShow(page, userId));
    },
  });

  const isTaken = isFocused && !own && !paging.loading;
  const reload = useEffectEvent(paging.reload);
  useEffect(() => {
    if (isTaken) void reload();
  }, [isTaken]);

  return {
    creator,
    paging,
    ids: list.recordIds,
    onPress: ({ playlistId }: PlaylistCardItem) =>
      oneAtATime(() => {
        navigation.push('playlists/show', { playlistId });
        return sleep(WHILE_PUSHING);
      }),
  };
};

const styles = StyleSheet.create({ ground: { backgroundColor: Color.GREY_100 } });
