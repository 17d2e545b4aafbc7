import { View } from 'react-native';
import { RouteIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { ContextMenu } from '@/platform/ContextMenu';
import type { ScheduleRow } from '@/screens/plan/DateTab/sections';
import { buildUrl, type TravelMode } from '@/screens/plan/mapAddresses';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openMapUrl } from '@/utils/openUrl';

const MODES = [
  { id: 'publicTransport', text: 'plan.route.publicTransport', symbol: 'tram', mode: 'transit' },
  { id: 'walk', text: 'plan.scheduleType.walk', symbol: 'figure.walk', mode: 'walking' },
  { id: 'car', text: 'plan.route.car', symbol: 'car', mode: 'driving' },
  { id: 'bicycle', text: 'plan.route.bycycle', symbol: 'bicycle', mode: 'bicycling' },
] as const;

type Props = { planId: number; from: ScheduleRecord; to: NonNullable<ScheduleRow['next']> };

/** Asks how the user travels, and opens the way between two items at the map service. */
export const ScheduleEditMenuView = ({ planId, from, to }: Props) => {
  const title = Translator.t('plan.route.searchTitle');
  const open = async (mode: TravelMode) => {
    const ids = { prev_sched_id: from.place && from.id, next_sched_id: to.schedId };
    logEvent('click_sched_route', { plan_id: planId, mode, ...ids });
    openMapUrl(await buildUrl(mode, to.place, from.place));
  };
  return (
    <ContextMenu
      title={title}
      label={title}
      entries={MODES.map(({ text, mode, ...entry }) => ({
        ...entry,
        title: Translator.t(text),
        onPress: () => open(mode),
      }))}
    >
      <View style={styles.area}>
        <RouteIcon style={styles.icon} />
      </View>
    </ContextMenu>
  );
};

const styles = createStyle({
  area: { alignItems: 'flex-end', justifyContent: 'center', width: 40, height: 24, paddingRight: 8 },
  icon: { width: 16, height: 16, color: Color.ORIENTAL_BLUE_500 },
});
