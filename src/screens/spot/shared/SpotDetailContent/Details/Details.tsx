/*
 * Renders the facts of one spot as a column of rows, each an icon beside its content, followed by
 * the share and message buttons, a notice and the message dialog. The record, the dialog's state
 * and the press handlers all come from one useInjection call in the main component, which hands
 * them down to small pieces that keep no state of their own. Those pieces settle layout and the
 * dropping of empty text. Styles are built in a hook because they read colours and radii from the
 * theme, so each piece that needs them calls it itself.
 */
import type { ComponentType, ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import {
  ArrowRightIcon,
  ClockIcon,
  CoinIcon,
  GlobalLineIcon,
  GoogleIcon,
  LocationAndMapIcon,
  MapLineIcon,
  PencilIcon,
  PhoneIcon,
  ScheduleBusIcon,
  ScheduleWalkingIcon,
  type IconProps,
} from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { SendDmModal } from '@/screens/message/shared/SendDmModal';
import { SendDMButton, SNSShareButton } from '@/screens/spot/shared/SpotDetailContent/Details/ShareButtons';
import { useInjection } from '@/screens/spot/shared/SpotDetailContent/Details/useInjection';
import { createStyle, useTheme } from '@/theme/theme';
import { localizeWeekDay } from '@/utils/dates';

/** The facts to look up: address, hours, prices, and where to find more. */
export const Details = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { color } = useTheme();
  // The rest pattern gathers whatever isn't named here, which at present is just the press
  // handlers. A new plain value returned by useInjection would land in this object too unless it
  // is picked out by name.
  const { spot, isShowDmModal, dmSendData, regularHoliday, ...on } = useInjection();
  // Stands below the hooks because React needs the same hooks in the same order on each render, so
  // a new hook belongs above it. Without a record nothing is drawn, the dialog included, and the
  // markup below can read the spot without further checks.
  if (!spot) return null;
  // Conditions are turned into booleans with "> 0" or "!!", since a bare 0 or empty string would
  // be rendered outside a Text, which React Native doesn't accept. Prices are tested before Fact
  // is used: label and price reach it as an array, which counts as present even when the price is
  // empty. Phone numbers and review addresses serve as keys and so must be unique within their
  // lists, while opening hours go by index and may repeat a week day.
  return (
    <View style={[styles.container, style]}>
      <Row Icon={LocationAndMapIcon}>
        <Fact>{spot.address}</Fact>
        <OutlinedButton Icon={MapLineIcon} text={Translator.t('spot.main.viewMap')} onPress={on.onPressMap} />
      </Row>
      <Row Icon={PhoneIcon}>
        {spot.phones.map((phone) => (
          <Touchable key={phone} role="link" onPress={() => on.onPressPhone(phone)}>
            <Text type="Sys/Body3" color="GREY_900" underline>
              {phone}
            </Text>
          </Touchable>
        ))}
      </Row>
      <Row Icon={ClockIcon}>
        {spot.openingHours.length > 0 && (
          <View style={styles.hours}>
            {spot.openingHours.map(({ weekDay, text }, index) => (
              <Fact key={index}>
                {localizeWeekDay(weekDay)} {text}
              </Fact>
            ))}
          </View>
        )}
        <Fact>{spot.openingHourOption}</Fact>
        {(regularHoliday || spot.regularHolidayOption) && (
          <View style={styles.holidays}>
            <View style={styles.holidayChip}>
              <Text type="Sys/Caption" color="GREY_700">
                {Translator.t('spot.main.regularHoliday')}
              </Text>
            </View>
            <Fact>{regularHoliday}</Fact>
            <Fact>{spot.regularHolidayOption}</Fact>
          </View>
        )}
      </Row>
      <Row Icon={CoinIcon}>
        {!!spot.priceDay && (
          <Fact>
            {Translator.t('general.text.lunch')} {spot.priceDay}
          </Fact>
        )}
        {!!spot.priceNight && (
          <Fact>
            {Translator.t('general.text.dinner')} {spot.priceNight}
          </Fact>
        )}
        <Fact>{spot.priceOption}</Fact>
      </Row>
      <Row Icon={ScheduleWalkingIcon}>
        <Fact>{spot.nearestStations.join('\n')}</Fact>
        {spot.qorvanBusStation && (
          <OutlinedButton
            Icon={ScheduleBusIcon}
            text={Translator.t('campaign.siluna.nearestBusStopTimetable')}
            onPress={on.onPressBusStop}
          />
        )}
      </Row>
      {spot.reviewUrls.length > 0 && (
        <Row Icon={GlobalLineIcon} style={styles.sites}>
          {spot.reviewUrls.map(({ name, url }) => (
            <Link key={url} text={name} onPress={() => on.onPressReviewLink(url)} />
          ))}
        </Row>
      )}
      <Row Icon={GoogleIcon}>
        <Link text={Translator.t('spot.main.searchByGoogle')} onPress={on.onPressGoogleSearch} />
      </Row>
      <Row Icon={PencilIcon} iconColor={color.ORIENTAL_BLUE_500}>
        <Link text={Translator.t('spot.fixInfo.suggestedCorrectionOfInformation')} onPress={on.onPressFix} />
      </Row>
      <View style={styles.buttons}>
        <SNSShareButton onPress={on.onPressShare} />
        <SendDMButton onPress={on.onPressDm} style={styles.message} />
      </View>
      <Text type="Sys/Caption2" color="GREY_700">
        {Translator.t('spot.main.checkInformation')}
      </Text>
      <SendDmModal visible={isShowDmModal} data={dmSendData} onClose={on.onPressCloseDm} />
    </View>
  );
};

type RowProps = {
  Icon: ComponentType<IconProps>;
  /**
   * Left out, the icon keeps the grey of the rowIcon style.
   */
  iconColor?: string;
  /**
   * Goes to the content column, not to the row as a whole: the review sites use it to widen the
   * gap between entries from 8 to 16.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * The content takes the width that the icon and the gap leave, so in a row 300 wide it gets 300 -
 * 20 - 12 = 268 and a long address wraps there. Children line up at the start, which keeps buttons
 * as wide as their own text instead of stretching them. The icon's colour override comes last in
 * its style array, because later entries win.
 */
const Row = ({ Icon, iconColor, style, children }: RowProps) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Icon style={[styles.rowIcon, iconColor ? { color: iconColor } : undefined]} />
      <View style={[styles.rowContent, style]}>{children}</View>
    </View>
  );
};

/** Nothing at all where there is no text. */
const Fact = ({ children }: { children?: ReactNode }) =>
  children ? (
    <Text type="Sys/Body3" color="GREY_900">
      {children}
    </Text>
  ) : null;

/**
 * The text may shrink, which React Native doesn't do by default, so a long site name wraps and
 * leaves room for the arrow. The handler is called without arguments: a caller that needs a value,
 * such as the address of a review site, wraps it in a closure.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Touchable role="link" style={styles.link} onPress={onPress}>
      <Text type="Sys/Body3" color="GREY_900" style={styles.linkText}>
        {text}
      </Text>
      <ArrowRightIcon style={styles.arrow} />
    </Touchable>
  );
};

/**
 * The icon is passed as a component, not as an element, so that the button can set its size and
 * colour.
 */
type OutlinedButtonProps = { Icon: ComponentType<IconProps>; text: string; onPress: () => void };

/**
 * The leading icon and the closing arrow share one style, which Link uses for its arrow as well,
 * so a change to that style shows in all three places.
 */
const OutlinedButton = ({ Icon, text, onPress }: OutlinedButtonProps) => {
  const styles = useStyles();
  return (
    <Touchable style={styles.outlined} onPress={onPress}>
      <Icon style={styles.arrow} />
      <Text type="Sys/Caption-Emphasis" color="GREY_800">
        {text}
      </Text>
      <ArrowRightIcon style={styles.arrow} />
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    container: { gap: 24, paddingTop: 24, borderTopWidth: 1, borderTopColor: color.GREY_200 },
    row: { flexDirection: 'row', gap: 12 },
    rowIcon: { width: 20, height: 20, color: color.GREY_600 },
    rowContent: { flex: 1, alignItems: 'flex-start', gap: 8 },
    hours: { gap: 2 },
    holidays: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
    holidayChip: {
      paddingVertical: 2,
      paddingHorizontal: 6,
      borderRadius: radius.tiny,
      backgroundColor: color.GREY_200,
    },
    sites: { gap: 16 },
    link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    linkText: { flexShrink: 1 },
    arrow: { width: 16, height: 16, color: color.GREY_700 },
    outlined: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 32,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: color.GREY_400,
      borderRadius: radius.small,
    },
    buttons: { flexDirection: 'row', gap: 12 },
    message: { flex: 1 },
  });
};
