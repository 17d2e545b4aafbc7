/*
 * Shows the user's playlists as a paged grid. The IDs come from the store, `usePaging` gets the
 * list, the reload counter and a loader, and the grid works with what it returns.
 */
import { View } from 'react-native';
import { EmptyWithPicture } from '@/components/lists/emptyViews';
import { usePaging } from '@/components/lists/usePaging';
import type { TabProps } from '@/screens/mypilvo/parts/tabs';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { useCardPresses } from '@/screens/playlist/shared/useCardPresses';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPlaylists } from '@/store/playlists/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

const picture = { source: require('@/assets/images/empty_playlist.svg'), width: 155, height: 194 };

/**
 * Until `enabled` is true, the grid gets neither IDs nor an empty view, so a tab still asleep does
 * not claim that there are no playlists.
 */
export const PlaylistTab = ({ enabled, ready, refObj, reloadOn }: TabProps & { reloadOn: number }) => {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ playlists }) => playlists.mypilvo);
  // The loader returns what the dispatch gives, so `usePaging` can follow the fetch; a body in
  // braces without `return` would lose that.
  const paging = usePaging({ list, reloadOn, load: (page, last) => dispatch(fetchPlaylists.mypilvo(page, last)) });
  const presses = useCardPresses({ tab: 'playlist' });
  return (
    <View testID="mypilvo playlist" style={styles.page}>
      <PlaylistGrid
        ref={refObj}
        paging={paging}
        ids={enabled ? list.recordIds : []}
        card={{ ready, ...presses }}
        header={<View style={styles.head} />}
        empty={
          enabled && (
            <EmptyWithPicture style={{ marginTop: 32 }} title="mypilvo.matomeTab.emptyTitle" picture={picture} />
          )
        }
      />
    </View>
  );
};

const styles = createStyle({ page: { flex: 1, backgroundColor: Color.GREY_100 }, head: { height: 12 } });
