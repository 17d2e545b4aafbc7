import { useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { InfluencerCard, useStripHeight } from '@/screens/playlist/Influencers/InfluencerCard';
import { useCreatorList } from '@/screens/playlist/Influencers/useCreatorList';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';
import { PlaylistGrid } from '@/screens/playlist/shared/PlaylistGrid';
import { useCardPresses } from '@/screens/playlist/shared/useCardPresses';
import { usePlaylistList } from '@/screens/playlist/usePlaylistList';
import { Color } from '@/theme/colors';

/** The featured creators, above the playlists of all creators. */
export const InfluencerPlaylists = () => {
  const { creators, playlists, card } = useInjection();
  return (
    <Page header={<BasicHeader title={Translator.t('influencers.picksOfInfluencers')} />} style={styles.ground}>
      <PlaylistGrid {...playlists} card={card} header={<InfluencerHorizontalList {...creators} />} />
    </Page>
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const { onPressAuthor } = useCardPresses();
  const creators = useCreatorList('main');
  // A refresh leaves the strip alone, unless it has yet to arrive.
  const playlists = usePlaylistList('influencerMain', () => creators.paging.failed && creators.paging.retry());

  const onPressPlaylist = ({ playlistId }: PlaylistCardItem) => {
    logEvent('click_playlist_card', { screen });
    navigation.navigate('playlists/show', { playlistId });
  };

  return { creators, playlists, card: { onPress: onPressPlaylist, onPressAuthor } };
};

const InfluencerHorizontalList = ({ items, paging }: ReturnType<typeof useCreatorList>) => {
  const navigation = useAppNavigation();
  const onPressShowMore = () => {
    logEvent('click_influencer_more');
    navigation.navigate('app/search/influencers/list');
  };
  return (
    <View style={styles.featured}>
      <RowColumn style={styles.heading}>
        <Text role="heading" type="Sys/Headline3" color="GREY_700">
          {`🔥${Translator.t('influencers.featuredInfluencers')}`}
        </Text>
        <Touchable hitSlop={12} onPress={onPressShowMore}>
          <Text type="Sys/Body3" color="GREY_700">
            {Translator.t('spot.main.showMore')}
          </Text>
        </Touchable>
      </RowColumn>
      <FlatList
        horizontal
        data={items}
        keyExtractor={({ userId }) => String(userId)}
        renderItem={({ item }) => <InfluencerCard item={item} layout="strip" />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.strip, { height: useStripHeight() }]}
        onEndReachedThreshold={0.1}
        onEndReached={paging.loadMore}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  ground: { backgroundColor: Color.GREY_100 },
  featured: { paddingTop: 16, paddingBottom: 24 },
  heading: { justifyContent: 'space-between', minHeight: 44, paddingHorizontal: 8 },
  strip: { paddingLeft: 8 },
});
