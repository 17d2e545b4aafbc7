import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/headers/BackButton';
import { HeaderBar } from '@/components/headers/HeaderBar';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { PlaylistResultEmpty } from '@/screens/playlist/SearchPlaylistResult/PlaylistResultEmpty';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { useCardPresses } from '@/screens/playlist/shared/useCardPresses';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import { countFilters } from '@/store/filter/filterCondition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPlaylistSearch, selectPlaylistSearchTitle } from '@/store/playlists/searchResult/selectors';
import { runPlaylistSearch } from '@/store/playlists/searchResult/thunks';
import { Color } from '@/theme/colors';

export const SearchPlaylistResult = () => {
  const { title, search, paging, card, onPressBack, onPressFilter } = useInjection();
  const back = <BackButton onPress={onPressBack} />;
  return (
    <Page
      header={
        <>
          <HeaderBar title={title} titleType="Sys/Headline3" left={back} style={styles.header} />
          <FilterButton
            filterType="text"
            filterCount={countFilters(search)}
            style={styles.filter}
            onPress={onPressFilter}
          />
        </>
      }
      style={styles.ground}
    >
      <PlaylistGrid
        paging={paging}
        ids={search.recordIds}
        contents={search.isCleared ? undefined : `${search.searchNumber} ${search.saves}`}
        card={card}
        header={<View style={styles.top} />}
        empty={!search.isCleared && <PlaylistResultEmpty onClickPrimary={onPressBack} />}
      />
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const title = useAppSelector(selectPlaylistSearchTitle);
  const search = useAppSelector(selectPlaylistSearch);
  const { onPressAuthor } = useCardPresses();
  const paging = usePaging({
    list: search,
    load: (page) => dispatch(runPlaylistSearch(page)),
    reloadOn: search.searchNumber,
  });

  // The filter was closed unsaved after its Clear: the condition still holds, but its results are gone.
  const reload = useEffectEvent(paging.reload);
  useEffect(() => {
    if (isFocused && search.isCleared) void reload();
  }, [isFocused, search.isCleared]);

  return {
    title,
    search,
    paging,
    card: {
      onPress: ({ playlistId }: PlaylistCardItem) => navigation.navigate('playlists/show', { playlistId }),
      onPressAuthor,
    },
    onPressBack: () => navigation.goBack(),
    onPressFilter: () => navigation.navigate('app/search/playlists/filter-main'),
  };
};

const styles = StyleSheet.create({
  header: { height: 45 },
  filter: { alignSelf: 'flex-start', gap: 8, height: 44, paddingHorizontal: 16 },
  ground: { backgroundColor: Color.GREY_100 },
  top: { height: 8 },
});
