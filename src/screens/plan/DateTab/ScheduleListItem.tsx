import { memo } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { ScheduleIcon } from '@/components/ScheduleIcon';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { ScheduleEditMenuView } from '@/screens/plan/DateTab/ScheduleEditMenuView';
import type { ScheduleRow } from '@/screens/plan/DateTab/sections';
import { useAppSelector } from '@/store/hooks';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { planId: number; item: ScheduleRow };

const TIME_WIDTH = 40;
/** With its margins. */
const ICON_WIDTH = 36;

/** Compares the records, since every page makes new row objects around the same ones. */
const isSameRow = ({ item: before }: Props, { item: after }: Props) =>
  before.schedule === after.schedule && before.next?.place === after.next?.place;

/** One item, and under it the way to the next. */
export const ScheduleListItem = memo(function ScheduleListItem({ planId, item: { schedule, next } }: Props) {
  const navigation = useAppNavigation();
  const { fontScale } = useAppSize();
  const isDisplayRoute = useAppSelector(({ appParam }) => appParam.isDisplayPlanRoute);
  const { id: schedId, title, place } = schedule;
  const thumbnail =
    resizeImagePath(schedule.heroImage || place?.heroImage, 100) || (place?.type === 'spot' && DUMMY_IMAGE);

  const onPress = () => {
    logEvent('click_sched', { plan_id: planId, sched_id: schedId });
    navigation.navigate('plan/schedule', { planId, schedId });
  };

  return (
    <View testID="schedule-row">
      <Touchable style={styles.row} onPress={onPress}>
        <Time schedule={schedule} />
        <ScheduleIcon type={schedule.iconType} style={styles.icon} />
        <Text type="Sys/Body3" color={title ? 'GREY_900' : 'GREY_500'} numberOfLines={1} style={styles.title}>
          {title || Translator.t('general.text.untitled')}
        </Text>
        {!!thumbnail && <Picture decorative source={thumbnail} style={styles.thumbnail} />}
      </Touchable>
      <View style={styles.between}>
        <View style={[styles.route, { width: TIME_WIDTH * fontScale + ICON_WIDTH }]}>
          {isDisplayRoute && next && <ScheduleEditMenuView planId={planId} from={schedule} to={next} />}
        </View>
        <View style={styles.divider} />
      </View>
    </View>
  );
}, isSameRow);

const Time = ({ schedule: { isAllDay, startTime, endTime } }: { schedule: ScheduleRecord }) => {
  const { fontScale } = useAppSize();
  return (
    <View style={[styles.time, { width: TIME_WIDTH * fontScale }]}>
      {/* "All-day" is a little wider than the field, and reaches into the margin. */}
      <Text type="Sys/Caption-Emphasis" color="GREY_900" textAlign="right" style={{ width: 54 * fontScale }}>
        {isAllDay ? Translator.t('plan.addSched.addSched.allDay') : startTime}
      </Text>
      {!isAllDay && !!startTime && !!endTime && (
        <Text type="Sys/Caption2" color="GREY_600">
          {endTime}
        </Text>
      )}
    </View>
  );
};

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  time: { alignItems: 'flex-end' },
  icon: { width: 16, height: 16, marginLeft: 12, marginRight: 8 },
  title: { flex: 1 },
  thumbnail: { width: 52, height: 52, marginLeft: 8, borderRadius: 8, backgroundColor: Color.GREY_100 },
  between: { flexDirection: 'row', alignItems: 'center', height: 16, zIndex: 1 },
  route: { alignItems: 'flex-end' },
  divider: { flex: 1, height: 1, backgroundColor: Color.GREY_200 },
});
