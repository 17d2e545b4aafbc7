import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { outsideAddress } from '@/platform/config';
import { CreatorAvatar } from '@/screens/playlist/CreatorAvatar';
import { Color } from '@/theme/colors';
import { openUrl } from '@/utils/openUrl';

const VIDEO = outsideAddress('TOBISU_INTRODUCTION');
const CHANNEL = outsideAddress('TOBISU_SECOND_CHANNEL');

function open(event: string, address: string) {
  logEvent(event);
  openUrl(address);
}

/** Points to a featured creator's video about the app. */
export const TobisuLifeIntroduction = () => (
  <Page scroll header={<BasicHeader />} style={styles.page}>
    <Text color="GREY_900" textAlign="center" style={styles.large}>
      {Translator.t('search.youtubers.pilvoIntroducetobisuLife2ndCh')}
    </Text>
    <Touchable role="link" style={styles.video} onPress={() => open('tlife_app_introduction', VIDEO)}>
      <Text color="CORAL_400" underline textAlign="center" style={styles.address}>
        {VIDEO}
      </Text>
      <Picture
        decorative
        source={require('@/assets/images/tobisu_app_introduction.svg')}
        contentFit="contain"
        style={styles.still}
      />
      <RowColumn style={styles.creator}>
        <CreatorAvatar source={require('@/assets/images/tobisu.svg')} size={40} />
        <Text color="GREY_900" style={styles.large}>
          {Translator.t('search.youtubers.tobisuDaily')}
        </Text>
      </RowColumn>
      <Text color="GREY_700" textAlign="right" style={styles.note}>
        {Translator.t('search.youtubers.audioWillBePlayed')}
      </Text>
    </Touchable>
    <Touchable role="link" style={styles.channel} onPress={() => open('tlife_2nd_ch', CHANNEL)}>
      <Picture decorative source={require('@/assets/images/youtube.svg')} contentFit="contain" style={styles.logo} />
      <Text color="GREY_900" style={styles.channelName}>
        {Translator.t('search.youtubers.watchTobisulife2ndCh')}
      </Text>
    </Touchable>
  </Page>
);

const styles = StyleSheet.create({
  page: { paddingTop: 44, paddingHorizontal: 16, paddingBottom: 40, backgroundColor: Color.GREY_100 },
  large: { fontSize: 16, lineHeight: 24 },
  video: { marginTop: 32, marginBottom: 44 },
  address: { fontSize: 13 },
  still: { width: '100%', aspectRatio: 343 / 192, marginTop: 24 },
  creator: { gap: 12, marginTop: 14 },
  note: { fontSize: 10 },
  channel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 40,
    borderRadius: 20,
    backgroundColor: Color.GREY_50,
  },
  logo: { width: 20, height: 20 },
  channelName: { fontSize: 13, fontWeight: 'bold' },
});
