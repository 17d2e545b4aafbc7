/*
 * Draws a playlist as a timeline card: cover, badge and title above, its author below. The upper
 * part opens the playlist; where the foot leads depends on the author.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { PlaylistRecord } from '@/api/operations/playlist';
import { Touchable } from '@/components/buttons/Touchable';
import { BookIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Badge, cardStyles, Writer } from '@/screens/search/SearchTop/cardParts';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

/**
 * While enableImage is false the cover stays a dummy, so no playlist image is requested.
 */
type Props = { playlist: PlaylistRecord; enableImage: boolean };

export const TimelinePlaylistCard = ({ playlist, enableImage }: Props) => {
  const { hero_image, title, author } = playlist;
  const { onPress, onPressPlaylistAuthor } = useInjection(playlist);
  // DUMMY_IMAGE also stands in when the resized path is empty. A playlist without an author gets
  // no foot at all. With an influencer as author the foot opens that person's page; with anyone
  // else it does the same as the rest of the card.
  return (
    <View testID="timeline-card" style={cardStyles.card}>
      <Touchable onPress={onPress}>
        <Picture
          decorative
          source={(enableImage && resizeImagePath(hero_image, 400)) || DUMMY_IMAGE}
          style={cardStyles.square}
        />
        <View style={cardStyles.panel}>
          <Badge Icon={BookIcon} text={Translator.t('general.term.matomeMap')} color="CORAL_500" />
          <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={2}>
            {title}
          </Text>
        </View>
      </Touchable>
      {author && (
        <Touchable
          style={cardStyles.foot}
          onPress={author.is_influencer ? () => onPressPlaylistAuthor(author.id) : onPress}
        >
          <Writer name={author.display_name} avatar={author.thumbnail} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * Needs just the id of the playlist, and adds the current route's name to both events.
 */
const useInjection = ({ id }: PlaylistRecord) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  return {
    onPress() {
      logEvent('click_playlist_card', { screen, playlist_id: id });
      navigation.navigate('playlists/show', { playlistId: id });
    },
    // The influencer page lies inside 'common', so the user id is nested in the inner params. The
    // event carries the playlist's id, not the author's.
    onPressPlaylistAuthor(userId: number) {
      logEvent('click_playlist_author', { screen, playlist_id: id });
      navigation.navigate('common', { screen: 'influencers/show', params: { userId } });
    },
  };
};
