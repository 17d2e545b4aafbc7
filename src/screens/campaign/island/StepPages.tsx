/*
 * Shows illustrated instructions for the island's bus pass, step by step, with a button that leads
 * to an outside site. Two exported pages supply the texts, pictures and link, and one shared page
 * draws them. That page logs the link's event before it opens the address. Its footer stands
 * either below the steps or over them, and the styles are worked out from that choice and the safe
 * area.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { RouteIcon, ScheduleBusIcon, type IconProps } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { outsideAddress } from '@/platform/config';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { TitledPage } from '@/screens/campaign/TitledPage';
import { createStyle, useTheme } from '@/theme/theme';
import * as images from '@/utils/images';
import { openUrl } from '@/utils/openUrl';
import { busPassUrl } from '@/utils/urls';

/** How to buy the bus pass in the ticket shop. */
export const VeloraBusTicket = () => (
  <StepsPage
    floating
    title={Translator.t('campaign.keltoBusTicket.title')}
    steps={[
      { label: Translator.t('campaign.keltoBusTicket.section1'), picture: images.VELORA_TICKET1, height: 487 },
      { label: Translator.t('campaign.keltoBusTicket.section2'), picture: images.VELORA_TICKET2, height: 225 },
      { label: Translator.t('campaign.keltoBusTicket.section3'), picture: images.VELORA_TICKET3, height: 273 },
      { label: Translator.t('campaign.keltoBusTicket.section4'), picture: images.VELORA_TICKET4, height: 338 },
    ]}
    link={{ text: Translator.t('campaign.keltoBusTicket.submitBtn'), event: 'open_ticket_site', address: busPassUrl() }}
  />
);

/** How to find a route and buy the same pass in the airline's service. */
export const YoqMaasGuide = () => (
  <StepsPage
    title={Translator.t('campaign.yoqMaas.title')}
    steps={[
      {
        Icon: RouteIcon,
        label: Translator.t('campaign.yoqMaas.howToSearch'),
        picture: require('@/assets/images/campaign/yoqmaas1.png'),
        height: 437,
      },
      {
        Icon: ScheduleBusIcon,
        label: Translator.t('campaign.yoqMaas.howToPurchase'),
        picture: require('@/assets/images/campaign/yoqmaas2.png'),
        height: 360,
      },
    ]}
    link={{
      text: Translator.t('campaign.yoqMaas.openYoqMaaS'),
      event: 'open_yoqmaas',
      address: outsideAddress('YOQ_MAAS'),
    }}
  />
);

type Props = {
  /**
   * Drawn in the page's header by `TitledPage`.
   */
  title: string;
  /** `height` is the picture's at a width of 358. A label with an icon is centred. */
  steps: { Icon?: ComponentType<IconProps>; label: string; picture: string | number; height: number }[];
  /**
   * `event` is the name logged on a press, and `address` is what then opens.
   */
  link: { text: string; event: string; address: string };
  /** The footer lies over the steps instead of below them. */
  floating?: boolean;
};

/**
 * Labels serve as React keys, so the steps of one page need different ones.
 */
const StepsPage = ({ title, steps, link, floating }: Props) => {
  const styles = useStyles(floating);
  // The event is logged first, before the app may give way to whatever opens the address.
  const onPress = () => {
    logEvent(link.event);
    openUrl(link.address);
  };
  // The footer is built here but handed to `TitledPage`, which places it. Only the floating style
  // takes it out of the flow, pinning it to the bottom edge.
  const footer = (
    <View style={[styles.footer, floating && styles.floating]}>
      <Touchable role="link" style={styles.button} onPress={onPress}>
        <Text type="Sys/Headline3" color="GREY_50" textAlign="center">
          {link.text}
        </Text>
      </Touchable>
    </View>
  );
  // A picture fills the width and takes its height from the ratio: with the 16 points of padding
  // on both sides, a screen 390 wide leaves 358, and a step of 487 is drawn 487 high. The ratio
  // also reserves the space before the picture has loaded. A wrong `height` would give the picture
  // a frame of the wrong shape.
  return (
    <TitledPage title={title} scroll={{ showsVerticalScrollIndicator: !!floating }} footer={footer} style={styles.body}>
      {steps.map(({ Icon, label, picture, height }) => (
        <View key={label} style={styles.step}>
          <RowColumn style={Icon && styles.centred}>
            {Icon && <Icon style={styles.icon} />}
            <Text role="heading" type="Sys/Headline3" color="GREY_900" style={styles.label}>
              {label}
            </Text>
          </RowColumn>
          <Picture decorative source={picture} style={{ width: '100%', aspectRatio: 358 / height }} />
        </View>
      ))}
    </TitledPage>
  );
};

/**
 * A hook, since the colours come from the theme and the bottom inset from the device.
 */
const useStyles = (floating = false) => {
  const { color } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // A floating footer covers the end of the steps, so the body gets 150 of bottom padding to let
  // the last picture scroll clear. With an inset of 34 the footer is at least 80 + 34 = 114 high,
  // which fits within that. The inset goes into both the minimum height and the padding, to keep
  // the button above the system's home bar. A label that wraps over several lines makes the footer
  // taller and uses up the spare room.
  return createStyle({
    body: { gap: 32, padding: 16, paddingBottom: floating ? 150 : 32 },
    step: { gap: 12 },
    centred: { justifyContent: 'center', gap: 6 },
    icon: { width: 22, color: colors.bus },
    label: { flexShrink: 1 },
    footer: {
      minHeight: 80 + bottom,
      padding: 16,
      paddingBottom: 16 + bottom,
      boxShadow: '0 -2px 6px rgba(0,0,0,0.08)',
    },
    floating: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: color.GREY_50_80 },
    button: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderRadius: 8,
      backgroundColor: colors.bus,
    },
  });
};
