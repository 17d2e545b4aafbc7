/*
 * Shows a paged grid of playlists beneath a header that folds as the grid scrolls. The grid
 * reports its scroll position, which is written to a shared value that the header reads, so the
 * two are linked without any React state. `useInjection` gathers the rest: the ids from the store,
 * the paging that loads more of them, and what the cards do when pressed.
 */
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { TrainIcon } from '@/components/icons';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { useCardPresses } from '@/screens/playlist/shared/useCardPresses';
import { FoldingHeader, HEADER_HEIGHT } from '@/screens/tie-up/RuvanPlaylists/FoldingHeader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changePinned } from '@/store/playlist/thunks';
import { fetchPlaylists } from '@/store/playlists/thunks';
import { Color } from '@/theme/colors';

/** Playlists along a railway's two lines. Only a link leads here. */
export const RuvanPlaylists = () => {
  const { ids, paging, presses } = useInjection();
  // Kept in a shared value because it changes constantly during a scroll; as state, it would draw
  // the whole grid again each time.
  const offset = useSharedValue(0);
  return (
    // The header lies over the list. Were it above it, folding would lengthen a short list's window, which would scroll
    // back and unfold it again.
    <Page safe="none" ground="GREY_100" overlay={<FoldingHeader offset={offset} />}>
      <PlaylistGrid
        paging={paging}
        ids={ids}
        card={{ ...presses, renderLead: stationLine }}
        header={
          <Text type="Sys/Caption" color="GREY_700" style={styles.introduction}>
            {Translator.t('matome.ruvan.evenOnRoutesUsedForCommuting')}
          </Text>
        }
        refreshTop={HEADER_HEIGHT}
        onScroll={({ nativeEvent }) => offset.set(nativeEvent.contentOffset.y)}
      />
    </Page>
  );
};

/**
 * Declared outside the component, so the cards get the same function on every render. A long
 * station label is cut to one line beside the icon.
 */
const stationLine = ({ stationLabel }: PlaylistCardItem) => (
  <RowColumn style={styles.stations}>
    <TrainIcon style={styles.train} />
    <Text type="Sys/Caption2" color="GREY_700" numberOfLines={1} style={styles.stationNames}>
      {stationLabel}
    </Text>
  </RowColumn>
);

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { push } = useAppNavigation();
  const { onPressAuthor } = useCardPresses();
  // The same slice object feeds the paging and supplies the ids, so the grid and the page loader
  // can't drift apart.
  const list = useAppSelector(({ playlists }) => playlists.ruvan);
  // No banner: the list itself offers another try.
  const paging = usePaging({ list, load: (page) => dispatch(fetchPlaylists.ruvan(page)), onFailure: () => {} });

  // Spread into the grid's `card` prop, so these names must match what the grid expects there.
  const presses = {
    onPressAuthor,
    onPress({ playlistId }: PlaylistCardItem) {
      logEvent('ruvan_playlist', { playlist_id: playlistId });
      push('playlists/show', { playlistId });
    },
    // `isPinned` is the state before the press, so its opposite is both logged and requested: a
    // pinned playlist logs false and asks to be unpinned. The result of the dispatch is handed
    // back to the caller.
    onPressPin({ playlistId, isPinned }: PlaylistCardItem) {
      logEvent('change_pin', { playlist_id: playlistId, value: !isPinned });
      return dispatch(changePinned(playlistId, !isPinned));
    },
  };
  return { ids: list.recordIds, paging, presses };
};

/**
 * The header covers the top 153 of the list, so the introduction pads itself by 165 and its text
 * begins 12 below the picture. The padding belongs to the scrolling content, which lets the text
 * slide under the header as it folds.
 */
const styles = StyleSheet.create({
  introduction: {
    marginBottom: 8,
    padding: 16,
    paddingTop: HEADER_HEIGHT + 12,
    lineHeight: 18,
    backgroundColor: Color.GREY_50,
  },
  stations: { gap: 4, marginBottom: -4 },
  train: { width: 13, color: Color.GREY_700 },
  stationNames: { flex: 1 },
});
