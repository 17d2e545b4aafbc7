/*
 * Builds the top of the search tab: a header, the ways into a search, and below them a two-sided
 * timeline of playlists and reviews. The timeline's items and its paging come from useTimeline,
 * and MasonryList calls back into that paging for a pull, for the end of the list and for a retry.
 * The shortcuts are part of the list's own header, so they scroll away with it.
 */
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { MasonryList } from '@/components/lists/MasonryList';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { CampaignShortCutButton } from '@/screens/search/SearchTop/CampaignShortCutButton';
import { SearchFeatureControlButtons } from '@/screens/search/SearchTop/SearchFeatureControlButtons';
import { SearchTopHeader } from '@/screens/search/SearchTop/SearchTopHeader';
import { TaggedPlaylistsButtons } from '@/screens/search/SearchTop/TaggedPlaylistsButtons';
import { keyOf } from '@/screens/search/SearchTop/timelineItems';
import { TimelinePlaylistCard } from '@/screens/search/SearchTop/TimelinePlaylistCard';
import { TimelineReviewCard } from '@/screens/search/SearchTop/TimelineReviewCard';
import { useTimeline } from '@/screens/search/SearchTop/useTimeline';
import { createStyle, useTheme } from '@/theme/theme';

/** The way into every kind of search, above what is new in the user's prefecture. */
export const SearchTop = () => {
  const styles = useStyles();
  // Until ready is true the cards are drawn but hold back their images; a playlist card shows a
  // dummy picture meanwhile.
  const { listRef, items, ready, paging, failed } = useTimeline();
  // The footer's spinner shows while the list is mounting or a page is loading, but not during a
  // pull, which refreshing already reports to the list. The error text and the retry button depend
  // on failed alone. A pull calls refresh, whereas the button calls reload.
  return (
    <Page header={<SearchTopHeader />}>
      <MasonryList
        innerRef={listRef}
        data={items}
        keyExtractor={keyOf}
        renderItem={(item) =>
          item.type === 'playlist' ? (
            <TimelinePlaylistCard playlist={item.playlist} enableImage={ready} />
          ) : (
            <TimelineReviewCard review={item.review} enableImage={ready} />
          )
        }
        gutterWidth={8}
        windowOffset={200}
        style={styles.columns}
        refreshing={paging.refreshing}
        onRefresh={paging.refresh}
        onEndReachedThreshold={0.4}
        onEndReached={paging.loadMore}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchFeatureControlButtons style={styles.inset} />
            <CampaignShortCutButton style={styles.inset} />
            <TaggedPlaylistsButtons />
            <Text role="heading" type="Sys/Headline1" color="GREY_900" style={styles.title}>
              {Translator.t('search.searchTop.timeline')}
            </Text>
          </View>
        }
        renderFooter={(isMounting) => (
          <View style={styles.foot}>
            {(isMounting || (paging.loading && !paging.refreshing)) && <Spinner size="small" />}
            {failed && (
              <>
                <Text type="Sys/Body3" color="GREY_700">
                  {Translator.t('reload.reloadError')}
                </Text>
                <BorderButton type="info" text={Translator.t('offline.retry')} onClick={paging.reload} />
              </>
            )}
          </View>
        )}
      />
    </Page>
  );
};

/**
 * A hook rather than a fixed sheet, since the header's ground takes its colour from the current
 * theme. The tag row gets no inset, because it carries its own padding of 8; the footer keeps a
 * height of at least 72 even when it has nothing to show.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    header: { gap: 12, paddingTop: 8, paddingBottom: 12, backgroundColor: color.GREY_50 },
    inset: { marginHorizontal: 8 },
    title: { marginTop: 8, marginHorizontal: 12 },
    columns: { paddingHorizontal: 8 },
    foot: { alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 72, paddingVertical: 24 },
  });
};
