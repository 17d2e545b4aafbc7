import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { USER_IDS } from '@/platform/config';
import { CreatorAvatar } from '@/screens/playlist/CreatorAvatar';
import { PilvoOrVisitedButton } from '@/screens/playlist/CreatorPlaylists/PilvoOrVisitedButton';
import { ServiceButton } from '@/screens/playlist/CreatorPlaylists/ServiceButton';
import { FollowerCounts } from '@/screens/playlist/FollowerCounts';
import type { InfluencerRecord, InfluencerService } from '@/store/influencers/records';
import { Color } from '@/theme/colors';
import { openUrl } from '@/utils/openUrl';
import { resizeImagePath } from '@/utils/resizeImagePath';

export const CreatorOverview = ({ creator }: { creator: InfluencerRecord }) => {
  const { displayName, heroImage, services, tag, bio } = creator;
  const { isTobisu, isOfficial, onPressService, onPressTobisuIntroButton, onPressPilvoOrVisited } =
    useInjection(creator);
  return (
    <View style={styles.overview}>
      <RowColumn style={styles.identity}>
        <CreatorAvatar source={resizeImagePath(heroImage, 300)} size={56} badgeSize={isOfficial && 20} />
        <View style={styles.texts}>
          <Text role="heading" type="Sys/Headline1" color="GREY_900">
            {displayName}
          </Text>
          {services.length > 0 && <FollowerCounts services={services} />}
          <Text type="Sys/Caption" color="GREY_700">
            {tag}
          </Text>
        </View>
      </RowColumn>
      {!!bio && (
        <Text type="Sys/Body3" color="GREY_900">
          {bio}
        </Text>
      )}
      {isTobisu && (
        <Touchable style={styles.introduction} onPress={onPressTobisuIntroButton}>
          <Text type="Sys/Body3" color="GREY_700" style={styles.introductionText}>
            {Translator.t('search.youtubers.introduceTobisuLife')}
          </Text>
          <ArrowRightIcon style={styles.arrow} />
        </Touchable>
      )}
      {services.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.edgeToEdge}
          contentContainerStyle={styles.services}
        >
          {services.map((service) => (
            <ServiceButton key={service.type} service={service} onPress={onPressService} />
          ))}
        </ScrollView>
      )}
      {isOfficial && <PilvoOrVisitedButton onPress={onPressPilvoOrVisited} />}
    </View>
  );
};

const useInjection = ({ userId, displayName }: InfluencerRecord) => {
  const navigation = useAppNavigation();
  const isTobisu = userId === USER_IDS.tobisuLife;
  return {
    isTobisu,
    isOfficial: isTobisu || userId === USER_IDS.quima,
    onPressService({ url }: InfluencerService) {
      // One event for all four services.
      logEvent('click_youtube_account', { user_name: displayName });
      openUrl(url);
    },
    onPressTobisuIntroButton() {
      logEvent('click_tobisu_introduction');
      navigation.navigate('common', { screen: 'tobisu_life/introduction' });
    },
    onPressPilvoOrVisited: () => navigation.navigate('user-page', { userId, initialTab: 'visited' }),
  };
};

const styles = StyleSheet.create({
  overview: { gap: 16, marginBottom: 8, padding: 16, paddingTop: 8, backgroundColor: Color.GREY_50 },
  identity: { gap: 16 },
  texts: { flex: 1, gap: 4 },
  introduction: { flexDirection: 'row', alignItems: 'center', marginTop: -4 },
  introductionText: { flexShrink: 1 },
  arrow: { width: 16, color: Color.GREY_700 },
  edgeToEdge: { marginHorizontal: -16 },
  services: { gap: 16, paddingHorizontal: 16 },
});
