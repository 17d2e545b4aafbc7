/*
 * Holds three sections of the island page that depend on no store data: the bus, Brisqa and the
 * YOQ MaaS footer. Their texts come from Translator and their pictures are bundled, so they look
 * the same before and after the page's fetch. The first two lead to pages of the island through
 * useOpenIslandPage, and the footer leads outside through useLogThenOpen.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Comment } from '@/components/Comment';
import { CloseIcon, GlobalLineIcon, MapLineIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { outsideAddress } from '@/platform/config';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { KeltoBusTicketButton } from '@/screens/tie-up/shared/KeltoBusTicketButton';
import { LogoFooter } from '@/screens/tie-up/shared/LogoFooter';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useOpenIslandPage } from '@/screens/tie-up/shared/useOpenIslandPage';
import { WideButton } from '@/screens/tie-up/shared/WideButton';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { Color } from '@/theme/colors';

/**
 * WideButton takes its icon as a component, so the picture is wrapped in one. It accepts no props,
 * and its size is fixed at 20 by 20 in the styles. It has to stay at module level: created inside
 * KeltoBus, it would be a new component type on each render and be mounted afresh.
 */
const BeginnerIcon = () => (
  <Picture decorative source={require('@/assets/images/ornaments/beginner.svg')} style={styles.beginner} />
);

export const KeltoBus = () => {
  // Takes just the path of the island page, such as 'velora/map'; no event name is given here.
  const open = useOpenIslandPage();
  return (
    <Section style={styles.bus}>
      <Comment
        icon={'\u{1F914}'}
        text={Translator.t('campaign.velora.keltoBusComment1')}
        color={colors.shallows}
        fontColor={Color.GREY_900}
      />
      <Comment
        bold
        icon={'\u{1F646}\u200D\u2640\uFE0F'}
        text={Translator.t('campaign.velora.keltoBusComment2')}
        color={colors.lagoon}
        fontColor={Color.GREY_50}
      />
      <Text type="Sys/Body3" color="GREY_900" style={styles.overview}>
        {Translator.t('campaign.velora.keltoBusOverview')}
      </Text>
      <KeltoBusTicketButton />
      <WideButton
        hasArrow
        Icon={MapLineIcon}
        text={Translator.t('campaign.velora.keltoBusViewRouteBtn')}
        color={colors.bus}
        picture={{ source: require('@/assets/images/tie-up/velora/routes.svg'), width: 74 }}
        onPress={() => open('velora/map')}
      />
      <WideButton
        Icon={BeginnerIcon}
        text={Translator.t('campaign.velora.keltoBusHowToGetOnBtn')}
        note={{ text: Translator.t('campaign.velora.keltoBusHowToGetOnBtnTag'), color: '#5D9399' }}
        color={colors.bus}
        height={69}
        onPress={() => open('velora/bus-guide')}
      />
    </Section>
  );
};

/**
 * The picture is taller than it is wide: its ratio of 358 / 664 makes it 664 high at a width of
 * 358, so it takes up most of this section and pushes the button well down.
 */
export const Brisqa = () => {
  const open = useOpenIslandPage();
  return (
    <Section>
      <Centred style={styles.brisqaText}>{Translator.t('campaign.velora.brisqaOverview')}</Centred>
      <Picture decorative source={require('@/assets/images/tie-up/velora/brisqa.webp')} style={styles.brisqa} />
      <WideButton
        hasArrow
        Icon={GlobalLineIcon}
        text={Translator.t('campaign.velora.brisqaBtn')}
        color={colors.bus}
        onPress={() => open('velora/brisqa')}
      />
    </Section>
  );
};

/**
 * Passes its own content to LogoFooter as children, where Tessaly gives it a list of logos.
 * CloseIcon serves as a cross between what stands above and the logo below, and has no press
 * handler.
 */
export const YoqMaas = () => {
  // The link sends the event 'yoqmaas_detail' and looks up its address at the press. Its caption
  // is small, so hitSlop widens the touchable area by 12 on each side without moving the layout.
  const open = useLogThenOpen();
  return (
    <LogoFooter style={styles.footer}>
      <CloseIcon style={styles.cross} />
      <Centred type="Sys/Caption">{Translator.t('campaign.velora.routeSearchService')}</Centred>
      <Picture label="YOQ MaaS" source={require('@/assets/images/tie-up/velora/yoq-maas.webp')} style={styles.yoq} />
      <Touchable
        role="link"
        hitSlop={12}
        style={styles.more}
        onPress={() => open.outside(outsideAddress('YOQ_MAAS'), 'yoqmaas_detail')}
      >
        <Centred underline type="Sys/Caption">
          {Translator.t('campaign.velora.moreInfo')}
        </Centred>
      </Touchable>
    </LogoFooter>
  );
};

const styles = StyleSheet.create({
  bus: { gap: 12 },
  overview: { marginVertical: 8 },
  beginner: { width: 20, height: 20 },
  brisqaText: { fontSize: 13 },
  brisqa: { width: '100%', aspectRatio: 358 / 664 },
  footer: { gap: 8, backgroundColor: Color.GREY_100 },
  cross: { width: 17, marginVertical: 4, color: Color.GREY_700 },
  yoq: { width: 123, height: 19 },
  more: { marginTop: 16 },
});
