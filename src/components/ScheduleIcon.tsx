/*
 * Draws the icon for a kind of schedule entry in the colour that belongs to that kind. One table
 * pairs the kinds with a component and a colour; the component looks up the pair and passes the
 * colour on as a text style.
 */
import type { StyleProp, TextStyle } from 'react-native';

import {
  ScheduleBusIcon,
  ScheduleCafeIcon,
  ScheduleCarIcon,
  ScheduleEatIcon,
  ScheduleExperienceIcon,
  ScheduleFamousPlaceIcon,
  ScheduleFlightIcon,
  ScheduleHistoricSiteIcon,
  ScheduleLeisureIcon,
  ScheduleNatureIcon,
  ScheduleNoneIcon,
  ScheduleShipIcon,
  ScheduleShoppingIcon,
  ScheduleStayIcon,
  ScheduleTrainIcon,
  ScheduleWalkingIcon,
} from '@/components/icons';
import type { ScheduleIconType } from '@/store/enums';
import { Color } from '@/theme/colors';

/**
 * The Record type makes the compiler demand a pair for each member of ScheduleIconType, so a new
 * kind must get its row here.
 */
const icons: Record<ScheduleIconType, [Icon: typeof ScheduleNoneIcon, color: string]> = {
  unselected: [ScheduleNoneIcon, Color.GREY_100],
  eat: [ScheduleEatIcon, Color.CORAL_300],
  cafe: [ScheduleCafeIcon, Color.NAPLES_YELLOW_300],
  leisure: [ScheduleLeisureIcon, '#a78fcf'],
  shopping: [ScheduleShoppingIcon, Color.CORAL_300],
  experience: [ScheduleExperienceIcon, Color.NAPLES_YELLOW_300],
  nature: [ScheduleNatureIcon, Color.YELLOW_GREEN_200],
  historic_site: [ScheduleHistoricSiteIcon, Color.GREY_500],
  stay: [ScheduleStayIcon, '#a78fcf'],
  flight: [ScheduleFlightIcon, Color.ORIENTAL_BLUE_100],
  walking: [ScheduleWalkingIcon, Color.NAPLES_YELLOW_300],
  train: [ScheduleTrainIcon, Color.YELLOW_GREEN_200],
  car: [ScheduleCarIcon, Color.GREY_500],
  bus: [ScheduleBusIcon, Color.NAPLES_YELLOW_300],
  ship: [ScheduleShipIcon, Color.ORIENTAL_BLUE_100],
  famous_place: [ScheduleFamousPlaceIcon, '#8FBECF'],
};

type Props = { type: ScheduleIconType; style?: StyleProp<TextStyle> };

export const ScheduleIcon = ({ type, style }: Props) => {
  // A value outside the type can still arrive at run time. Without the fallback, destructuring
  // undefined would throw.
  const [Icon, color] = icons[type] ?? icons.unselected;
  // The caller's style comes last, so a colour in it wins over the table's.
  return <Icon style={[{ color }, style]} />;
};
