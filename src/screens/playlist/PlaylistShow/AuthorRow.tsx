import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { PlaylistAuthor } from '@/api/operations/playlist';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { CreatorAvatar } from '@/screens/playlist/CreatorAvatar';
import { SocialButton } from '@/screens/playlist/shared/SocialButton';
import { useSocialAccounts } from '@/screens/playlist/shared/useSocialAccounts';
import { Color } from '@/theme/colors';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { playlistId: number; author: PlaylistAuthor };

/** Leads to a creator's page, and to the social accounts of any other author. */
export const AuthorRow = ({ playlistId, author }: Props) => {
  const { social, press } = useInjection({ playlistId, author });
  return (
    // A button can't hold another: the name is the one that keyboards and screen readers find.
    <Touchable role="none" style={styles.row} {...press}>
      <CreatorAvatar source={resizeImagePath(author.thumbnail, 200)} size={44} badgeSize={author.is_ambassador && 16} />
      <View style={styles.texts}>
        <RowColumn style={styles.nameLine}>
          <Touchable style={styles.name} {...press}>
            <Text type="Sys/Body3" color="GREY_900" numberOfLines={1}>
              {author.display_name}
            </Text>
          </Touchable>
          <SocialButton {...social} />
        </RowColumn>
        <Text type="Sys/Caption2" color="GREY_700">
          {Translator.t(author.is_influencer ? 'influencers.influencersAndAmbassadors' : 'influencers.creator')}
        </Text>
      </View>
      {author.is_influencer && <ArrowRightIcon style={styles.arrow} />}
    </Touchable>
  );
};

const useInjection = ({ playlistId, author }: Props) => {
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const social = useSocialAccounts(
    { instagram: author.instagram_account_url, twitter: author.twitter_account_url, tiktok: author.tiktok_account_url },
    { params: { direct: { screen }, sheet: { screen } } },
  );
  const onPress = () => {
    logEvent('click_author', { playlist_id: playlistId, screen });
    if (!author.is_influencer) return social.onPress();
    navigation.navigate('common', { screen: 'influencers/show', params: { userId: author.id } });
  };
  return { social, press: { onPress, disabled: !author.is_influencer && !social.iconType } };
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  nameLine: { gap: 8 },
  name: { flexShrink: 1 },
  arrow: { width: 24, color: Color.GREY_700 },
});
