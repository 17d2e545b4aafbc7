/*
 * Lays out the results of a search as a two-column list, under a header with playlist covers, the
 * filter bar and the premium filter. The paging, the items and the handlers come from useInjection
 * and go straight on to the parts. SearchFilterControl hands its bar to a render function, so this
 * code decides where the bar stands: in the list's header or over the list.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { NotFoundEvent } from '@/screens/search/SearchResultList/NotFoundEvent';
import { SearchPlaylistSuggest, STRIP_HEIGHT } from '@/screens/search/SearchResultList/SearchPlaylistSuggest';
import { useInjection } from '@/screens/search/SearchResultList/useInjection';
import { EvalCard } from '@/screens/search/shared/EvalCard';
import { PremiumFilter } from '@/screens/search/shared/PremiumFilter';
import { ResultEmpty } from '@/screens/search/shared/ResultEmpty';
import { CONTROL_HEIGHT, SearchFilterControl } from '@/screens/search/shared/SearchFilterControl';

export const ResultList = ({ onPressBack }: { onPressBack: () => void }) => {
  const { paging, items, contents, playlists, searching, currentPosition, control, premium, onPressItem } =
    useInjection();
  // Set on scroll from the list's offset: with STRIP_HEIGHT at 96, an offset of 95 leaves the bar
  // in the header and 96 pins it. Without playlists the strip takes no room, so the bar is pinned
  // from the start, whatever this state says.
  const [isPastStrip, setPastStrip] = useState(false);

  // The bar scrolls with the playlists above it, and stands still over the list once they are out of sight.
  const isPinned = isPastStrip || playlists.length === 0;

  return (
    <SearchFilterControl {...control}>
      {(bar) => (
        <>
          <PagedList
            paging={paging}
            items={items}
            contents={contents}
            keyOf={({ id }) => id}
            renderItem={(item) => <EvalCard item={item} currentPosition={currentPosition} onPress={onPressItem} />}
            columns={2}
            gap={11}
            inset={16}
            header={
              <>
                <SearchPlaylistSuggest playlists={playlists} />
                <View style={styles.barPlace}>{!isPinned && bar}</View>
                <PremiumFilter {...premium} style={styles.premium} />
              </>
            }
            placeholder={null}
            empty={
              <>
                <ResultEmpty isPremium={premium.isPremium} onPressBack={onPressBack} />
                <NotFoundEvent />
              </>
            }
            footer={<View style={styles.foot} />}
            onScroll={({ nativeEvent }) => setPastStrip(nativeEvent.contentOffset.y >= STRIP_HEIGHT)}
          />
          {isPinned && <View style={styles.pinned}>{bar}</View>}
          <LoadingOverlay visible={searching} text="Loading..." />
        </>
      )}
    </SearchFilterControl>
  );
};

/**
 * barPlace keeps its height even when the bar has moved out of it, so the header does not shrink
 * and the rows do not jump at the moment of pinning.
 */
const styles = StyleSheet.create({
  barPlace: { height: CONTROL_HEIGHT },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
  premium: { paddingVertical: 12, paddingHorizontal: 16 },
  foot: { height: 24 },
});
