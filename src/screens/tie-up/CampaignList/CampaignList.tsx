/*
 * Lists the campaigns as cards on one scrolling page: selvaro first, then the running ones in
 * random order, then the past ones under a heading of their own. What a card shows and where it
 * leads comes from its entry in campaigns; Card adds the analytics, the picture for the language
 * and the badge for an ended one. Which list an entry stands in decides about that badge, not a
 * field of the entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { past, running, selvaro, type Campaign } from '@/screens/tie-up/CampaignList/campaigns';
import { CARD_SHADOW, PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { usePictureInLanguage } from '@/screens/tie-up/shared/usePictureInLanguage';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { shuffled } from '@/utils/lists';

/**
 * Within a list the name is the React key, so each entry of running and past needs a name of its
 * own. The selvaro card stands outside both lists and does without.
 */
export const CampaignList = () => {
  // No partner is always first. The order lasts as long as the visit.
  const [order] = useState(() => shuffled(running));
  return (
    <Page
      header={<BasicHeader title={Translator.t('campaign.campaignList.communitySupportCampaign')} />}
      scroll={{ showsVerticalScrollIndicator: false }}
      style={styles.list}
    >
      <Card campaign={selvaro} />
      {order.map((campaign) => (
        <Card key={campaign.name} campaign={campaign} />
      ))}
      <Text role="heading" type="Sys/Headline3" color="GREY_900" style={styles.heading}>
        {Translator.t('campaign.campaignList.pasCampaign')}
      </Text>
      {past.map((campaign) => (
        <Card key={campaign.name} campaign={campaign} hasEnded />
      ))}
    </Page>
  );
};

/**
 * Both text and open belong to the entry, so a new campaign needs no change here.
 */
const Card = ({ campaign: { name, picture, text, open }, hasEnded }: { campaign: Campaign; hasEnded?: boolean }) => {
  const { navigate } = useAppNavigation();
  const locale = useAppSelector((state) => state.appParam.locale);
  const pictureOf = usePictureInLanguage();

  // The event goes out before open is called, as that may leave the app. Each entry gets both
  // navigate and the locale and takes what it needs.
  const onPress = () => {
    if (name) logEvent('click_campaign', { name, from: 'camapigns' });
    open(navigate, locale);
  };

  return (
    <Touchable testID="campaign-card" style={styles.card} onPress={onPress}>
      <Picture decorative source={pictureOf(picture)} style={styles.picture} />
      <Text color="GREY_900" style={styles.text}>
        {text()}
      </Text>
      {hasEnded && (
        <View style={styles.badge}>
          <Text framed type="Sys/Headline3" color="GREY_50">
            {Translator.t('campaign.campaignList.ended')}
          </Text>
        </View>
      )}
    </Touchable>
  );
};

/**
 * The picture's ratio fits a screen 390 wide: less the list's padding of 16 on both sides, the
 * card is 358 wide and the picture 180 high. The picture's upper corners and the badge's upper
 * left one repeat the card's radius of 12, since the card does not clip its children; change them
 * together.
 */
const styles = StyleSheet.create({
  list: { gap: 20, padding: 16, paddingBottom: 40 },
  heading: { marginTop: 16 },
  card: { borderRadius: 12, backgroundColor: Color.GREY_50, ...CARD_SHADOW },
  picture: { width: '100%', aspectRatio: 358 / 180, borderTopLeftRadius: 12, borderTopRightRadius: 12, ...PLACEHOLDER },
  text: { padding: 12, fontSize: 11, lineHeight: 17 },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 111,
    height: 28,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: Color.CORAL_700,
  },
});
