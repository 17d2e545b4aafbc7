import { useRoute } from '@react-navigation/native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent, type EventParams } from '@/platform/analytics';
import type { PlaylistCardItem } from '@/screens/playlist/shared/playlistCardItem';

/** In ms. For so long after a card has pushed its playlist, a second tap pushes no other. */
export const WHILE_PUSHING = 1000;

/** What the presses on a `BookmarkCard` usually do. `params` go with both events. */
export function useCardPresses(params?: EventParams) {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  return {
    onPress({ playlistId }: PlaylistCardItem) {
      logEvent('click_playlist_card', { screen, ...params, playlist_id: playlistId });
      navigation.navigate('playlists/show', { playlistId });
    },
    onPressAuthor({ playlistId, authorId }: PlaylistCardItem) {
      logEvent('click_playlist_author', { screen, ...params, playlist_id: playlistId });
      if (authorId) navigation.navigate('common', { screen: 'influencers/show', params: { userId: authorId } });
    },
  };
}
